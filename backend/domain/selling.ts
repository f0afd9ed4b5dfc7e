import type { BookingPayment, Fare, PassengerTypeCode, PersonInfo } from '#/types/booking';
import { bookingInfoStatus } from '#/utils/booking/codeLists';
import { PROMO_CODE_SPECIAL_CATS, SPECIAL_CAT_SSR_CODE_MAP, UNACCOMPANIED_MINOR } from '#/utils/booking/specialFares';
import { unaccompaniedMinorFee } from '../data/fares';
import { fareLockOffers } from './fareLock';
import { priceOn } from './fares';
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

const unknownPerson: PersonInfo = { dateOfBirth: null, gender: null, nationality: null };
const newInfant: LapInfant = { ...unknownPerson, name: null, travelDocuments: null };

const newTraveller = (passengerTypeCode: PassengerTypeCode, index: number): Traveller => ({
  passengerKey: `passenger${index + 1}`,
  passengerTypeCode,
  name: null,
  info: unknownPerson,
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
export const saleDate = ({ modifiedDate }: Reservation, now: Date) =>
  new Date(Math.max(now.getTime(), Date.parse(modifiedDate) + 1)).toISOString();

type New<T extends Sale> = Omit<T, 'createdDate' | 'ssrKey' | 'unitKey'>;

/** Names a seat, on the seat map and in bookings alike. */
export const unitKeyOf = (segmentKey: string, unitDesignator: string) => `${segmentKey}_${unitDesignator}`;

/** Names an SSR of one passenger on one leg or segment, in offers and in bookings alike. */
export const ssrKeyOf = (passengerKey: string, placeKey: string, ssrCode: string) =>
  ['ssr', passengerKey, placeKey, ssrCode].join('_');

/** Each takes the place of the seat that the passenger had on the flight. */
export function sellSeats(reservation: Reservation, seats: readonly New<SoldSeat>[], now: Date): Reservation {
  const createdDate = saleDate(reservation, now);
  const isReplaced = ({ passengerKey, segmentKey }: SoldSeat) =>
    seats.some((seat) => seat.passengerKey === passengerKey && seat.segmentKey === segmentKey);
  const sold = seats.map((seat) => ({
    ...seat,
    unitKey: unitKeyOf(seat.segmentKey, seat.unitDesignator),
    createdDate,
  }));
  return { ...reservation, seats: [...reservation.seats.filter((seat) => !isReplaced(seat)), ...sold] };
}

export function sellSsrs(reservation: Reservation, ssrs: readonly New<SoldSsr>[], now: Date): Reservation {
  const createdDate = saleDate(reservation, now);
  const sold = ssrs.map((ssr) => ({
    ...ssr,
    ssrKey: ssrKeyOf(ssr.passengerKey, ssr.legKey ?? ssr.segmentKeys[0] ?? '', ssr.ssrCode),
    createdDate,
  }));
  return { ...reservation, ssrs: [...reservation.ssrs, ...sold] };
}

export function chargeFees(reservation: Reservation, fees: readonly New<SoldFee>[], now: Date): Reservation {
  const createdDate = saleDate(reservation, now);
  return { ...reservation, fees: [...reservation.fees, ...fees.map((fee) => ({ ...fee, createdDate }))] };
}

/** Marks each traveller of a special fare on the journeys; only unaccompanied minors pay for it. */
export function markCategory(reservation: Reservation, journeys: Reservation['journeys'], now: Date) {
  const { category = '', travellers, currencyCode } = reservation;
  const ssrCode = SPECIAL_CAT_SSR_CODE_MAP[category];
  if (!ssrCode) return reservation;
  const marks = journeys.flatMap((journey) => {
    const segmentKeys = journey.flights.map(segmentKeyOf);
    const fee = category === UNACCOMPANIED_MINOR ? priceOn(journey, unaccompaniedMinorFee) : 0;
    const amount = fromRupees(fee * segmentKeys.length, currencyCode);
    return travellers.map(({ passengerKey }) => ({ passengerKey, ssrCode, segmentKeys, amount }));
  });
  return sellSsrs(reservation, marks, now);
}

function lockFare(reservation: Reservation, code: string, now: Date) {
  const amount = fareLockOffers(reservation, now).find(({ ssrCode }) => ssrCode === code)?.price ?? 0;
  const fees = reservation.travellers.map(({ passengerKey }) => ({ passengerKey, code, amount }));
  return chargeFees(reservation, fees, now);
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
  return markCategory(fareLockCode ? lockFare(fresh, fareLockCode, now) : fresh, fresh.journeys, now);
}

const APPROVED = 3;

export function payment(amount: number, currencyCode: string, now: Date, code = 'JP'): BookingPayment {
  const date = now.toISOString();
  return {
    code,
    amounts: { amount, currencyCode, collected: amount, collectedCurrencyCode: currencyCode },
    sourcePointOfSale: { organizationCode: CARRIER },
    createdDate: date,
    modifiedDate: date,
    status: APPROVED,
    authorizationStatus: 4,
    details: {},
  };
}

/** Makes everything sold so far part of the booking. */
export const commit = (
  reservation: Reservation,
  recordLocator: string,
  now: Date,
  status: number = bookingInfoStatus.Confirmed,
): Reservation => ({
  ...reservation,
  recordLocator,
  status,
  modifiedDate: saleDate(reservation, now),
  journeys: reservation.journeys.map((journey) => ({ ...journey, isConfirming: false })),
  payments: reservation.payments.map((paid) => ({ ...paid, status: APPROVED })),
});
