import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';
import { GameTitle } from './GameTitle';

type Props = { heading: string; text?: string; children?: ReactNode };

/** Tells of everything but a prize. */
export const ResultPage = ({ heading, text, children }: Props) => (
  <View style={styles.page}>
    <div className="game-picture game-failure" />
    <View style={styles.content}>
      <GameTitle text={heading} style={styles.title} />
      {text ? <Text style={styles.text}>{text}</Text> : null}
      {children}
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, backgroundColor: baseStyleGuide.white },
  content: { alignItems: 'center', gap: 16, padding: 24 },
  title: { fontSize: baseStyleGuide.extraLargeFontSize },
  text: { maxWidth: 420, fontSize: baseStyleGuide.pseudoMediumFontSize, lineHeight: 24, textAlign: 'center' },
});
