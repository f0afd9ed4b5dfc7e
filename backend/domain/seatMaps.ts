import type { SeatFeeGroup, SeatUnit, SegmentSeatMap } from '#/types/seatMap';
import { PASSENGER_FARE_SERVICE_CHARGE_TPYE } from '#/utils/booking/charges';
import { type SeatGroup, tarlaMaxShares } from '../data/cabins';
import { cabinOf, columnsOf, rowsOf, type Seat, seatsOf } from './cabin';
import { chance } from './chance';
import { priceOn } from './fares';
import { segmentKeyOf } from './flightRecords';
import { fromRupees } from './money';
import { SEAT_FEE } from './passengerFees';
import type { BookedJourney, Reservation } from './reservation';
import { unitKeyOf } from './selling';
import type { Flight } from './timetable';

/** The app knows these states of a seat by number. */
const RESERVED = 1;
const OPEN = 5;
const CHECKED_IN = 7;
const HELD_HERE = 11;

const SHARE_TAKEN = 0.33;
const SHARE_CHECKED_IN = 0.1;

function availabilityOf({ seats, seatsGivenBack }: Reservation, unitKey: string) {
  if (seats.some((seat) => seat.unitKey === unitKey)) return HELD_HERE;
  const luck = chance(`seat ${unitKey}`);
  if (luck > SHARE_TAKEN || seatsGivenBack?.includes(unitKey)) return OPEN;
  return luck < SHARE_CHECKED_IN ? CHECKED_IN : RESERVED;
}

function priceOf(journey: BookedJourney, { price, brand }: SeatGroup, currencyCode: string) {
  const tarlaMaxShare = tarlaMaxShares[journey.fare.productClass];
  const share = tarlaMaxShare === undefined ? 1 : brand ? tarlaMaxShare : 0;
  return fromRupees(priceOn(journey, price) * share, currencyCode);
}

function unitOf(reservation: Reservation, segmentKey: string, seat: Seat | undefined): SeatUnit {
  if (!seat) return { group: 0 };
  const { designator, group, features } = seat;
  const unitKey = unitKeyOf(segmentKey, designator);
  return {
    unitKey,
    designator,
    type: 'Seat',
    group: group.number,
    availability: availabilityOf(reservation, unitKey),
    seatType: group.brand ? [group.brand] : [],
    properties: features.map((code) => ({ code, value: 'true' })),
  };
}

function feeOf(journey: BookedJourney, group: SeatGroup, currencyCode: string): SeatFeeGroup {
  const amount = priceOf(journey, group, currencyCode);
  const charge = { amount, code: SEAT_FEE, type: PASSENGER_FARE_SERVICE_CHARGE_TPYE.ServiceCharge, currencyCode };
  return { fees: [{ code: SEAT_FEE, serviceCharges: [{ ...charge, detail: '' }] }] };
}

function seatMapOf(reservation: Reservation, journey: BookedJourney, flight: Flight): SegmentSeatMap {
  const { travellers, currencyCode } = reservation;
  const cabin = cabinOf(journey, flight);
  const rows = rowsOf(cabin).map((row) => ({ row, seats: seatsOf(cabin, row) }));
  const units = rows.map(({ row, seats }) => ({
    row,
    units: seats.map((seat) => unitOf(reservation, segmentKeyOf(flight), seat)),
  }));
  const groups = new Set(rows.flatMap(({ seats }) => seats.flatMap((seat) => seat?.group ?? [])));
  const prices = Object.fromEntries([...groups].map((group) => [group.number, feeOf(journey, group, currencyCode)]));
  return {
    columns: columnsOf(cabin),
    rows: Object.fromEntries(units.map((entry) => [entry.row, entry.units])),
    fees: Object.fromEntries(travellers.map(({ passengerKey }) => [passengerKey, { groups: prices }])),
    seatMap: { decks: { 1: { compartments: { Y: { units: units.flatMap((entry) => entry.units) } } } } },
  };
}

/** One for each flight of a journey, or of all of them. */
export const seatMapsFor = (reservation: Reservation, journeyKey?: string): readonly SegmentSeatMap[] =>
  reservation.journeys
    .filter((journey) => !journeyKey || journey.journeyKey === journeyKey)
    .flatMap((journey) => journey.flights.map((flight) => seatMapOf(reservation, journey, flight)));

/** A seat with its price, taken or not. */
export function findSeat(reservation: Reservation, unitKey: string) {
  for (const journey of reservation.journeys) {
    for (const flight of journey.flights) {
      const segmentKey = segmentKeyOf(flight);
      const cabin = cabinOf(journey, flight);
      const seat = rowsOf(cabin)
        .flatMap((row) => seatsOf(cabin, row))
        .find((candidate) => candidate && unitKeyOf(segmentKey, candidate.designator) === unitKey);
      if (!seat) continue;
      const features = seat.features.filter((feature) => feature === 'LEGROOM' || feature === 'EXITROW');
      return {
        segmentKey,
        unitDesignator: seat.designator,
        seatInformation: { propertyList: Object.fromEntries(features.map((feature) => [feature, 'TRUE'])) },
        amount: priceOf(journey, seat.group, reservation.currencyCode),
      };
    }
  }
  return undefined;
}

/** A seat that nobody has, not even on the reservation itself. */
export const isFree = (reservation: Reservation, unitKey: string) => availabilityOf(reservation, unitKey) === OPEN;
