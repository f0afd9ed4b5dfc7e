import { StyleSheet, View } from 'react-native';
import { LinkedText } from '#/components/LinkedText';
import { Text } from '#/components/Text';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { TermsSection } from './termsTexts';

export const Terms = ({ sections }: { sections: readonly TermsSection[] }) =>
  sections.map(({ heading, points }) => (
    <View key={heading} style={styles.section}>
      <Text role="heading" aria-level={3} style={styles.heading}>
        {heading}
      </Text>
      <View role="list" style={styles.section}>
        {points.map((point) => (
          <View key={point} role="listitem" style={styles.point}>
            <Text style={styles.text}>•</Text>
            <LinkedText style={[styles.text, styles.pointText]}>{point}</LinkedText>
          </View>
        ))}
      </View>
    </View>
  ));

const { boldFontWeight, primaryBtnFontSize, pseudoMediumFontSize } = baseStyleGuide;

const styles = StyleSheet.create({
  section: { gap: 8 },
  heading: { fontSize: pseudoMediumFontSize, fontWeight: boldFontWeight },
  point: { flexDirection: 'row', gap: 8 },
  text: { fontSize: primaryBtnFontSize, lineHeight: 20 },
  pointText: { flex: 1 },
});
