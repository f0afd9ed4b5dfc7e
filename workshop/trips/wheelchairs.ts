/*
 * Lays the choices of tripExtras over the booked wheelchairs and works out, passenger by
 * passenger, what has to be deleted and added. Both the checks before a save and the save itself
 * rest on this comparison.
 */
import { compareSsrs } from '#/features/BookingPage/model/rules/assistance';
import type { Booking } from '#/types/booking';
import { SPECIAL_ASSISTANCE_SSR_CODES } from '#/utils/booking/ssrCodes';
import { getExistingSpecialAssistanceSsrs } from './bookedWheelchairs';
import type { TripExtras } from './state';

type Choice = Pick<TripExtras, 'specialAssistanceJourneys' | 'specialAssistanceInfo'>;

/** The passenger's wheelchairs as they were changed, or as the trip has them. */
export function wheelchairsOf(booking: Booking, choice: Choice, passengerKey: string) {
  const { existingSpecialAssistanceJourneys, existingSpecialAssistanceInfo } =
    getExistingSpecialAssistanceSsrs(booking);
  const booked = existingSpecialAssistanceJourneys[passengerKey] ?? [];
  // Only a missing choice falls back. With journeys A and B booked, no entry gives A and B, while
  // an empty list gives none.
  return {
    booked,
    journeyKeys: choice.specialAssistanceJourneys[passengerKey] ?? booked,
    info: choice.specialAssistanceInfo[passengerKey] ?? existingSpecialAssistanceInfo[passengerKey] ?? {},
  };
}

/** A booked wheelchair stays as it is until another kind or reason is chosen. */
export const compareWheelchairs = (booking: Booking, choice: Choice) =>
  Object.keys(booking.passengers).map((passengerKey) => {
    const { journeyKeys, info } = wheelchairsOf(booking, choice, passengerKey);
    // A missing kind or reason becomes an empty string, which findObstacle reports before anything
    // is sent.
    const wanted = { ssrCode: info.ssrType ?? '', note: info.text ?? '' };
    // The callback says what the passenger should hold on a journey: nothing, what is held
    // already, or the wanted wheelchair.
    return compareSsrs(booking, passengerKey, SPECIAL_ASSISTANCE_SSR_CODES, (journeyKey, held) => {
      if (!journeyKeys.includes(journeyKey)) return [];
      // A journey added without a new choice of kind holds nothing yet, so it gets the kind and
      // reason of the first booked wheelchair.
      const isKept = held.length > 0 && !choice.specialAssistanceInfo[passengerKey];
      return isKept ? held : [wanted];
    });
  });
