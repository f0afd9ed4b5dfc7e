/*
 * Shows in a dialog what a change of flights costs and asks whether to go on. `Costs` takes the
 * booking and the chosen add-ons from `useAddons`, finds the journey that changed, and lists its
 * flight and add-ons, the rows of the booking and the sums. Nothing is booked or undone here: the
 * answers go to the callbacks of the parent.
 */
import { StyleSheet, View } from 'react-native';
import { BookingRows } from '#/AppComponents/FareBreakUp/BookingRows';
import { PriceRow, Row } from '#/AppComponents/FareBreakUp/PriceRow';
import { fareBreakUpTexts } from '#/AppComponents/FareBreakUp/texts';
import { Addon } from '#/AppComponents/Trip/JourneyDetails';
import { CButton } from '#/components/CButton';
import { Text } from '#/components/Text';
import { SingleArrowIcon } from '#/icons';
import type { Booking, Journey } from '#/types/booking';
import { getFlightCarrierString } from '#/utils/booking/flight';
import { getInsuranceTotal } from '#/utils/booking/insurance';
import { dateUtils } from '#/utils/dateUtils';
import { getFareBreakUp } from '#/utils/fareBreakUp';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { useAddons } from '../AddonsContext';
import { Dialog } from '../Dialog';
import { chosenPrices } from '../model/chosenPrices';

const { initialAmountPaidLabel, totalFareLabel } = fareBreakUpTexts;

/**
 * A station that `names` doesn't have is shown by the value in the designator instead.
 */
const Flight = ({ journey, names }: { journey: Journey; names: Booking['stationsFullName'] }) => {
  const { origin, destination, departure } = journey.designator;
  return (
    <View style={styles.flight}>
      <View style={styles.route}>
        <Text style={styles.station}>{names[origin] ?? origin}</Text>
        <SingleArrowIcon width={11} height={8} />
        <Text style={styles.station}>{names[destination] ?? destination}</Text>
      </View>
      <Row
        title={`Flight ${getFlightCarrierString(journey)}`}
        text={dateUtils.format(departure, 'ddd, DD MMM YYYY HH:mm')}
      />
    </View>
  );
};

function Costs() {
  const addons = useAddons();
  const { currentBooking, insurance } = addons;
  const { journeys, currencyCode, breakdown, stationsFullName } = currentBooking;
  // Looks at the first segment of each journey, and the last match wins: if journeys 0 and 1 are
  // both being confirmed, the result is 1. A journey without segments counts as no match, thanks
  // to the `?.`.
  const changed = journeys.findLastIndex(({ segments: [first] }) => first?.isConfirming);
  // `findLastIndex` gives -1 if nothing matches, and the first journey is shown then. Without any
  // journeys the index is 0 as well, `journey` is undefined and the flight is left out.
  const index = Math.max(changed, 0);
  const journey = journeys[index];
  // `journeyAddons` is read below with the index of the journey, so its entries have to be in the
  // order of `journeys`.
  const breakUp = getFareBreakUp(currentBooking, chosenPrices(addons));
  // Comes out negative once something has been paid: a balance of 2000 on a total of 5000 gives
  // -3000, which leads from the total towards the payable amount. If nothing has been paid, the
  // two are equal and the row is left out.
  const paid = breakdown.balanceDue - breakdown.totalAmount;

  return (
    <>
      {journey && <Flight journey={journey} names={stationsFullName} />}
      <View>
        {breakUp.journeyAddons[index]?.map((addon) => (
          <Addon key={addon.id} addon={addon} currencyCode={currencyCode} />
        ))}
        <BookingRows breakUp={breakUp} currencyCode={currencyCode} />
      </View>
      {/* The total includes the rows above the line. */}
      <View style={styles.payable}>
        <PriceRow title={totalFareLabel} value={breakUp.totalAmount} currencyCode={currencyCode} />
        {paid !== 0 && <PriceRow title={initialAmountPaidLabel} value={paid} currencyCode={currencyCode} />}
        <PriceRow title="Payable Amount (Incl. of taxes)" value={breakUp.amountToPay} currencyCode={currencyCode} />
      </View>
      {getInsuranceTotal(currentBooking) > 0 && !insurance.opt && (
        <Text>Your travel insurance doesn't cover the new flight. Choose it again to keep it.</Text>
      )}
    </>
  );
}

/**
 * `onCancel` belongs to the button that drops the changes, while `onClose` is handed to the
 * dialog. Neither button calls `onClose`, so closing after an answer is up to the parent.
 */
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

/**
 * In `station` the colour has to come after the spread, or a colour from the base style would win.
 */
const styles = StyleSheet.create({
  flight: { gap: 4 },
  route: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  station: { ...baseStyleSheet.regularBlackBoldFonts, color: baseStyleGuide.primaryColor },
  payable: { paddingTop: 8, borderTopWidth: 1, borderTopColor: baseStyleGuide.altoApproxColor },
  question: { textAlign: 'center' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
});
