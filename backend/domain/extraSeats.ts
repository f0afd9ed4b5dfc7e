/*
 * Sells the empty seats beside a passenger in steps: quote a price, hold the seats, then charge
 * for them. No quote is stored; its number is derived from the journey key, so later steps find
 * the journey by quoting each one again. Holds live in the reservation's seatHolds, and a charge
 * carries its hold along as a note, by which the fee can be matched to a route later. Each change
 * returns a new reservation and leaves the given one as it was.
 */
import type { AdjacentSeatHold, EmptySeatFare, EmptySeatFareRequest, SeatHoldOrder } from '#/types/addonRequests';
import { ADJACENT_SEAT_FEE_CODE } from '#/utils/booking/feeCodes';
import { PNR_IS_ON_HOLD_SUCCESS } from '#/utils/booking/ssrCodes';
import { Refusal } from '../refusal';
import { chance } from './chance';
import { isFarePrice, totalOf } from './fares';
import { segmentKeyOf } from './flightRecords';
import { marketOf } from './journeys';
import type { BookedJourney, Reservation, SeatHold } from './reservation';
import { isFree } from './seatMaps';
import { chargeFees, unitKeyOf } from './selling';

/** Of the passenger's own fare. */
const PRICE_OF_EMPTY_SEAT = 0.6;

/**
 * The Status of an answer whose seats could not be held.
 */
const REFUSED = 0;

/**
 * The same text has to give the same number each time, or a quote could not be found again. The
 * 0.1 keeps the first digit from being zero: with 8 digits and a chance of 0.5 it gives 55000000.
 */
const numberFor = (text: string, digits: number) => String(Math.floor(10 ** digits * (0.1 + 0.9 * chance(text))));

/** The quote's number names the journey later on. */
function quoteSeat({ journeyKey, fare }: BookedJourney): EmptySeatFare {
  // Taxes and fees stay out, and a promotion is deducted: a fare price of 4000 with 400 off counts
  // as 3600, which makes 2160 for a seat. Only the first passenger type's fare is looked at.
  const price = totalOf(fare.passengerFares[0]?.serviceCharges.filter(isFarePrice) ?? []);
  return { TXNID: numberFor(`quote ${journeyKey}`, 8), TotalDiscountedFare: Math.round(PRICE_OF_EMPTY_SEAT * price) };
}

/** What it costs to keep a seat beside a passenger empty. */
export function quoteSeatOn({ journeys }: Reservation, request: EmptySeatFareRequest) {
  const market = request.DepatureStation + request.ArrivalStation;
  const journey = journeys.find(
    (candidate) =>
      marketOf(candidate) === market && candidate.flights.every(({ number }) => number === request.Flightnumber),
  );
  if (!journey) throw new Refusal(404, 'No such flight');
  return quoteSeat(journey);
}

/**
 * A null number matches no journey, as each quote has a text for its number.
 */
const findQuoted = ({ journeys }: Reservation, TXNID: string | null) =>
  journeys.find((journey) => quoteSeat(journey).TXNID === TXNID);

/**
 * Order counts: the same two seats named the other way round are a different hold.
 */
const areSame = (one: readonly string[], other: readonly string[]) => one.join() === other.join();

function canHold(reservation: Reservation, { flights }: BookedJourney, { TXNID, SeatNo }: SeatHoldOrder) {
  const isHeld = (seat: string) =>
    reservation.seatHolds?.some((hold) => hold.TXNID === TXNID && hold.seats.includes(seat)) ?? false;
  // A seat has to be free on each flight of the journey, so it is turned into one unit key per
  // segment.
  const unitKeysOf = (seat: string) => flights.map((flight) => unitKeyOf(segmentKeyOf(flight), seat));
  return SeatNo.every((seat) => !isHeld(seat) && unitKeysOf(seat).every((unitKey) => isFree(reservation, unitKey)));
}

/**
 * Gives the present hold, a new one, or undefined if the quote is unknown or a seat is taken.
 */
function holdOne(reservation: Reservation, order: SeatHoldOrder): SeatHold | undefined {
  const { TXNID, SeatNo: seats } = order;
  const present = reservation.seatHolds?.find((hold) => hold.TXNID === TXNID && areSame(hold.seats, seats));
  const journey = findQuoted(reservation, TXNID);
  // A repeated order must be recognised before its seats are tested, because its own hold would
  // make them count as taken. Without a present hold this returns undefined, which becomes a
  // refusal.
  if (present || !journey || !canHold(reservation, journey, order)) return present;
  return { PseudoPNR: `X${numberFor(`hold ${TXNID} ${seats}`, 5)}`, TXNID, seats, market: marketOf(journey) };
}

