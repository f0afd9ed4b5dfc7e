import { StyleSheet, View } from 'react-native';
import { RadioButton } from '#/components/RadioButton';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { DetailDownArrow, DetailUpArrow } from '#/icons';
import type { ClubVoucher } from '#/types/user';
import { RUPEE } from '#/utils/currency';
import { baseStyleGuide } from '#/utils/styleGuide';
import { describeVoucher } from '../model/benefits/rules/vouchers';

type Props = {
  voucher: ClubVoucher;
  isChosen: boolean;
  onChoose: () => void;
  isExpanded: boolean;
  onExpand: () => void;
};

/** One of the member's own vouchers. Chosen, its number is taken over; it has still to be applied. */
export function MemberVoucher({ voucher, isChosen, onChoose, isExpanded, onExpand }: Props) {
  const { VoucherNumber, Amount } = voucher;
  const Arrow = isExpanded ? DetailUpArrow : DetailDownArrow;
  return (
    <View style={styles.voucher}>
      <View style={styles.row}>
        <RadioButton
          isSelected={isChosen}
          onSelect={onChoose}
          style={{ container: styles.choice }}
          testID={`voucher-${VoucherNumber}`}
        >
          <View style={styles.content}>
            <Text style={styles.number}>{VoucherNumber}</Text>
            <Text style={styles.worth}>{`Save ${RUPEE}${Amount}`}</Text>
          </View>
        </RadioButton>
        <Touchable
          aria-label={`What is voucher ${VoucherNumber}?`}
          aria-expanded={isExpanded}
          onPress={onExpand}
          hitSlop={16}
        >
          <Arrow width={12} height={8} fill={baseStyleGuide.doveGrayApproxColor} />
        </Touchable>
      </View>
      {isExpanded && <Text style={styles.description}>{describeVoucher(voucher)}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  voucher: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: baseStyleGuide.borderGrey },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 56 },
  choice: { flex: 1 },
  content: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  number: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: baseStyleGuide.success,
    borderRadius: 4,
  },
  worth: { color: baseStyleGuide.success },
  description: { marginLeft: 28, marginBottom: 16, color: baseStyleGuide.doveGrayApproxColor },
});
