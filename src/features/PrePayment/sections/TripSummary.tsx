import { StyleSheet, View } from 'react-native';
import { BookingRows } from '#/shared/FareBreakUp/BookingRows';
import { useIsPriceHidden } from '#/shared/FareBreakUp/useIsPriceHidden';
import { JourneyDetails } from '#/shared/Trip/JourneyDetails';
import { Travellers } from '#/shared/Trip/Travellers';
import { summarizeTravellers } from '#/utils/booking/bookingSummary';
import { checkinSelections } from '#/utils/booking/checkinHandover';
import { isHWSFAvailable } from '#/utils/booking/fareHold';
import { isGroupBooking } from '#/utils/booking/productClasses';
import type { SplitChoices } from '#/utils/booking/splitData';
import { getFareBreakUp } from '#/utils/fareBreakUp';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import type { Sale } from '../model/types';

/** Of a group that checks in, only the passenger who does so shows. */
const onlyTraveller = ({ booking, flow: { checkin } }: Sale) =>
  isGroupBooking(booking) ? checkinSelections(checkin)[0]?.segments[0]?.passengers[0] : undefined;

/** The flights with their prices, and who travels. A fare that is held without names has nobody to show yet. */
export function TripSummary({ sale, choices }: { sale: Sale; choices: SplitChoices }) {
  const { booking } = sale;
  const { passengers, recordLocator } = booking;
  const breakUp = getFareBreakUp(booking, choices);
  const isPriceHidden = useIsPriceHidden(booking);
  return (
    <>
      <View style={styles.flights}>
        <JourneyDetails booking={booking} breakUp={breakUp} showPriceSummary />
        {breakUp.bookingRows.length > 0 && !isPriceHidden && (
          <View style={[baseStyleSheet.topBorder, styles.others]}>
            <BookingRows booking={booking} breakUp={breakUp} />
          </View>
        )}
      </View>
      {(recordLocator || !isHWSFAvailable(passengers)) && (
        <Travellers segmentList={summarizeTravellers(booking)} travellers={passengers} only={onlyTraveller(sale)} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  flights: {
    paddingVertical: 4,
    paddingHorizontal: baseStyleGuide.defaultPadding,
    backgroundColor: baseStyleGuide.white,
  },
  others: { paddingVertical: 8 },
});
