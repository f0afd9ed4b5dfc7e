/*
 * Draws one journey of the trip: its flights, the travellers with their seats, and a note when
 * seats are given automatically. It keeps no state. Whether it is open and who is ticked come from
 * the parent, and presses go back through `toggle` and `tick`.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/Text';
import type { Booking } from '#/types/booking';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import { isSeatsAutoAssignedForJourney } from '#/utils/booking/checkIn';
import { dummyPaxDetailsHWSF } from '#/utils/booking/fareHold';
import { getDepartureInstant } from '#/utils/booking/flight';
import { holdsSsr } from '#/utils/booking/segments';
import { UNACCOMPANIED_MINOR } from '#/utils/booking/specialFares';
import { isSodOrEltBooking } from '#/utils/booking/standby';
import { baseStyleGuide } from '#/utils/styleGuide';
import { getMessageBasedOnHoursComparison } from '../model/rules/automaticCheckIn';
import type { JourneyRows } from '../model/rules/journeyRows';
import { webCheckinTexts } from '../model/texts';
import { Flight } from './Flight';
import { MinorAlert } from './MinorAlert';
import { CheckedInBadge, Passenger } from './Passenger';

const { seats, travellers } = webCheckinTexts.tripDetails;

/** The airline gives everybody their seats, and knows where to write to. */
function isAutomatic(booking: Booking, { journey, isCheckedIn }: JourneyRows) {
  // The address is looked up on the booking's primary passenger, whoever is being shown. A missing
  // passenger or an empty address list leaves `address` undefined, and the test below then fails.
  const [address] = booking.passengers[booking.primaryPassengerKey]?.addresses ?? [];
  // A postal code or a first address line is enough; both are not needed. Once the journey is
  // checked in, the note no longer appears.
  return (
    !isCheckedIn && isSeatsAutoAssignedForJourney(journey, booking) && Boolean(address?.postalCode || address?.lineOne)
  );
}

/**
 * `picked` holds the passenger keys ticked on this journey alone, so the same person can be ticked
 * on one journey and not on the other.
 */
type Props = {
  booking: Booking;
  row: JourneyRows;
  isReturn: boolean;
  isOpen: boolean;
  toggle: () => void;
  picked: readonly string[];
  tick: (row: JourneyRows, paxKey: string) => void;
};

export function Journey({ booking, row, isReturn, isOpen, toggle, picked, tick }: Props) {
  const { checkedInSucessInfo } = useContext(MetaInfoContext);
  const { disableWebCheckinSingleChildPassenger } = useContext(FeatureConfigContext);
  // In a group booking these are not all the travellers: the parent has filtered them to the
  // chosen one, or to nobody before the choice.
  const { journey, passengers, isCheckedIn } = row;
  const isStandby = isSodOrEltBooking(booking);
  // Looks at the first flight only, so a service booked just on a later flight would not count.
  // The alert also needs its feature flag.
  const hasMinorAlone = passengers.some(({ paxKey }) => holdsSsr(journey.segments[0], paxKey, UNACCOMPANIED_MINOR));
  // Folding hides the travellers, but their column headings and the automatic seat note stay. If
  // `dummyPaxDetailsHWSF` holds, headings and travellers are both left out while the flights still
  // show. The badge for everybody needs at least two passengers; one traveller has a badge on
  // their own line.
  return (
    <View style={styles.block}>
      {disableWebCheckinSingleChildPassenger && hasMinorAlone && <MinorAlert />}
      {journey.segments.map((segment, index) => (
        <View key={segment.segmentKey} style={index > 0 && styles.nextFlight}>
          <Flight segment={segment} booking={booking} row={row} isReturn={isReturn} isOpen={isOpen} toggle={toggle} />
        </View>
      ))}
      {!dummyPaxDetailsHWSF(booking) && (
        <>
          <View style={styles.head}>
            <Text style={styles.headText}>{travellers}</Text>
            <Text style={styles.headText}>{seats}</Text>
          </View>
          {isOpen && isCheckedIn && passengers.length > 1 && (
            <CheckedInBadge text="All the passengers have checked-in" />
          )}
          {isOpen &&
            passengers.map((passenger) => (
              <Passenger
                key={passenger.paxKey}
                passenger={passenger}
                row={row}
                isStandby={isStandby}
                isTicked={picked.includes(passenger.paxKey)}
                tick={tick}
              />
            ))}
        </>
      )}
      {isAutomatic(booking, row) && (
        <Text style={styles.note}>
          {getMessageBasedOnHoursComparison(getDepartureInstant(booking, journey), checkedInSucessInfo)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: baseStyleGuide.defaultPadding, backgroundColor: baseStyleGuide.white },
  nextFlight: { paddingTop: 12, borderTopWidth: 1, borderTopColor: baseStyleGuide.borderColor },
  head: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: baseStyleGuide.borderColor,
  },
  headText: { fontSize: baseStyleGuide.smallFontSize, color: baseStyleGuide.baseDarkTextColorWithOpacity(0.6) },
  note: { marginTop: 8, fontSize: baseStyleGuide.smallFontSize, lineHeight: 18 },
});
