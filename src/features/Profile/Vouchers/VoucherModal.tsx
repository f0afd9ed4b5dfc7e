/*
 * Shows a single voucher in a modal, with its code to copy and a way to close it. The props are
 * the complete result of `useVoucherCode`, so the page can spread that hook's value straight in.
 * The chosen voucher alone decides whether anything is drawn, and no state is kept here.
 */
import { StyleSheet, View } from 'react-native';
import { CustomModal } from '#/components/CustomModal';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { baseStyleGuide } from '#/utils/styleGuide';
import type { useVoucherCode } from './useVoucherCode';

/** A voucher's code, to copy. */
export function VoucherModal({ voucher, hide, copy }: ReturnType<typeof useVoucherCode>) {
  // No chosen voucher means no modal. The fields below can be read only after this test.
  if (!voucher) return null;
  const { VoucherNumber, VoucherDescription } = voucher;
  // Made beforehand because `CustomModal` takes its body as a prop. The `hitSlop` of 12 widens the
  // touch area around the small labels without changing the layout.
  const card = (
    <View style={styles.card}>
      <View style={styles.upper}>
        <Text style={styles.code}>{VoucherNumber}</Text>
        <Touchable onPress={() => copy(VoucherNumber)} hitSlop={12} testID="copy-voucher">
          <Text style={styles.copy}>TAP TO COPY CODE</Text>
        </Touchable>
      </View>
      <View style={styles.lower}>
        <Text style={styles.description}>{VoucherDescription}</Text>
        <Touchable onPress={hide} hitSlop={12}>
          <Text style={styles.done}>Done</Text>
        </Touchable>
      </View>
    </View>
  );
  // `visible` is constantly on, so the modal goes away only when `voucher` becomes empty. Closing
  // it and pressing Done both rely on `hide` for that.
  return <CustomModal visible title="Voucher" onClose={hide} content={card} />;
}

const { loyaltyColor, semiBoldFontWeight } = baseStyleGuide;

/**
 * `overflow` clips the children to the card's rounded corners. The description may shrink, so a
 * long one wraps and leaves room for Done.
 */
const styles = StyleSheet.create({
  card: { width: 320, borderRadius: 8, overflow: 'hidden', backgroundColor: baseStyleGuide.white },
  upper: { alignItems: 'center', gap: 12, padding: 24 },
  code: {
    alignSelf: 'stretch',
    paddingVertical: 14,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: loyaltyColor,
    borderRadius: 4,
    backgroundColor: baseStyleGuide.bridalHeathApproxColor,
    fontSize: 20,
    letterSpacing: 2,
    textAlign: 'center',
  },
  copy: { fontSize: 11, fontWeight: semiBoldFontWeight, color: loyaltyColor },
  lower: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 16,
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: baseStyleGuide.borderColor,
  },
  description: { flexShrink: 1, fontSize: 14 },
  done: { fontSize: 14, fontWeight: semiBoldFontWeight, color: baseStyleGuide.sharonRoseApproxColor },
});
