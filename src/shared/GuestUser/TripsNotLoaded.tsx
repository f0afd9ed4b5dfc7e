/*
 * Tells the member that loading failed and offers a button that calls `load` to try again. The
 * alert role lets screen readers announce the message when it appears, without focus having to
 * move there.
 */
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';

/** Stands where a member's trips would. */
export const TripsNotLoaded = ({ load }: { load: () => void }) => (
  <View style={styles.notice}>
    <Text role="alert" style={styles.text}>
      Your trips could not be loaded.
    </Text>
    <CButton actionText="Load Again" onPress={load} />
  </View>
);

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 20, paddingVertical: 16 },
  text: { color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6) },
});
