/*
 * Tells the traveller that the seats failed to load and leaves a new attempt to the caller's
 * retry. The alert role lets screen readers announce the notice when it appears.
 */
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';

/** Stands in the place of the cabin. */
export const NoSeatMap = ({ retry }: { retry: () => void }) => (
  <View role="alert" style={styles.notice}>
    <Text style={styles.text}>The seats of this flight could not be loaded. Those that you have chosen are kept.</Text>
    <CButton actionText="Load Again" onPress={retry} />
  </View>
);

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 24, padding: 32, backgroundColor: baseStyleGuide.white },
  text: { textAlign: 'center' },
});
