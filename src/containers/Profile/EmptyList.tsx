/*
 * Shows a picture with a line of text below it, in the middle of the space that a list would fill.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';
import { NothingPicture } from './pictures';

export const EmptyList = ({ text }: { text: string }) => (
  <View style={styles.note}>
    <NothingPicture width={80} height={80} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * Growing into the parent's free height is what puts the centred content in the middle instead of
 * at the top.
 */
const styles = StyleSheet.create({
  note: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 40 },
  text: { fontSize: 14, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6) },
});
