/*
 * Draws the line with the amount to pay, or nothing where the page and the booking call for none.
 * The path is looked at first, then whether the booking has its PNR, and the amount only after
 * that. Given a rupee amount, the line shows that in large type and the booking's own currency
 * small below it.
 */
import { StyleSheet, View } from 'react-native';
import { useLocation } from 'react-router';
import { Text } from '#/components/Text';
import type { Booking } from '#/types/booking';
import { isPNRGenerated } from '#/utils/booking/classification';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide } from '#/utils/styleGuide';
import { showExactly } from './amounts';
import { fareBreakUpTexts } from './texts';

const { getCurrencyFormatting } = stringFormatting;

const PAYMENT_PAGE = '/booking/prepayment';
/**
 * Looked for anywhere in the path, whereas the payment page has to be the whole path.
 */
const TRIP_ADDONS = '/trips/details/addons';

/** A trip that is only looked at has nothing to pay, and neither has a new booking that is paid in full. */
function useHasPayable(booking: Booking, amountToPay: number) {
  const { pathname } = useLocation();
  // On these pages the line shows whatever the amount is, even 0.
  if (pathname === PAYMENT_PAGE || pathname.includes(TRIP_ADDONS)) return true;
  // With a PNR the amount doesn't count: the line is hidden under `/trips` and shown elsewhere.
  // Without one, 0 hides it and 250 shows it.
  return isPNRGenerated(booking) ? !pathname.startsWith('/trips') : amountToPay > 0;
}

type Props = {
  booking: Booking;
  amountToPay: number;
  /**
   * Swaps the label for that of the fare lock and drops the words on taxes.
   */
  isHoldFee: boolean;
  /** The same amount in rupees, for a booking in another currency. */
  convertedInrAmount?: number;
};

/**
 * `convertedInrAmount` is compared with `undefined`, so a converted 0 is still shown in rupees.
 */
export function PayableAmount({ booking, amountToPay, isHoldFee, convertedInrAmount }: Props) {
  const { bookingFlow } = fareBreakUpTexts;
  const amount = showExactly(booking.currencyCode, amountToPay);
  // This check calls a hook, so no return may be put above it.
  if (!useHasPayable(booking, amountToPay)) return null;
  return (
    <View style={styles.line}>
      <Text style={styles.label}>
        {isHoldFee ? bookingFlow.fareLockLabel : bookingFlow.label}
        {!isHoldFee && <Text style={styles.small}>{bookingFlow.tax}</Text>}
      </Text>
      {convertedInrAmount === undefined ? (
        <Text style={styles.amount}>{amount}</Text>
      ) : (
        <View>
          <Text style={styles.amount}>INR {getCurrencyFormatting(convertedInrAmount.toFixed(2))}</Text>
          <Text style={styles.small}>{amount}</Text>
        </View>
      )}
    </View>
  );
}

/**
 * Shared by the label and the amount, so that both ends of the line match.
 */
const strong = { fontSize: baseStyleGuide.pseudoMediumFontSize, fontWeight: baseStyleGuide.boldFontWeight };

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline', gap: 16, paddingTop: 8 },
  label: { ...strong, flexShrink: 1 },
  amount: { ...strong, flexShrink: 0, textAlign: 'right' },
  small: {
    fontSize: baseStyleGuide.smallFontSize,
    fontWeight: baseStyleGuide.normalFontWeight,
    color: baseStyleGuide.doveGrayApproxColor,
    textAlign: 'right',
  },
});
