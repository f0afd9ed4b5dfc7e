/*
 * Builds reservations from the sample data by sending each through the ordinary steps of a sale: a
 * journey is chosen, fares are found, travellers reserved and named, extras sold, the price paid
 * and the booking committed. These steps run on a clock set back to the day of booking, while
 * flights are chosen relative to the present. Only afterwards are cancellations and the sample's
 * final state applied, dated now. The order matters, since the payment is worked out from
 * everything sold before it.
 */
import type { PrimaryContact } from '#/types/booking';
import { bookingInfoStatus } from '#/utils/booking/codeLists';
import { TARLA_CREDIT_FEE_KEY } from '#/utils/booking/feeCodes';
import { TARLA_CREDIT_SSR_KEY_BACKEND } from '#/utils/booking/ssrCodes';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { DAY, HOUR } from '#/utils/durations';
import {
  type SampleBooking,
  type SampleExtras,
  type SamplePerson,
  type SampleTraveller,
  sampleBookings,
} from '../data/sampleBookings';
import { breakdownOf } from './breakdown';
import { cancelJourney } from './cancelling';
import { faresOf } from './fares';
import { CARRIER, segmentKeyOf } from './flightRecords';
import { endsOf, type JourneyPlan, journeysOn, minutesToDeparture, planOf } from './journeys';
import { salesFor } from './offers';
import { passKeysFor } from './passKeys';
import type { BookedJourney, Reservation } from './reservation';
import { findSeat } from './seatMaps';
import { chargeFees, commit, payment, reserve, sellSeats, sellSsrs, unitKeyOf } from './selling';
import { findStation } from './stations';
import { addDays, addMinutes, localTime, minutesBetween } from './time';
import { extraFlight } from './timetable';

const INDIA = 330;
/** Before today, and before a flight of the past. */
const DAYS_SINCE_BOOKED = 30;
/**
 * A trip 40 days ago was thus booked 9 + 40 = 49 days ago; one 5 days ago gives 14, and the
 * minimum of 30 applies.
 */
const DAYS_BOOKED_AHEAD = 9;
const COLUMNS = 'ABCDEF';

const nameOf = ({ title, first, last }: SamplePerson) => ({ title, first, middle: '', last });

const infoOf = ({ title, dateOfBirth }: SamplePerson) => ({
  dateOfBirth: `${dateOfBirth}T00:00:00`,
  gender: title === 'MR' ? 1 : 2,
  nationality: 'IN',
});

const contactOf = (person: SamplePerson): PrimaryContact => ({
  name: nameOf(person),
  emailAddress: `${person.first}.${person.last}@example.com`.toLowerCase(),
  phoneNumbers: [
    {
      type: 'Home',
      number: '919876543210',
      countryCode: '91',
      mobileNumberWithoutCC: '9876543210',
      countryDetails: defaultCountryInfo,
    },
  ],
  address: { city: 'Delhi', countryCode: 'IN' },
  cultureCode: 'en-GB',
});

type Trip = SampleBooking['trips'][number];

/**
 * The comparison with 1 is evaluated first, so this keeps connections if `changesPlanes` is true
 * and single flights otherwise.
 */
const journeysFor = ({ from, to, changesPlanes = false }: Trip, date: string) =>
  journeysOn(from, to, date).filter(({ flights }) => flights.length > 1 === changesPlanes);

/** In no timetable; its number tells it from the others of the day. */
function ownFlight({ from, to }: Trip, inMinutes: number, now: Date) {
  // Cutting after the tens digit of the minutes rounds down to ten: 14:37 becomes 14:30:00. The
  // flight can therefore leave up to ten minutes sooner than `inMinutes` says.
  const departure = `${addMinutes(localTime(now, findStation(from)?.offset ?? INDIA), inMinutes).slice(0, 15)}0:00`;
  // 90 minutes ahead gives the number 7910, and a flight already gone gets one above 8000. Trips
  // with the same `inMinutes` share a number.
  return planOf(departure.slice(0, 10), [extraFlight(`${8000 - inMinutes}`, [from, to], departure)]);
}

/**
 * A trip states its time in one of three ways: `inMinutes` makes up a flight, `inDays` takes one
 * from that day's timetable, and otherwise `inHours` sets the least time until departure.
 */
