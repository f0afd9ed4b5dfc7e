/*
 * Draws the content of the header's dropdown panels: a wrapping grid of links, or titled columns
 * side by side. Both use the same row, which works out its address from the meta information in
 * context, so the panels need only the table's data.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { HoverableView } from '#/components/HoverableView';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import { MetaInfoContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
import { menuAddress, type Row, type Section } from './menuTables';

/**
 * The padding is on the link, not on the highlighted view, so the space around the text can be
 * pressed too.
 */
function MenuRow({ row }: { row: Row }) {
  const metaInfo = useContext(MetaInfoContext);
  return (
    <HoverableView onHover={styles.hoveredRow} style={styles.row}>
      <Link to={menuAddress(row, metaInfo)} external testID={`test-id-${row.label}`} style={styles.link}>
        <Text style={styles.rowText}>{row.label}</Text>
      </Link>
    </HoverableView>
  );
}

/**
 * Two columns of 254 and the gap of 12 take 520 of the 522 that the header's 570 leaves inside the
 * padding. A slightly wider column would put one row on each line.
 */
export const RowsPanel = ({ rows }: { rows: readonly Row[] }) => (
  <View style={styles.rows}>
    {rows.map((row) => (
      <View key={row.id} style={styles.column}>
        <MenuRow row={row} />
      </View>
    ))}
  </View>
);

/**
 * Row ids start again at 1 in each section, which suits keys that must differ only among siblings.
 * Titles are keys as well, so they must not repeat.
 */
export const SectionsPanel = ({ sections }: { sections: readonly Section[] }) => (
  <View style={styles.sections}>
    {sections.map(({ title, data }) => (
      <View key={title} style={styles.section}>
        <Text style={styles.title}>{title}</Text>
        {data.map((row) => (
          <MenuRow key={row.id} row={row} />
        ))}
      </View>
    ))}
  </View>
);

const { pseudoMediumFontSize, primaryColor } = baseStyleGuide;

/**
 * A title is 50 high, room for two lines of 20, so the rows of all sections start level.
 */
const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, padding: 24 },
  column: { width: 254 },
  row: { borderRadius: baseStyleGuide.defaultBorderRadius },
  hoveredRow: { backgroundColor: '#fff2f2' },
  link: { paddingVertical: 8, paddingHorizontal: 6 },
  rowText: { fontSize: baseStyleGuide.primaryBtnFontSize, lineHeight: 20 },
  sections: { flexDirection: 'row', justifyContent: 'space-between', padding: 24 },
  section: { width: 165 },
  title: { height: 50, paddingLeft: 6, color: primaryColor, fontSize: pseudoMediumFontSize, lineHeight: 20 },
});
