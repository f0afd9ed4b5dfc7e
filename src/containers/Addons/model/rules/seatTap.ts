import type { Place, SelectedSeat } from '#/types/addons';
import type { MetaInfo } from '#/types/config';
import type { SeatUnit, SegmentSeatMap } from '#/types/seatMap';
import { PASSENGER_FARE_SERVICE_CHARGE_TPYE } from '#/utils/booking/charges';
import { findSegment } from '#/utils/booking/segments';
import { ADJACENT_SEAT, SEAT_MEAL_COMBO_SSR_KEY } from '#/utils/booking/ssrCodes';
import type { AddonsFlow, LoadedAddons } from '../types';
import { chooseSeat, clearSeat, dropAdjacentSeats, heldSsrs } from './bundleSteps';
import { type Cabin, cabinFor, isOpen, lookOf } from './cabin';
import { emptySeatPrice, halfRowOf, neighbourOf } from './emptySeats';
import { isAfterSale } from './flow';
import { playSteps } from './playSteps';
import { changeBundle, endBundles } from './seatBundle';
import { isTarlaMaxSeat, OPEN } from './seatLegend';
import { bookedSeatFee, isSeatCode, paidSeatPrice, seatFeeOf } from './seatPrice';
import { findSeatRefusal } from './seatRefusal';
import { isOnTarlaMax } from './tarlaMaxToggle';

/** What the traveller is asked before the passenger loses it. */
export type SeatQuestion = 'leaveTarlaMax' | 'leaveCombo' | 'giveUpEmptySeats';

export interface SeatTapResult {
  readonly actions: ReturnType<typeof playSteps>;
  /** With a seat taken: go on to the next passenger, or offer the seats beside it first. */
  readonly next?: 'moveOn' | 'offerEmptySeats' | SeatQuestion;
}

const NOTHING: SeatTapResult = { actions: [] };

export const findRow = ({ rows = {} }: SegmentSeatMap, designator: string) =>
  Object.values(rows).find((row) => row.some((seat) => seat.designator === designator)) ?? [];

const isTarlaMaxAsked = ({ subFlow }: Cabin) => subFlow === 'chooseSeats' || subFlow === 'tarlaPlus';

/** The seat with its price. Whoever comes back to a booked TarlaMax seat keeps the discount on it. */
function seatInfoOf(
  addons: LoadedAddons,
  flow: AddonsFlow,
  place: Place,
  { map }: Cabin,
  seat: SeatUnit,
): SelectedSeat {
  const { journeyKey, segmentKey, passengerKey } = place;
  const { serviceCharges = [], ...fee } = seatFeeOf(map, passengerKey, seat) ?? {};
  const segment = findSegment(addons.currentBooking, journeyKey, segmentKey);
  const isBooked = segment?.passengerSegment[passengerKey]?.seats[0]?.unitKey === seat.unitKey;
  const keepsDiscount = segment && isBooked && isAfterSale(flow) && isTarlaMaxSeat(seat);
  const discounts = keepsDiscount
    ? (bookedSeatFee(addons.currentBooking, segment, passengerKey)?.serviceCharges ?? []).filter(
        ({ code, type }) => isSeatCode(code) && type === PASSENGER_FARE_SERVICE_CHARGE_TPYE.Discount,
      )
    : [];
  const { unitKey, designator, seatType, properties } = seat;
  return {
    unitKey,
    unitDesignator: designator,
    seatType,
    properties,
    ...fee,
    serviceCharges: [...serviceCharges, ...discounts.slice(0, 1)],
  };
}

/** After the sale a paid seat can be changed, but not given back. */
function isKept({ currentBooking }: LoadedAddons, flow: AddonsFlow, { journeyKey, segmentKey, passengerKey }: Place) {
  const segment = findSegment(currentBooking, journeyKey, segmentKey);
  const booked = segment?.passengerSegment[passengerKey]?.seats[0];
  return (
    isAfterSale(flow) &&
    !booked?.isaddedInState &&
    segment !== undefined &&
    paidSeatPrice(currentBooking, segment, passengerKey) !== undefined
  );
}