function chooseJourney(trip: Trip, now: Date) {
  const today = localTime(now, INDIA).slice(0, 10);
  const find = () => {
    if ('inMinutes' in trip) return ownFlight(trip, trip.inMinutes, now);
    if ('inDays' in trip) {
      const journeys = journeysFor(trip, addDays(today, trip.inDays));
      // The middle of the day's list: of five journeys, the third. An empty list gives undefined,
      // which ends in the error below.
      return journeys[Math.floor(journeys.length / 2)];
    }
    // Searches today and the next two days, so `inHours` has to leave a departure within them.
    return [0, 1, 2]
      .flatMap((days) => journeysFor(trip, addDays(today, days)))
      .find((journey) => minutesToDeparture(journey, now) >= 60 * trip.inHours);
  };
  const journey = find();
  // One sample without a flight stops the whole list from being built, as nothing here catches the
  // error.
  if (!journey) throw new Error(`No flight from ${trip.from} to ${trip.to} for a sample booking`);
  return journey;
}

/** What has become of a journey since it was booked. */
function courseOf(
  { delay, timeToChange, movedBy, isCancelled, isConnectionCancelled }: Trip,
  { flights }: JourneyPlan,
) {
  const [first, second] = flights.map((flight) => endsOf([flight]));
  const isMissed = timeToChange !== undefined && first && second;
  // The first flight is delayed by just enough to leave `timeToChange`. With arrival at 10:00,
  // departure at 11:30 and 20 minutes to change, it is 90 - 20 = 70 minutes late and lands at
  // 11:10.
  const late = isMissed ? minutesBetween(first.arrival, second.departure) - timeToChange : (delay ?? 0);
  return {
    delays: [late],
    movedBy,
    cancelledFlight: isCancelled || isConnectionCancelled ? flights.at(-1)?.number : undefined,
  };
}

const withNames = (
  reservation: Reservation,
  people: readonly SampleTraveller[],
  infant?: SamplePerson,
): Reservation => ({
  ...reservation,
  contact: people[0] && contactOf(people[0]),
  memberNumber: people[0]?.memberNumber,
  travellers: reservation.travellers.map((traveller, index) => {
    // People are matched to travellers by position, so both lists must keep the same order. A
    // traveller without a person keeps the name from the reservation.
    const person = people[index];
    return {
      ...traveller,
      ...(person && { name: nameOf(person), info: infoOf(person) }),
      ...(traveller.infant && infant && { infant: { name: nameOf(infant), ...infoOf(infant), travelDocuments: [] } }),
    };
  }),
});

/**
 * A state without an entry here isn't a hold: the lookup gives undefined, and the sample is paid
 * and committed as an ordinary booking.
 */
const HOLD_FEES: Partial<Record<NonNullable<SampleBooking['state']>, string>> = {
  'on hold': 'HOSF',
  'on hold without names': 'HWSF',
};

/** "Tbafa Tbala", "Tbafb Tbalb": as the app calls the travellers until they are known. */
const withoutNames = (reservation: Reservation): Reservation => ({
  ...reservation,
  travellers: reservation.travellers.map((traveller, index) => {
    const letter = String.fromCharCode('a'.charCodeAt(0) + index);
    return { ...traveller, name: { title: 'MR', first: `Tbaf${letter}`, last: `Tbal${letter}` } };
  }),
});

/** Its fee names the station from which the journey leaves, and none of the flights. */
function sellTarlaCredit(reservation: Reservation, amount: number, now: Date) {
  const { journeys, travellers } = reservation;
  // The service itself costs nothing and only marks the flights; the money is in the fees below.
  // Two journeys with three travellers make six of each.
  const covers = journeys.flatMap(({ flights }) =>
    travellers.map(({ passengerKey }) => ({
      passengerKey,
      ssrCode: TARLA_CREDIT_SSR_KEY_BACKEND,
      segmentKeys: flights.map(segmentKeyOf),
      amount: 0,
    })),
  );
  const fees = journeys.flatMap(({ flights }) =>
    travellers.map(({ passengerKey }) => ({
      passengerKey,
      code: TARLA_CREDIT_FEE_KEY,
      amount,
      note: endsOf(flights).origin.code,
    })),
  );
  return chargeFees(sellSsrs(reservation, covers, now), fees, now);
}

function sellExtras(reservation: Reservation, extras: SampleExtras, now: Date) {
  const { row, ssrCodes = [], insurance, tarlaCredit } = extras;
  const { journeys, travellers } = reservation;
  const ssrs = salesFor(reservation, now)
    .map(({ sale }) => sale)
    .filter(({ ssrCode }) => ssrCodes.includes(ssrCode));
  const segmentKeys = journeys.flatMap(({ flights }) => flights).map(segmentKeyOf);
  const seats = travellers.flatMap(({ passengerKey }, index) =>
    segmentKeys.flatMap((segmentKey) => {
      // The traveller's position picks the column, the same on every flight: the third one in row
      // 12 gets 12C. Where no such seat is found, that traveller simply has none on the segment.
      const seat = findSeat(reservation, unitKeyOf(segmentKey, `${row}${COLUMNS[index]}`));
      return seat ? [{ ...seat, passengerKey }] : [];
    }),
  );
  const fees = insurance
    ? travellers.map(({ passengerKey }) => ({ passengerKey, code: 'INSR', amount: insurance }))
    : [];
  const sold = chargeFees(sellSeats(sellSsrs(reservation, ssrs, now), seats, now), fees, now);
  return tarlaCredit ? sellTarlaCredit(sold, tarlaCredit, now) : sold;
}

