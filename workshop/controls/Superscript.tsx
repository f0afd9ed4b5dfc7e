import { StyleSheet } from 'react-native';
import { Text } from '#/components/Text';

type Props = { text: string; raisedText: string };

/** A text whose end is small and raised, as in "25th". */
export const Superscript = ({ text, raisedText }: Props) => (
  <Text>
    {text}
    <Text style={styles.raised}>{raisedText}</Text>
  </Text>
);

const styles = StyleSheet.create({ raised: { fontSize: 10, lineHeight: 10, verticalAlign: 'top' } });
