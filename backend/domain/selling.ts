import type { BookingPayment, Fare, PassengerTypeCode } from '#/types/booking';
import { bookingInfoStatus } from '#/utils/booking/codeLists';
import { PROMO_CODE_SPECIAL_CATS, SPECIAL_CAT_SSR_CODE_MAP, UNACCOMPANIED_MINOR } from '#/utils/booking/specialFares';
import { unaccompaniedMinorFee } from '../data/fares';
import { fareLockOffers } from './fareLock';
import { isInternational } from './fares';
import { CARRIER, segmentKeyOf } from './flightRecords';
import type { JourneyPlan } from './journeys';
import { fromRupees } from './money';
import type { LapInfant, Reservation, Sale, SoldFee, SoldSeat, SoldSsr, Traveller } from './reservation';

export interface Order {
  readonly journeys: readonly { readonly journey: JourneyPlan; readonly fare: Fare }[];
  readonly passengerTypes: readonly PassengerTypeCode[];
  readonly infants: number;
  readonly currencyCode: string;
  readonly category?: string;
  /** The fee under which the fare is to be held. */
  readonly fareLockCode?: string;
}

const nobody = { name: null, dateOfBirth: null, gender: null, nationality: null };
const newInfant: LapInfant = { ...nobody, travelDocuments: null };

const newTraveller = (passengerTypeCode: PassengerTypeCode, index: number): Traveller => ({
  passengerKey: `passenger${index + 1}`,
  passengerTypeCode,
  name: null,
  info: { dateOfBirth: null, gender: null, nationality: null },
  travelDocuments: [],
  addresses: [],
});

/** Infants sit on the laps of the first grown-ups. */
function giveInfants(travellers: readonly Traveller[], infants: number) {
  const carriers = travellers.filter(({ passengerTypeCode }) => passengerTypeCode !== 'CHD').slice(0, infants);
  return travellers.map((traveller) =>
    carriers.includes(traveller) ? { ...traveller, infant: newInfant } : traveller,
  );
}

/** Later than the last commit, also for a clock that stands still. */
const saleDate = ({ modifiedDate }: Reservation, now: Date) =>
  new Date(Math.max(now.getTime(), Date.parse(modifiedDate) + 1)).toISOString();

type New<T extends Sale> = Omit<T, 'createdDate' | 'ssrKey' | 'unitKey'>;

/** Names a seat, on the seat map and in bookings alike. */
export const unitKeyOf = (segmentKey: string, unitDesignator: string) => `${segmentKey}_${unitDesignator}`;

/** Names an SSR of one passenger on one leg or segment, in offers and in bookings alike. */
export const ssrKeyOf = (passengerKey: string, placeKey: string, ssrCode: string) =>
  ['ssr', passengerKey, placeKey, ssrCode].join('_');

/** Takes the place of the seat that the passenger had on the flight. */
export function sellSeat(reservation: Reservation, seat: New<SoldSeat>, now: Date): Reservation {
  const { passengerKey, segmentKey, unitDesignator } = seat;
  const others = reservation.seats.filter(
    (other) => other.passengerKey !== passengerKey || other.segmentKey !== segmentKey,
  );
  const sold = { ...seat, unitKey: unitKeyOf(segmentKey, unitDesignator), createdDate: saleDate(reservation, now) };
  return { ...reservation, seats: [...others, sold] };
}

export function sellSsr(reservation: Reservation, ssr: New<SoldSsr>, now: Date): Reservation {
  const { passengerKey, ssrCode, segmentKeys, legKey } = ssr;
  const ssrKey = ssrKeyOf(passengerKey, legKey ?? segmentKeys[0] ?? '', ssrCode);
  return { ...reservation, ssrs: [...reservation.ssrs, { ...ssr, ssrKey, createdDate: saleDate(reservation, now) }] };
}

export const sellFee = (reservation: Reservation, fee: New<SoldFee>, now: Date): Reservation => ({
  ...reservation,
  fees: [...reservation.fees, { ...fee, createdDate: saleDate(reservation, now) }],
});

/** The mark of a special fare on each of its travellers; only unaccompanied minors pay for it. */
function markCategory(reservation: Reservation, now: Date) {
  const { category = '', travellers, journeys, currencyCode } = reservation;
  const ssrCode = SPECIAL_CAT_SSR_CODE_MAP[category];
  if (!ssrCode) return reservation;
  const flights = journeys.flatMap((journey) => journey.flights.map((flight) => ({ journey, flight })));
  const marks = travellers.flatMap(({ passengerKey }) =>
    flights.map(({ journey, flight }) => {
      const fee = unaccompaniedMinorFee[isInternational(journey) ? 'international' : 'domestic'];
      const amount = category === UNACCOMPANIED_MINOR ? fromRupees(fee, currencyCode) : 0;
      return { passengerKey, ssrCode, segmentKeys: [segmentKeyOf(flight)], amount };
    }),
  );
  return marks.reduce((marked, mark) => sellSsr(marked, mark, now), reservation);
}

/** A reservation as the search leaves it: fares without names. */
export function reserve(order: Order, now: Date): Reservation {
  const { journeys, passengerTypes, infants, currencyCode, category, fareLockCode } = order;
  const travellers = giveInfants(passengerTypes.map(newTraveller), infants);
  const fresh: Reservation = {
    recordLocator: null,
    status: bookingInfoStatus.Default,
    currencyCode,
    createdDate: now.toISOString(),
    modifiedDate: now.toISOString(),
    journeys: journeys.map(({ journey, fare }) => ({ ...journey, fare })),
    travellers,
    seats: [],
    ssrs: [],
    fees: [],
    payments: [],
    category,
    promotionCode: category && PROMO_CODE_SPECIAL_CATS.includes(category) ? category : undefined,
    comments: [],
  };
  return markCategory(fareLockCode ? lockFare(fresh, fareLockCode, now) : fresh, now);
}

function lockFare(reservation: Reservation, code: string, now: Date) {
  const amount = fareLockOffers(reservation, now).find(({ ssrCode }) => ssrCode === code)?.price ?? 0;
  return reservation.travellers.reduce(
    (held, { passengerKey }) => sellFee(held, { passengerKey, code, amount }, now),
    reservation,
  );
}

export function payment(amount: number, currencyCode: string, now: Date, code = 'JP'): BookingPayment {
  const date = now.toISOString();
  return {
    code,
    amounts: { amount, currencyCode, collected: amount, collectedCurrencyCode: currencyCode },
    sourcePointOfSale: { organizationCode: CARRIER },
    createdDate: date,
    modifiedDate: date,
    status: 3,
    authorizationStatus: 4,
    details: {},
  };
}

/** Makes everything sold so far part of the booking. */
export const commit = (reservation: Reservation, recordLocator: string, now: Date): Reservation => ({
  ...reservation,
  recordLocator,
  status: bookingInfoStatus.Confirmed,
  modifiedDate: saleDate(reservation, now),
});
