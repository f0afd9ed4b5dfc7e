/*
 * Builds the bar with the price, the points badge and the button, together with the sheet that
 * explains the price. The booking and the choices go through getFareBreakUp once for the bar, and
 * the same two are handed to the sheet, so both start from the same input. Whether the sheet is
 * open is kept by useFareBreakUpSheet, which the price's press opens and the sheet's own controls
 * close. The flow, a hidden price and a booking paid once decide which labels and parts appear.
 */
import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Centred } from '#/components/Centred';
import { Text } from '#/components/Text';
import { BottomSheet } from '#/shared/BottomSheet';
import { FareBreakUp } from '#/shared/FareBreakUp';
import { showTotal } from '#/shared/FareBreakUp/amounts';
import { useIsPriceHidden } from '#/shared/FareBreakUp/useIsPriceHidden';
import type { Booking } from '#/types/booking';
import type { ExchangeRate } from '#/types/exchangeRate';
import type { TripFlow } from '#/types/flow';
import type { UserInfo } from '#/types/user';
import type { SplitChoices } from '#/utils/booking/splitData';
import { isBookingPaidOnce } from '#/utils/booking/vouchers';
import { EMPTY } from '#/utils/empty';
import { getFareBreakUp } from '#/utils/fareBreakUp';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { EarnBadge } from './EarnBadge';
import { ModificationFigures } from './ModificationFigures';
import { Price, PriceBar } from './PriceBar';
import { fareFooterTexts } from './texts';
import { useFareBreakUpSheet } from './useFareBreakUpSheet';

/**
 * The booking holds what is already stored, the choices what comes on top of it. Of the optional
 * members, those without a default below are passed on as they are or replaced at the place of
 * use.
 */
type Props = {
  currentBooking: Booking;
  /** What the traveller has chosen but not bought yet, and the fee of the way of paying. */
  choices?: SplitChoices;
  /**
   * Left out, it counts as 'bookingFlow', so the rows of a change don't appear.
   */
  flow?: TripFlow;
  /** The payment page: its button pays, and no club points show. */
  isPrepayment?: boolean;
  convertedInrAmount?: number;
  /**
   * Left out, the badge gets EMPTY in its place, because it reads the object's keys and would
   * throw on undefined.
   */
  currentUserInfo?: UserInfo;
  currencyConversionDataToINR?: ExchangeRate;

  actionText?: string;
  /** A small line above it. */
  actionSubText?: string;
  /**
   * Changes the button's type and colours. The press handler stays attached, so it is the
   * 'disabled' type that CButton has to act on.
   */
  isActionDisabled?: boolean;
  /** Goes on; `isRefund` tells that money is owed to the traveller. */
  navigateTo: (isRefund: boolean) => void;
  /** Called when the traveller opens the price's sheet. */
  openFareBreakUp?: () => void;
};

/**
 * A band above the bar with the sum already paid, reckoned as the total less the balance: 9000
 * with 2500 due shows 6500.
 */
function PaidBand({ booking: { currencyCode, breakdown } }: { booking: Booking }) {
  return (
    <View style={styles.paid}>
      <Centred style={styles.paidRow}>
        <Text style={styles.paidText}>Total Amount Paid</Text>
        <Text style={styles.paidText}>{showTotal(currencyCode, breakdown.totalAmount - breakdown.balanceDue)}</Text>
      </Centred>
    </View>
  );
}

/** The price bar of the steps that follow the results: travellers, add-ons and payment. */
export function FareBreakUpFooter(props: Props) {
  const { currentBooking, choices, flow = 'bookingFlow', isPrepayment = false, convertedInrAmount } = props;
  const sheet = useFareBreakUpSheet();
  const isHidden = useIsPriceHidden(currentBooking);
  // Choices are counted in here, so the amount in the bar and the refund test below change as soon
  // as the traveller picks or drops something.
  const { amountToPay, addonsTotal } = getFareBreakUp(currentBooking, choices);
  const { fareBreakup, paymentFooter } = fareFooterTexts;
  const isChange = flow === 'modificationFlow';
  // Names both the sheet and the breakup inside it, so the two can't differ.
  const heading = isChange ? fareBreakup.modificationLabel : fareBreakup.defaultLabel;
  const isPaidOnce = isBookingPaidOnce(currentBooking);
  // Below zero the traveller gets money back: -700 is a refund, while 0 is not and goes on like a
  // payment. The button hands this flag to navigateTo.
  const isRefund = amountToPay < 0;

  // With a hidden price a press does nothing: the caller isn't told and no history entry is made.
  // Otherwise the caller's callback runs first, before the sheet changes the location.
  const open = () => {
    if (isHidden) return;
    props.openFareBreakUp?.();
    sheet.open();
  };

  // The paid band is left out for a change, where ModificationFigures lists the earlier payment in
  // the sheet, and for a hidden price, which it would give away. The price slot stays empty where
  // a hidden price meets a refund; a hidden price with something to pay still shows that amount,
  // but can't be opened.
  return (
    <>
      {isPaidOnce && !isChange && !isHidden && <PaidBand booking={currentBooking} />}
      <PriceBar
        price={
          !(isHidden && isRefund) && (
            <Price
              title={isPrepayment || isPaidOnce ? paymentFooter.prepaymentLabel : paymentFooter.defaultLabel}
              amount={amountToPay}
              currencyCode={currentBooking.currencyCode}
              onPress={open}
            />
          )
        }
        badge={
          !isPrepayment && (
            <EarnBadge
              booking={currentBooking}
              addonsTotal={addonsTotal}
              currentUserInfo={props.currentUserInfo ?? EMPTY}
              currencyConversionDataToINR={props.currencyConversionDataToINR}
            />
          )
        }
        button={
          <CButton
            actionText={props.actionText ?? 'Proceed'}
            actionSubText={props.actionSubText}
            buttonType={props.isActionDisabled ? 'disabled' : 'default'}
            customStyles={props.isActionDisabled && styles.disabled}
            customTextStyles={props.isActionDisabled && styles.disabledText}
            onPress={() => props.navigateTo(isRefund)}
          />
        }
      />
      <BottomSheet title={heading} isOpen={sheet.isOpen} onClose={sheet.close}>
        <FareBreakUp
          currentBooking={currentBooking}
          heading={heading}
          onCloseClick={sheet.close}
          choices={choices}
          convertedInrAmount={convertedInrAmount}
        >
          {isChange && (
            <ModificationFigures booking={currentBooking} choices={choices} convertedInrAmount={convertedInrAmount} />
          )}
        </FareBreakUp>
      </BottomSheet>
    </>
  );
}

const styles = StyleSheet.create({
  paid: { backgroundColor: baseStyleGuide.boxSelectColour },
  paidRow: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 6,
    paddingHorizontal: baseStyleGuide.defaultPadding,
  },
  /** Buttons are greyed for light pages; the bar is dark. */
  disabled: { backgroundColor: baseStyleGuide.baseLightTextColorWithOpacity(0.25) },
  disabledText: { color: baseStyleGuide.baseLightTextColorWithOpacity(0.7) },
  paidText: baseStyleSheet.smallBlackNormalFonts,
});
