/*
 * Shows that a check-in is complete, with a tick, a heading and a sentence that depends on the
 * time of departure. The departure comes in through the router state, so the page before has to
 * pass it along when it navigates here. The texts come from MetaInfoContext. The header's back
 * button and "Done" both call goHome.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Navigate, useLocation } from 'react-router';
import { CButton } from '#/components/CButton';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import { TickWithCircularBg } from '#/icons';
import { Page } from '#/shared/Page';
import { goHome, useBackLeadsHome } from '#/shared/useBackLeadsHome';
import { MetaInfoContext } from '#/utils/appContexts';
import { defaultMetaInfo } from '#/utils/config/defaultMetaInfo';
import { baseStyleGuide } from '#/utils/styleGuide';
import { getMessageBasedOnHoursComparison } from './model/rules/automaticCheckIn';

/**
 * The heading falls back to this message when the context brings no info or an info without a
 * message.
 */
const ownTexts = defaultMetaInfo.checkedInSucessInfo;

/** The end of a check-in whose seats the airline gives: the boarding passes follow by e-mail. */
export default function CheckedInSuccess() {
  const { checkedInSucessInfo } = useContext(MetaInfoContext);
  const { state } = useLocation();
  // Stands above the early return because React needs the same hooks in the same order on every
  // render.
  useBackLeadsHome();
  // The address alone tells of nobody who was checked in.
  if (!state) return <Navigate to="/checkin" replace />;
  // A state without a departure still gives a valid date: null or undefined becomes 0, the start
  // of 1970 in UTC.
  return (
    <Page title="Checked-in" goBack={goHome} backButtonTestID="checked-in-back-btn">
      <PageContent contentContainerStyle={styles.content}>
        <View style={styles.texts}>
          <TickWithCircularBg width={80} height={80} />
          <Text role="heading" aria-level={2} style={styles.heading}>
            {checkedInSucessInfo?.message ?? ownTexts.message}
          </Text>
          <Text style={styles.description}>
            {getMessageBasedOnHoursComparison(new Date(state.departure ?? 0), checkedInSucessInfo)}
          </Text>
        </View>
        <CButton actionText="Done" onPress={goHome} />
      </PageContent>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: baseStyleGuide.defaultPadding },
  texts: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  heading: { fontSize: baseStyleGuide.mediumFontSize, fontWeight: baseStyleGuide.boldFontWeight, textAlign: 'center' },
  description: { maxWidth: 420, lineHeight: 20, textAlign: 'center' },
});
