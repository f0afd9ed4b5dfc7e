import { Fragment, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { SheetTitleBar } from '#/shared/SheetTitleBar';
import { TermsCard } from '#/shared/TermsCard';
import type { SlabNotice } from '#/types/config';
import { MetaInfoContext } from '#/utils/appContexts';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';

const ABOVE_TABLE = 'Pre-paid excess baggage slabs and pricing are as follows:';

const HEADING = { weight: 'Check-in baggage (in Kgs)', price: 'Charges (in INR)' };

const SlabTable = ({ rows }: { rows: NonNullable<SlabNotice['sublist']> }) => (
  <View role="table" aria-label={ABOVE_TABLE} style={styles.table}>
    {[HEADING, ...rows].map((row) => (
      <View key={row.weight} role="row" style={styles.row}>
        {[row.weight, row.price].map((text, column) => (
          <Text
            key={HEADING[column ? 'price' : 'weight']}
            role={row === HEADING ? 'columnheader' : 'cell'}
            style={[styles.cell, row === HEADING && baseStyleSheet.boldStyle]}
          >
            {text}
          </Text>
        ))}
      </View>
    ))}
  </View>
);

type Props = {
  /** Both ways out of it choose the slab that it was opened for. */
  setInternationInformationClose: () => void;
  /** Chooses nothing. */
  onBack: () => void;
};

/** Tells of the slabs for international connections before one of them is chosen. */
export function ExcessBaggageTnCn({ setInternationInformationClose, onBack }: Props) {
  const { InternationalExcessbaggage = {} } = useContext(MetaInfoContext);
  const { header = '', subHeader, listPoints = [], sublist = [] } = InternationalExcessbaggage;
  return (
    <TermsCard
      title={header}
      onBack={onBack}
      header={<SheetTitleBar title={header} close={setInternationInformationClose} />}
      button={{ label: 'OK', onPress: setInternationInformationClose }}
      style={styles.card}
    >
      {subHeader && <Text style={styles.subHeader}>{subHeader}</Text>}
      {listPoints.map((point) => (
        <Fragment key={point}>
          <Text style={styles.point}>• {point}</Text>
          {point === ABOVE_TABLE && <SlabTable rows={sublist} />}
        </Fragment>
      ))}
    </TermsCard>
  );
}

const { boldFontWeight, borderGrey, primaryBtnFontSize, smallFontSize } = baseStyleGuide;

const styles = StyleSheet.create({
  card: { maxWidth: 480 },
  subHeader: { fontSize: primaryBtnFontSize, fontWeight: boldFontWeight },
  point: { fontSize: primaryBtnFontSize, lineHeight: 20 },
  table: { borderTopWidth: 1, borderLeftWidth: 1, borderColor: borderGrey },
  row: { flexDirection: 'row' },
  cell: {
    flex: 1,
    padding: 8,
    borderRightWidth: 1,
    borderBottomWidth: 1,
    borderColor: borderGrey,
    fontSize: smallFontSize,
  },
});
