import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Section } from '#/components/Section';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import type { NameCorrectionTerms } from '#/types/config';
import { baseStyleGuide } from '#/utils/styleGuide';

/** What may be corrected, and what it costs in rupees. */
export function Terms({ terms, fee }: { terms: NameCorrectionTerms; fee: number }) {
  const [isOpen, setIsOpen] = useState(false);
  const { header, listPoints = [], footer } = terms.description;
  return (
    <Section title={terms.title}>
      <View style={styles.terms}>
        <Text style={styles.text}>{header}</Text>
        {isOpen &&
          listPoints.map((point) => (
            <View key={point} style={styles.point}>
              <Text style={styles.text}>•</Text>
              <Text style={[styles.text, styles.pointText]}>{point}</Text>
            </View>
          ))}
        {listPoints.length > 0 && (
          <Touchable onPress={() => setIsOpen(!isOpen)} aria-expanded={isOpen} hitSlop={8} style={styles.toggle}>
            <Text style={styles.link}>{isOpen ? '... Read less' : '... Read more'}</Text>
          </Touchable>
        )}
        <Text style={styles.text}>{footer.replace('#PRICE#', `INR ${fee}`)}</Text>
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  terms: { gap: 6 },
  text: { fontSize: baseStyleGuide.regularFontSize, lineHeight: 20 },
  point: { flexDirection: 'row', gap: 8 },
  pointText: { flex: 1 },
  toggle: { alignSelf: 'flex-start' },
  link: { fontSize: baseStyleGuide.regularFontSize, lineHeight: 20, color: baseStyleGuide.primaryColor },
});
