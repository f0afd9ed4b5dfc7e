import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';
import { NothingPicture } from './pictures';

type Props = {
  text: string;
  /** For a list that could not be loaded. */
  retry?: () => void;
};

/** Stands in the place of a list that has nothing to show. */
export const EmptyList = ({ text, retry }: Props) => (
  <View style={styles.note}>
    <NothingPicture width={80} height={80} />
    <Text style={styles.text}>{retry ? 'This list could not be loaded.' : text}</Text>
    {retry && <CButton actionText="Load Again" onPress={retry} />}
  </View>
);

const styles = StyleSheet.create({
  note: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 40 },
  text: { fontSize: 14, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6) },
});
