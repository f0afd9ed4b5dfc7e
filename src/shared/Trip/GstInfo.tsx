import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import type { GstContact } from '#/types/booking';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

/** The company that the tickets are billed to. */
export function GstInfo({ companyName, customerNumber, emailAddress }: GstContact) {
  const columns = [
    { label: 'Company Name', value: companyName, share: 1.6 },
    { label: 'GST Number / UIN', value: customerNumber, share: 2 },
    { label: 'Official Email', value: emailAddress, share: 1.5 },
  ];
  return (
    <View style={styles.block}>
      <Text role="heading" aria-level={2} style={baseStyleSheet.sectionTitle}>
        GST Information
      </Text>
      <View style={[styles.row, styles.head]}>
        {columns.map(({ label, share }) => (
          <Text key={label} style={[styles.cell, styles.headText, { flex: share }]}>
            {label}
          </Text>
        ))}
      </View>
      <View style={styles.row}>
        {columns.map(({ label, value, share }) => (
          <Text key={label} style={[styles.cell, styles.text, { flex: share }]}>
            {value}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
  row: { flexDirection: 'row', gap: 12, padding: 8 },
  head: { marginTop: 12, backgroundColor: baseStyleGuide.wildSandApproxColor },
  /** Long addresses break rather than push their neighbours aside. */
  cell: { minWidth: 0 },
  headText: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6) },
  text: { fontSize: baseStyleGuide.regularFontSize },
});
