import type { Booking, Designator } from '#/types/booking';
import type { SearchParams } from '#/types/search';
import { PLATINUM_CITIZENS } from '#/utils/booking/specialFares';
import { type DateInput, dateUtils } from '#/utils/dateUtils';
import { trip } from '#/utils/trip';
import { lastDayOfInfants } from './lastDayOfInfants';

const AGE_OF_SUPER_SENIORS = 80;

/** What the limits depend on of a `Booking`. */
interface ChangedBooking extends Pick<Booking, 'typeOfSale'> {
  readonly journeys: readonly { readonly designator: Pick<Designator, 'origin' | 'destination' | 'departure'> }[];
  readonly passengers: Readonly<
    Record<
      string,
      {
        readonly info: { readonly dateOfBirth: string | null };
        readonly infant?: { readonly dateOfBirth: string | null } | null;
      }
    >
  >;
}

type ChangedFlight = Pick<SearchParams, 'origin' | 'destination'>;

/** The day on which the youngest passenger is old enough. */
export function firstDayOfSuperSeniors({ passengers }: Pick<ChangedBooking, 'passengers'>) {
  const birthdays = Object.values(passengers).flatMap(({ info }) => info.dateOfBirth ?? []);
  const latest = birthdays.sort(dateUtils.compareAsc).at(-1);
  return latest && dateUtils.addYears(latest, AGE_OF_SUPER_SENIORS);
}

/** Where the journey stands that stays as it is; -1 without one. */
function keptJourneyIndex({ journeys }: ChangedBooking, { origin, destination }: ChangedFlight) {
  if (!origin.stationCode || !destination.stationCode) return -1;
  return journeys.findIndex(
    ({ designator }) => designator.origin !== origin.stationCode && designator.destination !== destination.stationCode,
  );
}

interface GivenLimits {
  readonly minDate?: DateInput;
  readonly maxDate?: DateInput;
}

/** A changed flight stays on its side of the booking's other one, and super senior citizens travel once they are. */
function limitsOfBooking(booking: ChangedBooking, flight: ChangedFlight): GivenLimits {
  const { journeys, typeOfSale } = booking;
  const keptIndex = keptJourneyIndex(booking, flight);
  const keptDay = journeys[keptIndex]?.designator.departure;
  const isReturnKept = keptIndex === 1;
  const limits = isReturnKept ? { maxDate: keptDay } : { minDate: keptDay };

  const isFirstChanged = journeys.length === 1 || (journeys.length === 2 && isReturnKept);
  const isForSuperSeniors = typeOfSale.promotionCode === PLATINUM_CITIZENS && isFirstChanged;
  return isForSuperSeniors ? { ...limits, minDate: firstDayOfSuperSeniors(booking) } : limits;
}

/**
 * The first and the last day that can be searched for. A booking keeps its special fare, which may end before, and its
 * infants, who fly without a seat until they are two.
 */
export function searchDateLimits(
  flight: ChangedFlight,
  changedBooking?: ChangedBooking,
  lastDayOfFare?: string,
  now = new Date(),
) {
  const limits = changedBooking && limitsOfBooking(changedBooking, flight);
  const minDate = new Date(limits?.minDate ?? now);
  const lastDays = [lastDayOfFare, changedBooking && lastDayOfInfants(changedBooking)];
  const ends = [
    new Date(limits?.maxDate ?? trip.lastDayOnSale(now)),
    ...lastDays.flatMap((day) => (day ? new Date(`${day}T00:00`) : [])),
  ];
  return { minDate: minDate < now ? now : minDate, maxDate: new Date(Math.min(...ends.map(Number))) };
}
