import type { Booking, Segment } from '#/types/booking';
import type { CheckinRequest, CheckinSelection } from '#/types/checkin';
import { isAutoCheckInSsrAddedForJourney } from '#/utils/booking/checkIn';
import { segmentsOf } from '#/utils/booking/segments';
import { isSodOrEltBooking } from '#/utils/booking/standby';

const passengersOf = ({ segments }: CheckinSelection) => segments[0]?.passengers ?? [];

const chosenSegments = (booking: Booking, { segments }: CheckinSelection) =>
  segmentsOf(booking).filter(({ segmentKey }) => segments.some((chosen) => chosen.segmentKey === segmentKey));

/** The airline gives all these passengers their seats and boarding passes by itself. Nobody has one of their own. */
export const isAutomatic = (booking: Booking, selection: CheckinSelection) =>
  selection.segments.every(({ segmentKey, passengers }) =>
    isAutoCheckInSsrAddedForJourney(booking, selection.journeyKey, segmentKey, passengers),
  ) &&
  !chosenSegments(booking, selection).some(({ passengerSegment }) =>
    passengersOf(selection).some((passengerKey) => passengerSegment[passengerKey]?.seats.length),
  );

/** "20240105 ZV 101 DELBOM" is named by its ends. */
function segmentName(flightReference: string) {
  const parts = flightReference.split(' ');
  return `${parts[0]}${parts.at(-1)}`;
}

/** How flights and passengers are named to the airport's system. */
export const namesForAirport = (
  { passengers, recordLocator }: Booking,
  segments: readonly Segment[],
  chosen: readonly string[],
): Pick<CheckinRequest, 'recordLocator' | 'segmentKeyList' | 'PassengerNumberList'> => ({
  recordLocator,
  segmentKeyList: segments.map(({ flightReference }) => segmentName(flightReference)),
  PassengerNumberList: Object.entries(passengers).flatMap(([key, { name }]) => {
    if (!name || !chosen.includes(key)) return [];
    const { title, suffix = null, first, middle = null, last } = name;
    return { title, suffix, firstName: first, middleName: middle, lastName: last };
  }),
});

/** With credentials, also null ones, it is for those who fly standby and have nothing to pay. */
export function checkinRequest(
  booking: Booking,
  selection: CheckinSelection,
  credentials?: CheckinRequest['credentials'],
): CheckinRequest {
  const { flags, contacts } = booking;
  const chosen = passengersOf(selection);
  return {
    passengers: chosen.map((passengerKey) => ({
      passengerKey,
      transitType: 'Default',
      processApps: credentials === undefined && flags.isInternational.booking,
    })),
    seatsRequired: false,
    skipSecurityChecks: false,
    isStandBy: isSodOrEltBooking(booking),
    journeyKey: selection.journeyKey,
    ...namesForAirport(booking, chosenSegments(booking, selection), chosen),
    email: contacts.P?.emailAddress,
    credentials,
  };
}
