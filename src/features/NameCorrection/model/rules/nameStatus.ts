import { hasFlightsAhead } from '#/features/Trips/model/rules/tripState';
import type { Booking, Passenger } from '#/types/booking';
import { isOnHold } from '#/utils/booking/fareHold';
import { getDepartureInstant } from '#/utils/booking/flight';
import { lastingJourneys } from '#/utils/booking/flightsLeft';
import { segmentsOf } from '#/utils/booking/segments';
import { isSodOrEltBooking } from '#/utils/booking/standby';

const CORRECTION_FEES: readonly (string | null)[] = ['NCF', 'SNCF'];
const AUTOMATIC_CHECKIN = 'WEBC';

const isGroupFare = (booking: Booking) => segmentsOf(booking).some(({ fares: [fare] }) => fare?.classOfService === 'G');

type NameStatus = 'corrected' | 'correctable' | 'final';

const isCorrected = ({ comments }: Booking, { passengerKey, fees }: Passenger) =>
  fees.some(({ code }) => CORRECTION_FEES.includes(code)) ||
  comments.some(({ type, text }) => type === 0 && text.includes('Name Correction:') && text.includes(passengerKey));

/** Each name is corrected once, before the trip begins and its traveller checks in. */
export function nameStatusOf(booking: Booking, passenger: Passenger, now = new Date()): NameStatus {
  if (isCorrected(booking, passenger)) return 'corrected';
  const [first] = lastingJourneys(booking);
  const isOpen =
    first?.segments.some(({ passengerSegment }) => passengerSegment[passenger.passengerKey]?.liftStatus === 0) &&
    getDepartureInstant(booking, first) > now &&
    hasFlightsAhead(booking, now) &&
    !isOnHold(booking) &&
    !isGroupFare(booking) &&
    !isSodOrEltBooking(booking) &&
    !passenger.fees.some(({ code }) => code === AUTOMATIC_CHECKIN);
  return isOpen ? 'correctable' : 'final';
}
