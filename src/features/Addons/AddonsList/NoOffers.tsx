/*
 * Shows an alert with a button that dispatches the request for the add-ons again. It takes no
 * props and keeps no state, so the caller decides when it appears and when it goes.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { MetaInfoContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
import { getAvailableSSRs } from '../model/actions';

/** The offers failed to load; the booking keeps what it holds, and the traveller may go on without more. */
export function NoOffers() {
  const dispatch = useDispatch();
  // Read during the render because a hook may not run inside a press handler; the handler below
  // picks the value up from here.
  const metaInfo = useContext(MetaInfoContext);
  return (
    <View role="alert" style={styles.notice}>
      <Text style={styles.text}>
        What you can add to your trip could not be loaded. Everything that you have booked is safe.
      </Text>
      <CButton buttonType="outline" actionText="Load Again" onPress={() => dispatch(getAvailableSSRs(metaInfo))} />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { gap: 12, padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.boxSelectColour },
  text: { fontSize: baseStyleGuide.primaryBtnFontSize },
});
