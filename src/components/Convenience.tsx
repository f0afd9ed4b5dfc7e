/*
 * Shows a short line about the convenience fee that opens a dark pop-over with the terms. The
 * amounts come from `MetaInfoContext`, and without them nothing is drawn. The open flag lives
 * here; pressing either the line or the pop-over flips it and tells the caller the new state.
 */
import { useContext, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { DropdownTriangleIcon, TripSummaryAdditionalInfoIcon } from '#/icons';
import type { MetaInfo } from '#/types/config';
import { MetaInfoContext } from '#/utils/appContexts';
import { baseStyleGuide } from '#/utils/styleGuide';
import { Text } from './Text';
import { Touchable } from './Touchable';

/**
 * These two sizes also place the pointer: (12 - 15) / 2 = -1.5, so it juts out 1.5 on both sides
 * of the icon and stays centred under it.
 */
const ICON_SIZE = 12;
const POINTER_WIDTH = 15;

function FeeTerms({ upi, domestic, international }: NonNullable<MetaInfo['convenienceFee']>) {
  // Each sentence doubles as the React key of its row, so no two may read the same.
  const terms = [
    `₹ ${upi} per passenger per sector for UPI payments.`,
    `₹ ${domestic} per passenger per sector for Domestic and ₹ ${international} per passenger per sector for International on all other online payment modes.`,
    'Convenience fee will not be applicable for payments made with Velora Gift Cards & Vouchers.',
  ];
  return (
    <View style={styles.box}>
      <Text style={[styles.boxText, styles.boxTitle]}>
        A non-refundable convenience fee shall be applicable as below:
      </Text>
      {terms.map((term) => (
        <View key={term} style={styles.term}>
          <Text style={styles.boxText}>•</Text>
          <Text style={[styles.boxText, styles.termText]}>{term}</Text>
        </View>
      ))}
    </View>
  );
}

export function Convenience({ onToggleClick }: { onToggleClick?: (isOpen: boolean) => void }) {
  const { convenienceFee } = useContext(MetaInfoContext);
  const [isOpen, setIsOpen] = useState(false);
  // Both calls take the flag of the current render, so the caller hears just what is stored: from
  // closed, both get `true`.
  const toggle = () => {
    setIsOpen(!isOpen);
    onToggleClick?.(!isOpen);
  };

  // Has to stay below the hooks, as React needs the same hooks in each render, also when the fees
  // arrive in a later one.
  if (!convenienceFee) return null;
  return (
    <View style={styles.note}>
      <Touchable aria-expanded={isOpen} onPress={toggle} hitSlop={8} style={styles.line}>
        <Text style={styles.lineText}>Convenience fee may apply</Text>
        <View>
          <TripSummaryAdditionalInfoIcon width={ICON_SIZE} height={ICON_SIZE} />
          {isOpen && (
            <View style={styles.pointer}>
              <DropdownTriangleIcon width={POINTER_WIDTH} height={10} fill={baseStyleGuide.codGrayApproxColor} />
            </View>
          )}
        </View>
      </Touchable>
      {isOpen && (
        <Touchable onPress={toggle} style={styles.popOver}>
          <FeeTerms {...convenienceFee} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * The pop-over is absolute and takes no room, so `zIndex` on `note` keeps it above what follows on
 * the page. Android and iOS give it a fixed width; elsewhere it runs from 25 to the right edge of
 * the note, while `box` stops growing at 354.
 */
const styles = StyleSheet.create({
  note: { zIndex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  lineText: { marginRight: 4, fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.baseDarkTextColor },
  popOver: {
    position: 'absolute',
    top: 30,
    left: 25,
    zIndex: 1,
    ...Platform.select({ android: { width: 300 }, ios: { width: 320 }, default: { right: 0 } }),
  },
  pointer: { position: 'absolute', top: 18, left: (ICON_SIZE - POINTER_WIDTH) / 2 },
  box: {
    maxWidth: 354,
    padding: baseStyleGuide.defaultPadding,
    borderRadius: 8,
    backgroundColor: 'rgba(17, 17, 17, 0.95)',
  },
  boxTitle: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  boxText: { color: baseStyleGuide.white, letterSpacing: 0.7 },
  term: { flexDirection: 'row', gap: 10, marginTop: 8 },
  termText: { flex: 1 },
});
