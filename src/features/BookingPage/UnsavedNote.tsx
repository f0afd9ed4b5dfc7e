import { StyleSheet } from 'react-native';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';

/** For people whom the booking still has as they were before. */
export const UnsavedNote = () => <Text style={styles.note}>Changes not saved yet</Text>;

/** Tops the form that holds such changes. */
export const UnsavedBanner = () => <Text style={styles.banner}>What you changed here last is not saved yet.</Text>;

const styles = StyleSheet.create({
  note: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.guardsmanRedApproxColor },
  banner: {
    padding: baseStyleGuide.defaultPadding,
    color: baseStyleGuide.guardsmanRedApproxColor,
    backgroundColor: baseStyleGuide.white,
  },
});
