import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';

/** Says why there are no cities to choose from, and asks for them again. */
export const NoStations = ({ reload }: { reload: () => void }) => (
  <View role="status" aria-live="polite" style={styles.box}>
    <Text style={styles.text}>We could not load the cities. Please check your Internet connection.</Text>
    <CButton actionText="Try Again" onPress={reload} />
  </View>
);

const styles = StyleSheet.create({
  box: { gap: 20, padding: 32 },
  text: { textAlign: 'center' },
});
