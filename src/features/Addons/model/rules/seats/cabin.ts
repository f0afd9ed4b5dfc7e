import type { Place, SelectedSeat } from '#/types/addons';
import type { SeatUnit, SegmentSeatMap } from '#/types/seatMap';
import { getSpecialCategorySsrFromBooking } from '#/utils/booking/classification';
import { getAircraftType } from '#/utils/booking/flight';
import { findJourney, segmentsOf } from '#/utils/booking/segments';
import { EMPTY } from '#/utils/empty';
import { mapValues } from '#/utils/mapValues';
import type { LoadedAddons, SubFlow } from '../../types';
import { paidSeat } from '../bundles/tarlaMaxSold';
import { hasWheelChair, isUnescorted } from '../wheelchair';
import { type AnySeat, AT_EXIT, designatorOf, INFANTS_IN_A_ROW, isEmergencySeat, rowOf } from './exitRow';
import { CHECKED_IN, getSeatMapLegend, isTarlaMaxSeat, OPEN } from './seatLegend';

/** Passenger types and special fares of those who are too young or too old to open an emergency exit. */
const UNFIT_FOR_EXITS: readonly (string | undefined)[] = ['CHD', 'SNCT', 'SSCT'];

/** The cabin of a flight as one of its passengers meets it. Seats go by their row and letter. */
export interface Cabin {
  readonly map: SegmentSeatMap;
  /** What the traveller came for. */
  readonly subFlow: Exclude<SubFlow, 'hotMeals'>;
  readonly isTarlaMaxFare: boolean;
  readonly isBarredFromExits: boolean;
  /** The one that the passenger has booked before. */
  readonly keptSeat?: string;
  /** The seats open to somebody who can't walk and has no escort. */
  readonly unescortedSeats?: ReadonlySet<string>;
  /** Taken by the booking's passengers, or kept empty beside them. */
  readonly takenSeats: ReadonlySet<string>;
  /** Where another infant sits, for somebody with an infant. */
  readonly closedRows: ReadonlySet<string>;
}

export const SEAT_LOOKS = ['selected', 'tarlaMax', 'open', 'checkedIn', 'unavailable'] as const;
export type SeatLook = (typeof SEAT_LOOKS)[number];

const designators = (seats: readonly SeatUnit[]) => seats.flatMap(({ designator }) => designator ?? []);

/** The rows behind the first one with extra legroom, the last row, and the seats meant for it in between. */
function findUnescortedSeats(rows: readonly (readonly SeatUnit[])[], isSmallAircraft: boolean) {
  const isMaxRow = (row: readonly SeatUnit[]) => row.some(isTarlaMaxSeat);
  const maxRows = isSmallAircraft ? [] : rows.filter(isMaxRow).slice(1);
  const preferred = rows.filter((row) => !isMaxRow(row)).flat();
  return new Set([
    ...designators([...maxRows.flat(), ...(rows.at(-1) ?? [])]),
    ...designators(preferred.filter((seat) => getSeatMapLegend(seat).isPrefferSeat)),
  ]);
}

/** An infant or a wheelchair is in danger there, and in the way. */
const isInDangerAtExits = (addons: LoadedAddons, place: Place) =>
  hasWheelChair(addons, place) || carriesInfant(addons, place);

/** Nobody chooses a seat at an emergency exit who could not help there. */
export function isBarredFromExits(addons: LoadedAddons, place: Place) {
  const { currentBooking } = addons;
  const passenger = currentBooking.passengers[place.passengerKey];
  const codes = [passenger?.passengerTypeCode, getSpecialCategorySsrFromBooking(currentBooking)];
  return isInDangerAtExits(addons, place) || codes.some((code) => UNFIT_FOR_EXITS.includes(code));
}

export const carriesInfant = ({ currentBooking }: LoadedAddons, { passengerKey }: Pick<Place, 'passengerKey'>) =>
  Boolean(currentBooking.passengers[passengerKey]?.infant?.fees.length);

/** What was booked before stays, also where it can't be chosen any more, unless the passenger is in danger there. */
function findKeptSeat(addons: LoadedAddons, place: Place) {
  const booked = paidSeat(addons, place);
  const mustLeave = booked && isEmergencySeat(booked) && isInDangerAtExits(addons, place);
  return mustLeave ? undefined : booked?.unitDesignator;
}

/** Rows in which another passenger with an infant sits. */
function findClosedRows(addons: LoadedAddons, place: Place) {
  if (!carriesInfant(addons, place)) return [];
  return Object.entries(addons.selectedSeats[place.journeyKey]?.[place.segmentKey] ?? {})
    .filter(
      ([passengerKey, seat]) =>
        passengerKey !== place.passengerKey && carriesInfant(addons, { passengerKey }) && seat.unitKey,
    )
    .map(([, { unitDesignator }]) => rowOf(unitDesignator));
}

