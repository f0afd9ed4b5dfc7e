import { StyleSheet, View } from 'react-native';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { BookingRows } from '#/shared/FareBreakUp/BookingRows';
import { PriceRow } from '#/shared/FareBreakUp/PriceRow';
import { fareBreakUpTexts } from '#/shared/FareBreakUp/texts';
import { useIsPriceHidden } from '#/shared/FareBreakUp/useIsPriceHidden';
import { JourneyDetails } from '#/shared/Trip/JourneyDetails';
import { getInsuranceTotal } from '#/utils/booking/insurance';
import { getFareBreakUp } from '#/utils/fareBreakUp';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useAddons } from '../AddonsContext';
import { Dialog } from '../Dialog';
import { chosenPrices } from '../model/chosenPrices';

const { initialAmountPaidLabel, totalFareLabel } = fareBreakUpTexts;

function Costs() {
  const addons = useAddons();
  const { currentBooking, insurance } = addons;
  const { currencyCode, breakdown } = currentBooking;
  const breakUp = getFareBreakUp(currentBooking, chosenPrices(addons));
  const isHidden = useIsPriceHidden(currentBooking);
  const paid = breakdown.balanceDue - breakdown.totalAmount;

  return (
    <>
      <View>
        <JourneyDetails booking={currentBooking} breakUp={breakUp} startsClosed />
        {!isHidden && <BookingRows booking={currentBooking} breakUp={breakUp} />}
      </View>
      <View style={styles.payable}>
        {!isHidden && <PriceRow title={totalFareLabel} value={breakUp.totalAmount} currencyCode={currencyCode} />}
        {!isHidden && paid !== 0 && (
          <PriceRow title={initialAmountPaidLabel} value={paid} currencyCode={currencyCode} />
        )}
        <PriceRow title="Payable Amount (Incl. of taxes)" value={breakUp.amountToPay} currencyCode={currencyCode} />
      </View>
      {getInsuranceTotal(currentBooking) > 0 && !insurance.opt && (
        <Text>Your travel insurance doesn't cover the new flight. Choose it again to keep it.</Text>
      )}
    </>
  );
}

type Props = { isOpen: boolean; onClose: () => void; onConfirm: () => void; onCancel: () => void };

/** What the change of flights costs, before it is booked. */
export const ModifyBooking = ({ isOpen, onClose, onConfirm, onCancel }: Props) => (
  <Dialog title="Modify Booking" isOpen={isOpen} onClose={onClose}>
    <Costs />
    <Text style={styles.question}>Would you like to continue with these modifications?</Text>
    <View style={styles.buttons}>
      <CButton buttonType="outline" actionText="Cancel Changes" onPress={onCancel} />
      <CButton actionText="Confirm Changes" onPress={onConfirm} />
    </View>
  </Dialog>
);

const styles = StyleSheet.create({
  payable: { paddingTop: 8, borderTopWidth: 1, borderTopColor: baseStyleGuide.altoApproxColor },
  question: { textAlign: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
});