/** With a seat go the empty ones beside it and the bundles that it belongs to. */
const giveUpSeat = (addons: LoadedAddons, flow: AddonsFlow, place: Place) =>
  playSteps(addons, [
    (state) => dropAdjacentSeats(state, place, isAfterSale(flow)),
    ...endBundles(addons, place),
    () => [clearSeat(place)],
  ]);

/** What a tap on a seat does for the passenger. `isConfirmed` repeats one that TarlaMax was asked about. */
export function seatTap(
  addons: LoadedAddons,
  flow: AddonsFlow,
  place: Place,
  designator: string,
  metaInfo: Pick<MetaInfo, 'emptyAdjacentSeat'>,
  isConfirmed = false,
): SeatTapResult {
  const { journeyKey, segmentKey, passengerKey } = place;
  const cabin = cabinFor(addons, place);
  const row = findRow(cabin.map, designator);
  const seat = row.find((unit) => unit.designator === designator);
  if (seat?.availability !== OPEN) return NOTHING;

  const own = addons.selectedSeats[journeyKey]?.[segmentKey]?.[passengerKey]?.unitDesignator;
  if (designator === own) {
    if (isKept(addons, flow, place)) return NOTHING;
    return { actions: giveUpSeat(addons, flow, place) };
  }

  const emptySeats = addons.emptyAdjacentSeats[journeyKey]?.[passengerKey]?.seats ?? [];
  if (emptySeats.includes(designator)) {
    const isBooked = heldSsrs(addons, place, ADJACENT_SEAT)[0]?.note?.includes(designator);
    return isBooked && isAfterSale(flow) ? NOTHING : { actions: dropAdjacentSeats(addons, place) };
  }

  const look = lookOf(cabin, seat);
  if (look === 'selected') return NOTHING;
  const refusal = findSeatRefusal(addons, flow, cabin, place, seat);
  if (refusal) return { actions: [refusal] };
  if (!isOpen(look)) return NOTHING;

  if (cabin.subFlow === 'tarlaPlus' && heldSsrs(addons, place, SEAT_MEAL_COMBO_SSR_KEY).length > 0) {
    return { actions: [], next: 'leaveCombo' };
  }
  if (emptySeats.length > 0) return { actions: [], next: 'giveUpEmptySeats' };
  if (!isConfirmed && isTarlaMaxAsked(cabin) && isOnTarlaMax(addons, place) && !isTarlaMaxSeat(seat)) {
    return { actions: [], next: 'leaveTarlaMax' };
  }

  const neighbour = neighbourOf(halfRowOf(row, seat), designator);
  const isOffered =
    neighbour &&
    (isOpen(lookOf(cabin, neighbour)) || neighbour.designator === own) &&
    emptySeatPrice(addons, place, metaInfo) > 0;
  return {
    actions: playSteps(addons, [
      (state) => dropAdjacentSeats(state, place),
      ...changeBundle(addons, flow, place, cabin, seat),
      () => [chooseSeat(place, seatInfoOf(addons, flow, place, cabin, seat))],
    ]),
    next: isOffered ? 'offerEmptySeats' : 'moveOn',
  };
}

/** "Yes" to giving up the empty seats or the combo. After the sale nobody is left without a seat. */
export function replaceSeat(addons: LoadedAddons, flow: AddonsFlow, place: Place, designator: string) {
  const cabin = cabinFor(addons, place);
  const seat = findRow(cabin.map, designator).find((unit) => unit.designator === designator);
  const given = giveUpSeat(addons, flow, place);
  return seat && isAfterSale(flow)
    ? [...given, chooseSeat(place, seatInfoOf(addons, flow, place, cabin, seat))]
    : given;
}