/**
 * A refused order is still answered with its names and number, so that the caller can tell which
 * one failed.
 */
function answerTo(order: SeatHoldOrder, hold: SeatHold | undefined): AdjacentSeatHold {
  const { TXNID, PaxFirstName: PaxFname, PaxLastName: PaxLname } = order;
  const { PseudoPNR = '', market: Journey = '' } = hold ?? {};
  return { Status: hold ? PNR_IS_ON_HOLD_SUCCESS : REFUSED, PseudoPNR, TXNID, PaxFname, PaxLname, Journey };
}

/** Blocks seats for several passengers, each with an answer of its own. Whoever asks twice gets the same hold again. */
export function holdSeats(reservation: Reservation, orders: readonly SeatHoldOrder[]) {
  const holds = orders.map((order) => holdOne(reservation, order));
  // A hold that was asked for again is the same object as the stored one, so the set keeps it just
  // once.
  const all = new Set([...(reservation.seatHolds ?? []), ...holds.filter((hold) => !!hold)]);
  return {
    changed: { ...reservation, seatHolds: [...all] },
    answers: orders.map((order, index) => answerTo(order, holds[index])),
  };
}

type HoldKeys = Pick<SeatHold, 'PseudoPNR' | 'TXNID'>;

/**
 * Both fields have to match; holds that are named but not present are ignored.
 */
export const cancelHolds = (reservation: Reservation, holds: readonly HoldKeys[]): Reservation => ({
  ...reservation,
  seatHolds: reservation.seatHolds?.filter(
    (hold) => !holds.some(({ PseudoPNR, TXNID }) => hold.PseudoPNR === PseudoPNR && hold.TXNID === TXNID),
  ),
});

/**
 * The market has to stay last, because dropExtraSeats recognises the route by the end of the note.
 */
const noteOf = ({ PseudoPNR, TXNID, seats, market }: SeatHold) =>
  [PseudoPNR, TXNID, seats.join(', '), market].join('$');

/** The app names a hold by the first two fields of its note. */
export const completeNote = ({ seatHolds = [] }: Reservation, note?: string) => {
  const hold = seatHolds.find(({ PseudoPNR, TXNID }) => note === `${PseudoPNR}$${TXNID}`);
  // A note that names no hold is passed through unchanged, so other notes may be given, too.
  return hold ? noteOf(hold) : note;
};

/**
 * The seats have to be listed in the same order as when they were held.
 */
interface ExtraSeats {
  readonly passengerKey: string;
  readonly TXNID: string | null;
  readonly seats: readonly string[];
}

/** Charges for seats that are held. */
export function chargeExtraSeats(reservation: Reservation, orders: readonly ExtraSeats[], now: Date) {
  // All orders are checked before anything is charged, so one without a hold stops the whole call.
  const fees = orders.map(({ passengerKey, TXNID, seats }) => {
    const journey = findQuoted(reservation, TXNID);
    const hold = reservation.seatHolds?.find((held) => held.TXNID === TXNID && areSame(held.seats, seats));
    if (!journey || !hold) throw new Refusal(400, 'nsk-server:SeatsNotHeld');
    // The price is quoted again and not taken from the caller: two seats at 2160 cost 4320.
    const amount = quoteSeat(journey).TotalDiscountedFare * seats.length;
    return { passengerKey, code: ADJACENT_SEAT_FEE_CODE, amount, note: noteOf(hold) };
  });
  return chargeFees(reservation, fees, now);
}

/** Takes back what a passenger still has to pay for empty seats on a route. What was paid is lost. */
export const dropExtraSeats = (reservation: Reservation, passengerKey: string, route: string): Reservation => ({
  ...reservation,
  fees: reservation.fees.filter(
    ({ code, note, createdDate, ...fee }) =>
      code !== ADJACENT_SEAT_FEE_CODE ||
      fee.passengerKey !== passengerKey ||
      !note?.endsWith(`$${route}`) ||
      createdDate <= reservation.modifiedDate,
  ),
});
