/*
 * Holds the notices that tell a traveller why a flight, day, fare or promo code is refused. Those
 * with a fixed text are built once, when the module loads, and shared; the others are built on
 * each call from the day, reason or segment passed in. Nothing here decides whether to refuse:
 * callers such as `refuseDay` do that and return the notice. `SEAT_STOCKS` ties each special fare
 * to its stock, the traveller type and its refusal.
 */
import type { Segment } from '#/types/booking';
import { INDIAN_ARMED_FORCES, SENIOR_CITIZEN, STUDENT, UNACCOMPANIED_MINOR } from '#/utils/booking/specialFares';
import { dateUtils } from '#/utils/dateUtils';
import { notice } from '#/utils/errorItem';

export const flightsTooClose = notice(
  'booking_failure',
  'The departure of your return flight should be atleast 90 minutes after arrival of your incoming flight.',
  { title: 'Please re-check the flights selected by you.', duration: 7000 },
);

/**
 * The title is borrowed from `flightsTooClose`, so a change there shows here too. The fallback
 * covers a notice whose title is undefined.
 */
export const daysOverlap = notice(
  'booking_failure',
  'The selected flights are overlapping. Departure of your return flight must be at least 90 mins after the arrival of your onward flight.',
  { title: flightsTooClose.title ?? '', duration: 7000 },
);

export const fareGone = notice('fare_gone', 'Please check the flights and choose again.', {
  title: 'The fare that you chose is not available any more.',
  duration: 7000,
});

/**
 * Gives the refusals of a day one shared title, so that only the reason differs.
 */
const wrongDay = (reason: string) =>
  notice('booking_failure', reason, { title: 'Please re-check the Date selected by you.', duration: 7000 });

/**
 * `firstDay` is put into the text as it comes, so the caller has to format it first.
 */
export const dayTooEarly = (firstDay: string) => wrongDay(`Departure Date cannot be lesser than ${firstDay}.`);

/**
 * `lastDay` is still allowed, hence "until". Unlike in `dayTooEarly`, it is formatted here, so
 * pass the plain day.
 */
export const infantTooOld = (lastDay: string) =>
  wrongDay(
    `An infant of this booking is two years old by then, and needs a seat. Please choose a flight until ${dateUtils.format(lastDay, 'D MMMM YYYY')}, or contact customer care.`,
  );

/**
 * The default also steps in when undefined is passed, as `refuseDay` does for a fare that has no
 * message of its own.
 */
export const dayWithoutFare = (reason = 'The special fare is not available on this day.') => wrongDay(reason);

export const sameFlightAgain = notice(
  'booking_failure',
  'You are attempting to choose the same flight number and departure dates. In order to continue, please choose a different combination.',
  { title: 'Please verify the selected flight details.', duration: 7000 },
);

export const promoCodeMissing = notice(
  'booking_not_created',
  'Please enter the promo code for the selected fare in the Modify Search Section.',
  { title: 'Please enter the promo code for selected fares.', duration: 7000 },
);

export const promoCodeNotAccepted = notice(
  'booking_not_created',
  'Please enter the valid promo code for the selected fare in the Modify Search Section.',
  { title: 'Please enter the valid promo code for selected fares.', duration: 7000 },
);

/**
 * Gives bare text instead of a notice, and `when` has to fit in the middle of the sentence.
 */
export const noSeatsLeft = (when: string) => `There are no seats left at this fare ${when}. Please choose another day.`;

/**
 * The reason serves as the title and also opens the message. No full stop is added between it and
 * the next sentence, so it should bring its own.
 */
export const specialFareSoldOut = (reason: string) =>
  notice('booking_failure', `${reason} Please select another flight`, { title: reason, duration: 7000 });

const noService = (service: string) =>
  notice(
    'booking_failure',
    `${service} service is not available for this flight. If you still wish to book the ${service} service, please select another flight.`,
    { title: `Please select a different flight to get ${service} service.`, duration: 7000 },
  );

/** The special fares that take a seat of their own stock, and what to say when a flight has none left. */
export const SEAT_STOCKS = [
  {
    category: STUDENT,
    nest: 'STUD',
    traveller: 'adult',
    // Only this entry reads the segment, to name the flight. The others take no argument, yet all
    // can be called alike with one.
    refuse: ({ designator, identifier }: Segment) =>
      notice(
        'booking_failure',
        `Student benefits are not available for the flight ${designator.origin}-${designator.destination} ${identifier.carrierCode} ${identifier.identifier}, Change the flight or the travel date.`,
        { title: 'Please select a different flight to get student benefits.', duration: 7000 },
      ),
  },
  { category: UNACCOMPANIED_MINOR, nest: 'UNMR', traveller: 'child', refuse: () => noService('UNMR') },
  { category: SENIOR_CITIZEN, nest: 'SNST', traveller: 'adult', refuse: () => noService('SNCT') },
  { category: INDIAN_ARMED_FORCES, nest: 'DFNS', traveller: 'adult', refuse: () => noService('DFNS') },
] as const;
