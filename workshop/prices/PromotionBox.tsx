/*
 * Draws a box with a button to enter or edit a promotion code, a row to take an applied code off,
 * and the discount if there is one. It keeps no state: the applied code comes in as a prop, the
 * discount is worked out from the booking or the live codes, and presses go to the callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { CrossCloseIcon } from '#/icons';
import type { Booking } from '#/types/booking';
import { isFareLockBooking } from '#/utils/booking/fareHold';
import { getPromotionDiscount } from '#/utils/fareBreakUp/promotionDiscount';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide } from '#/utils/styleGuide';
import { EditPen } from '../icons';

/** Its worth is told by the list of promotions, not by the booking. */
const BANK_PROMOTION = 'RBL1000';

type Props = {
  currentBooking: Booking;
  livePromocodes?: readonly { readonly promocode: string; readonly amount: number }[];
  appliedPromo?: string;
  /**
   * `isOpen` can only be true here: the box opens the popup and leaves closing it to others.
   */
  openClosePromoPopup: (isOpen: true, label: 'Apply Promo' | 'Edit') => void;
  removePromo: () => void;
  /**
   * Disables both the button that opens the popup and the one that removes the code.
   */
  disablePromoCodeActions?: boolean;
};

/** The promotion code of a price sheet, to be entered, changed or taken off. */
export function PromotionBox({
  currentBooking,
  livePromocodes = [],
  appliedPromo,
  openClosePromoPopup,
  removePromo,
  disablePromoCodeActions: disabled,
}: Props) {
  if (isFareLockBooking(currentBooking)) return null;
  // Goes by the code in the booking, not by `appliedPromo`; the discount row and the row with the
  // code therefore appear independently of each other.
  const isBankPromotion = currentBooking.typeOfSale.promotionCode === BANK_PROMOTION;
  const bankPromotion = livePromocodes.find(({ promocode }) => promocode === BANK_PROMOTION);
  // With the bank's code in the booking and a listed amount of 1000 the discount is 1000. If the
  // list lacks the code it is 0, which hides the row.
  const discount = isBankPromotion ? (bankPromotion?.amount ?? 0) : getPromotionDiscount(currentBooking);
  // Serves both as the button's text and as the argument that tells the popup's owner which of the
  // two was pressed.
  const label = appliedPromo ? 'Edit' : 'Apply Promo';
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Text style={styles.title}>Save more</Text>
        <Touchable
          onPress={() => openClosePromoPopup(true, label)}
          disabled={disabled}
          hitSlop={12}
          style={styles.action}
        >
          {appliedPromo && <EditPen width={12} height={12} viewBox="0 0 16 16" />}
          <Text style={styles.link}>{label}</Text>
        </Touchable>
      </View>
      {appliedPromo && (
        <View style={styles.row}>
          <Text>{`Promo Applied : ${appliedPromo}`}</Text>
          <Touchable aria-label="Remove promo" onPress={removePromo} disabled={disabled} hitSlop={12}>
            <CrossCloseIcon width={10} height={10} />
          </Touchable>
        </View>
      )}
      {discount > 0 && (
        <View style={styles.row}>
          <Text>Discount</Text>
          <Text>{stringFormatting.getCurrencyFormatting(Math.round(discount))}</Text>
        </View>
      )}
    </View>
  );
}

const { primaryColor, semiBoldFontWeight, silverApproxColor } = baseStyleGuide;

/**
 * Can stand below the component because it is read only on rendering, after the module has loaded.
 */
const styles = StyleSheet.create({
  box: { gap: 10, padding: 12, borderWidth: 1, borderStyle: 'dashed', borderColor: silverApproxColor, borderRadius: 4 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  title: { fontWeight: semiBoldFontWeight },
  action: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  link: { fontWeight: semiBoldFontWeight, color: primaryColor },
});