/** Whichever journey the screen shows: the maps of all came with the add-ons. */
export function withOwnMaps(addons: LoadedAddons, { journeyKey }: Place): LoadedAddons {
  const { currentBooking, seatMapAll } = addons;
  const own = segmentsOf(currentBooking, journeyKey);
  const maps = segmentsOf(currentBooking).map((segment, index) =>
    own.includes(segment) ? (seatMapAll[index] ?? []) : [],
  );
  return { ...addons, seatMap: maps.flat() };
}

/** What the booking holds is taken for all others, and can be chosen again here. All other rows stay as they are. */
function withOwnSeatsOpen(map: SegmentSeatMap, booked: readonly SelectedSeat[]): SegmentSeatMap {
  const own = booked.flatMap(({ unitKey }) => unitKey ?? []);
  if (!map.rows || own.length === 0) return map;
  const isOwn = ({ unitKey }: SeatUnit) => unitKey !== undefined && own.includes(unitKey);
  const open = (seat: SeatUnit) => (isOwn(seat) ? { ...seat, availability: OPEN } : seat);
  return { ...map, rows: mapValues(map.rows, (row) => (row.some(isOwn) ? row.map(open) : row)) };
}

export function cabinFor(addons: LoadedAddons, place: Place): Cabin {
  const { journeyKey, segmentKey } = place;
  const { subFlow, currentBooking } = addons;
  const { segments = [] } = findJourney(currentBooking, journeyKey) ?? {};
  const index = segments.findIndex((segment) => segment.segmentKey === segmentKey);
  const map = withOwnSeatsOpen(
    addons.seatMap[index] ?? EMPTY,
    Object.values(addons.storedSeats[journeyKey]?.[segmentKey] ?? {}),
  );
  const { equipmentType = '', equipmentTypeSuffix } = segments[index]?.legs[0]?.legInfo ?? {};

  const seats = Object.values(addons.selectedSeats[journeyKey]?.[segmentKey] ?? {});
  const emptySeats = Object.values(addons.emptyAdjacentSeats[journeyKey] ?? {});

  return {
    map,
    subFlow: subFlow === null || subFlow === 'hotMeals' ? 'chooseSeats' : subFlow,
    isTarlaMaxFare: addons.tarlaMaxFareJourneys.includes(journeyKey),
    isBarredFromExits: isBarredFromExits(addons, place),
    keptSeat: findKeptSeat(addons, place),
    unescortedSeats:
      map.rows && isUnescorted(addons, place)
        ? findUnescortedSeats(Object.values(map.rows), getAircraftType(equipmentType, equipmentTypeSuffix) === 'Q-400')
        : undefined,
    takenSeats: new Set([
      ...seats.flatMap(({ unitDesignator }) => unitDesignator ?? []),
      ...emptySeats.flatMap((entry) => entry.seats),
    ]),
    closedRows: new Set(findClosedRows(addons, place)),
  };
}

function findHazard({ isBarredFromExits, unescortedSeats }: Cabin, seat: AnySeat) {
  if (isBarredFromExits && isEmergencySeat(seat)) return AT_EXIT;
  return unescortedSeats && !unescortedSeats.has(designatorOf(seat))
    ? 'This seat is not for wheelchair users without an escort. Please change your seat'
    : undefined;
}

/** Why the passenger can't keep the seat. */
export function findSeatFault(cabin: Cabin, seat: AnySeat) {
  const designator = designatorOf(seat);
  if (designator === cabin.keptSeat) return undefined;
  return findHazard(cabin, seat) ?? (cabin.closedRows.has(rowOf(designator)) ? INFANTS_IN_A_ROW : undefined);
}

/** Whether the passenger may not sit there, whatever they came for. */
const isBarred = (cabin: Cabin, seat: SeatUnit) =>
  (cabin.isTarlaMaxFare && !isTarlaMaxSeat(seat)) || findHazard(cabin, seat) !== undefined;

const SUB_FLOWS_WITH_COMBO = ['seatMealCombo', 'tarlaPlus'];

/** Whether the seat belongs to another product than the one that the traveller came for. */
const isBesideThePoint = ({ subFlow }: Cabin, seat: SeatUnit) =>
  isTarlaMaxSeat(seat) ? SUB_FLOWS_WITH_COMBO.includes(subFlow) : subFlow === 'tarlaMax';

/** How a seat is drawn. Those that are open can be taken. */
export function lookOf(cabin: Cabin, seat: SeatUnit): SeatLook {
  const { designator = '', availability } = seat;
  const isKept = designator === cabin.keptSeat;
  if (!isKept && isBarred(cabin, seat)) return 'unavailable';
  if (cabin.takenSeats.has(designator)) return 'selected';
  if (isBesideThePoint(cabin, seat) || (!isKept && cabin.closedRows.has(rowOf(designator)))) return 'unavailable';
  if (availability === OPEN) return isTarlaMaxSeat(seat) ? 'tarlaMax' : 'open';
  return availability === CHECKED_IN ? 'checkedIn' : 'unavailable';
}

export const isOpen = (look: SeatLook) => look === 'open' || look === 'tarlaMax';
