import type { Segment } from '#/types/booking';
import { INDIAN_ARMED_FORCES, SENIOR_CITIZEN, STUDENT, UNACCOMPANIED_MINOR } from '#/utils/booking/specialFares';
import { ErrorItem } from '#/utils/errorItem';

const refusal = (title: string, description: string, id = 'booking_failure') =>
  new ErrorItem({ id, status: 400, title, description, action: 'DISMISS', duration: 7000 });

export const flightsTooClose = refusal(
  'Please re-check the flights selected by you.',
  'The departure of your return flight should be atleast 90 minutes after arrival of your incoming flight.',
);

export const daysOverlap = refusal(
  flightsTooClose.title ?? '',
  'The selected flights are overlapping. Departure of your return flight must be at least 90 mins after the arrival of your onward flight.',
);

export const fareGone = refusal(
  'The fare that you chose is not available any more.',
  'Please check the flights and choose again.',
  'fare_gone',
);

const wrongDay = (reason: string) => refusal('Please re-check the Date selected by you.', reason);

export const dayTooEarly = (firstDay: string) => wrongDay(`Departure Date cannot be lesser than ${firstDay}.`);

export const dayWithoutFare = (reason = 'The special fare is not available on this day.') => wrongDay(reason);

export const sameFlightAgain = refusal(
  'Please verify the selected flight details.',
  'You are attempting to choose the same flight number and departure dates. In order to continue, please choose a different combination.',
);

export const promoCodeMissing = refusal(
  'Please enter the promo code for selected fares.',
  'Please enter the promo code for the selected fare in the Modify Search Section.',
  'booking_not_created',
);

export const promoCodeNotAccepted = refusal(
  'Please enter the valid promo code for selected fares.',
  'Please enter the valid promo code for the selected fare in the Modify Search Section.',
  'booking_not_created',
);

export const specialFareSoldOut = (reason: string) => refusal(reason, `${reason} Please select another flight`);

const noService = (service: string) =>
  refusal(
    `Please select a different flight to get ${service} service.`,
    `${service} service is not available for this flight. If you still wish to book the ${service} service, please select another flight.`,
  );

/** The special fares that take a seat of their own stock, and what to say when a flight has none left. */
export const SEAT_STOCKS = [
  {
    category: STUDENT,
    nest: 'STUD',
    traveller: 'adult',
    refuse: ({ designator, identifier }: Segment) =>
      refusal(
        'Please select a different flight to get student benefits.',
        `Student benefits are not available for the flight ${designator.origin}-${designator.destination} ${identifier.carrierCode} ${identifier.identifier}, Change the flight or the travel date.`,
      ),
  },
  { category: UNACCOMPANIED_MINOR, nest: 'UNMR', traveller: 'child', refuse: () => noService('UNMR') },
  { category: SENIOR_CITIZEN, nest: 'SNST', traveller: 'adult', refuse: () => noService('SNCT') },
  { category: INDIAN_ARMED_FORCES, nest: 'DFNS', traveller: 'adult', refuse: () => noService('DFNS') },
] as const;