function withoutJourneys(
  reservation: Reservation,
  gone: readonly BookedJourney[],
  isFree: boolean,
  now: Date,
): Reservation {
  if (gone.length === 0) return reservation;
  // Each cancellation works on the result of the one before, so none of them is lost.
  const left = gone.reduce((rest, { journeyKey }) => cancelJourney(rest, journeyKey, isFree, now), reservation);
  // Sales dated after `modifiedDate` count as new and still to be paid, so the date moves up to
  // the cancellation.
  return { ...left, modifiedDate: now.toISOString() };
}

/**
 * The two hold states never get here, because `build` returns before.
 */
function bringToState(reservation: Reservation, state: SampleBooking['state'], now: Date): Reservation {
  const { journeys, travellers } = reservation;
  switch (state) {
    case 'checked in': {
      const passengerKeys = travellers.map(({ passengerKey }) => passengerKey);
      const checkedIn = journeys.map((journey) => ({ ...journey, checkedIn: passKeysFor(journey, passengerKeys) }));
      return { ...reservation, journeys: checkedIn };
    }
    case 'cancelled':
      return withoutJourneys(reservation, journeys, false, now);
    case 'without journeys':
      return { ...reservation, journeys: [], payments: [] };
    default:
      return reservation;
  }
}

function build(sample: SampleBooking, now: Date): Reservation {
  const {
    recordLocator,
    trips,
    travellers,
    infant,
    extras = {},
    state,
    category,
    classes,
    agent,
    currency = 'INR',
    redirectTo,
    isNew,
    cancellationVoucher,
    changeRefusal,
    hidesPrices,
  } = sample;
  const daysSinceBooked = isNew
    ? 0
    : Math.max(DAYS_SINCE_BOOKED, ...trips.map((trip) => ('inDays' in trip ? DAYS_BOOKED_AHEAD - trip.inDays : 0)));
  const bookedOn = new Date(now.getTime() - (isNew ? HOUR : daysSinceBooked * DAY));
  const passengerTypes = travellers.map(({ type }) => type);
  const today = localTime(now, INDIA).slice(0, 10);
  // Fares are asked for as of the day of booking, not the present day.
  const request = { passengerTypes, currency, today: addDays(today, -daysSinceBooked), category };
  const journeys = trips.flatMap((trip) => {
    const plan = chooseJourney(trip, now);
    const journey = { ...plan, ...courseOf(trip, plan) };
    // Takes the first fare offered, and `classes` overrides its fields. A journey without fares
    // drops out of the order.
    return faresOf(journey, request)
      .slice(0, 1)
      .map((fare) => ({ journey, fare: { ...fare, ...classes } }));
  });
  const fareLockCode = state && HOLD_FEES[state];
  const order = { journeys, passengerTypes, infants: infant ? 1 : 0, currencyCode: currency, fareLockCode, category };
  const named = withNames(reserve(order, bookedOn), travellers, infant);
  // Only the travellers lose their names; the contact set by `withNames` stays.
  const reserved = fareLockCode === 'HWSF' ? withoutNames(named) : named;
  const sold = sellExtras(reserved, extras, bookedOn);
  // Has to follow the extras, so that the balance includes them and the payment settles it in
  // full.
  const paid = payment(breakdownOf(sold).balanceDue, currency, bookedOn, fareLockCode ? 'FL' : undefined);
  const sourcePointOfSale = { organizationCode: agent?.organizationCode ?? CARRIER };
  const booked = {
    ...commit(sold, recordLocator, bookedOn),
    agent,
    redirectTo,
    cancellationVoucher,
    changeRefusal,
    hidesPrices,
    payments: [{ ...paid, sourcePointOfSale }],
  };
  if (fareLockCode) return { ...booked, status: bookingInfoStatus.Hold, modifiedDate: now.toISOString() };
  // Pairs journeys with trips by position, which relies on every trip having yielded a journey.
  const cancelledByAirline = booked.journeys.filter((_, index) => trips[index]?.isCancelled);
  // The airline's cancellations are free and come first; a 'cancelled' state then applies to the
  // result, and isn't free.
  return bringToState(withoutJourneys(booked, cancelledByAirline, true, now), state, now);
}

/** The bookings that every visitor starts with, dated from now. */
export const sampleReservations = (now: Date) => sampleBookings(now.getFullYear()).map((sample) => build(sample, now));
