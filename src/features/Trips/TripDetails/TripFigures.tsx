import { StyleSheet } from 'react-native';
import { CButton } from '#/components/CButton';
import { showTotal } from '#/shared/FareBreakUp/amounts';
import { PaymentRows } from '#/shared/FareBreakUp/PaymentRows';
import { Outcome, Total } from '#/shared/FareBreakUp/Total';
import { fareBreakUpTexts } from '#/shared/FareBreakUp/texts';
import type { Booking } from '#/types/booking';
import { isHoldOver } from '#/utils/booking/fareHold';
import { getFareBreakUp } from '#/utils/fareBreakUp';

type Props = {
  booking: Booking;
  /** Leads to the step where the traveller can pay; missing where nothing is left to pay for. */
  onPay?: () => void;
};

/** What the trip costs, what was paid, and what is left to pay. */
export function TripFigures({ booking, onPay }: Props) {
  const { currencyCode, breakdown, isFareBreakupHidden } = booking;
  const { totalFareLabel, amountDueTitle, amountDueInfo, payBtnText, holdOver } = fareBreakUpTexts;
  return (
    <>
      {!isFareBreakupHidden && (
        <>
          <Total title={totalFareLabel} text={showTotal(currencyCode, getFareBreakUp(booking).totalAmount)} />
          <PaymentRows booking={booking} />
        </>
      )}
      {isHoldOver(booking) && <Outcome note={holdOver} />}
      {breakdown.balanceDue > 0 && !isHoldOver(booking) && (
        <>
          <Outcome note={amountDueInfo}>
            <Total isDue title={amountDueTitle} text={showTotal(currencyCode, breakdown.balanceDue)} />
          </Outcome>
          {onPay && <CButton actionText={payBtnText} onPress={onPay} customStyles={styles.pay} />}
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ pay: { marginTop: 16 } });
