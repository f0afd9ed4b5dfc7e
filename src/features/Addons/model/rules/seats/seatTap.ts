import type { Place } from '#/types/addons';
import type { FeatureConfig } from '#/types/config';
import type { SeatUnit } from '#/types/seatMap';
import { PASSENGER_FARE_SERVICE_CHARGE_TPYE } from '#/utils/booking/charges';
import { findSegment } from '#/utils/booking/segments';
import { ADJACENT_SEAT, SEAT_MEAL_COMBO_SSR_KEY } from '#/utils/booking/ssrCodes';
import { fetchEmptySeatFare } from '../../actions';
import { switchAutoCheckIn } from '../../autoCheckIn';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { comboOf, paidComboRefusal } from '../bundles/comboToggles';
import { isOnTarlaMax, paidTarlaMaxRefusal } from '../bundles/tarlaMaxToggle';
import { committedSeatPrice } from '../committed';
import { isAfterSale } from '../flow';
import type { MealSettings } from '../meals/mealMenu';
import { passengersOnBoard } from '../passengersOnBoard';
import { playSteps } from '../playSteps';
import { chooseSeat, clearSeat, dropAdjacentSeats, heldSsrs } from '../tapSteps';
import { type Cabin, cabinFor, isOpen, lookOf, withOwnMaps } from './cabin';
import { emptySeatFareRequest, emptySeatPrice, halfRowAt, keepBookedSeatsEmpty, neighbourOf } from './emptySeats';
import { changeBundle, endBundle } from './seatBundle';
import { isTarlaMaxSeat, OPEN } from './seatLegend';
import { bookedSeatFee, isSeatCode, seatFeeOf } from './seatPrice';
import { findSeatRefusal } from './seatRefusal';

/** What the traveller is asked before the passenger loses it. */
export type SeatQuestion = 'leaveTarlaMax' | 'leaveCombo' | 'giveUpEmptySeats';

/**
 * With a seat taken: to the next passenger, or to the offer of the seats beside it. Without one: a question, or the
 * price of an empty seat, for which the tap waits.
 */
export type SeatTapStep = 'moveOn' | 'offerEmptySeats' | 'awaitSeatFare' | SeatQuestion;

export interface SeatTapResult {
  readonly actions: ReturnType<typeof playSteps>;
  readonly next?: SeatTapStep;
}

const NOTHING: SeatTapResult = { actions: [] };

interface Tap {
  readonly addons: LoadedAddons;
  readonly addonsFlow: AddonsFlow;
  readonly place: Place;
  readonly cabin: Cabin;
  readonly seat: SeatUnit;
  /** The passenger's seat until now. */
  readonly own?: string;
}

/** What the airline's settings say about seats and about the meals of bundles. */
export interface SeatSettings extends MealSettings {
  readonly featureConfig: Pick<FeatureConfig, 'disableEmptyAdjacentAPI'>;
}

function readTap(addons: LoadedAddons, addonsFlow: AddonsFlow, place: Place, designator: string): Tap | undefined {
  const cabin = cabinFor(addons, place);
  const seat = Object.values(cabin.map.rows ?? {})
    .flat()
    .find((candidate) => candidate.designator === designator);
  const own = addons.selectedSeats[place.journeyKey]?.[place.segmentKey]?.[place.passengerKey]?.unitDesignator;
  return seat?.availability === OPEN ? { addons, addonsFlow, place, cabin, seat, own } : undefined;
}

const segmentOf = ({ addons, place }: Tap) => findSegment(addons.currentBooking, place.journeyKey, place.segmentKey);

/** The seat with its price. Whoever comes back to a booked TarlaMax seat keeps the discount on it. */
function chooseTapped(tap: Tap) {
  const { addons, addonsFlow, place, cabin, seat } = tap;
  const { unitKey, designator, seatType, properties } = seat;
  const { serviceCharges = [], ...fee } = seatFeeOf(cabin.map, place.passengerKey, seat) ?? {};
  const segment = segmentOf(tap);
  const isBooked = segment?.passengerSegment[place.passengerKey]?.seats[0]?.unitKey === unitKey;
  const bookedFee =
    segment && isBooked && isAfterSale(addonsFlow) && isTarlaMaxSeat(seat)
      ? bookedSeatFee(addons.currentBooking, segment, place.passengerKey)
      : undefined;
  const discount = bookedFee?.serviceCharges.find(
    ({ code, type }) => isSeatCode(code) && type === PASSENGER_FARE_SERVICE_CHARGE_TPYE.Discount,
  );
  const charges = discount ? [...serviceCharges, discount] : serviceCharges;
  return chooseSeat(place, {
    unitKey,
    unitDesignator: designator,
    seatType,
    properties,
    ...fee,
    serviceCharges: charges,
  });
}

/** With a seat go the empty ones beside it and the bundle that it belongs to. */
const giveUpSeat = ({ addons, place }: Pick<Tap, 'addons' | 'place'>) =>
  playSteps(addons, [
    (state) => dropAdjacentSeats(state, place),
    ...endBundle(addons, place),
    () => [clearSeat(place)],
  ]);

/** A tap on the passenger's own seat. After the sale a paid one stays, and only what was added to it goes. */
function releaseSeat(tap: Tap): SeatTapResult {
  const { addons, addonsFlow, place } = tap;
  const paidBundle = paidTarlaMaxRefusal(addons, place) ?? paidComboRefusal(addons, place);
  if (!isAfterSale(addonsFlow) || committedSeatPrice(addons, place) === undefined) {
    return { actions: paidBundle ? [paidBundle] : giveUpSeat(tap) };
  }
  if (paidBundle || !comboOf(addons, place)) return NOTHING;
  return { actions: playSteps(addons, [...endBundle(addons, place), () => [chooseTapped(tap)]]) };
}

function findQuestion({ addons, place, cabin: { subFlow }, seat }: Tap, emptySeats: readonly string[]) {
  if (subFlow === 'tarlaPlus' && heldSsrs(addons, place, SEAT_MEAL_COMBO_SSR_KEY).length > 0) return 'leaveCombo';
  if (emptySeats.length > 0) return 'giveUpEmptySeats';
  const isAsked = subFlow === 'chooseSeats' || subFlow === 'tarlaPlus';
  return isAsked && isOnTarlaMax(addons, place) && !isTarlaMaxSeat(seat) ? 'leaveTarlaMax' : undefined;
}

function isNeighbourFree({ cabin, seat, own }: Tap) {
  const neighbour = neighbourOf(halfRowAt(cabin.map, seat.designator), seat.designator);
  return neighbour !== undefined && (neighbour.designator === own || isOpen(lookOf(cabin, neighbour)));
}

/** Before, the seat beside one may be meant for another one of them. */
const doOthersSit = ({ addons, addonsFlow, place }: Tap) =>
  passengersOnBoard(addons, addonsFlow).every(
    ({ segmentKey, passengerKey, seat }) =>
      segmentKey !== place.segmentKey || passengerKey === place.passengerKey || seat.unitDesignator,
  );

const sitDown = (tap: Tap) =>
  playSteps(tap.addons, [
    (state) => dropAdjacentSeats(state, tap.place),
    ...changeBundle(tap.addons, tap.place, tap.cabin, tap.seat),
    () => [chooseTapped(tap)],
    (state) => switchAutoCheckIn(state, tap.addonsFlow, false),
  ]);

function takeSeat(tap: Tap, { metaInfo, featureConfig }: SeatSettings, isFareKnown: boolean, now: Date): SeatTapResult {
  const { addons, place } = tap;
  const isOffered = isNeighbourFree(tap) && doOthersSit(tap);
  const request = isOffered && !isFareKnown ? emptySeatFareRequest(addons, place, featureConfig) : undefined;
  if (request) return { actions: [fetchEmptySeatFare(request)], next: 'awaitSeatFare' };
  return {
    actions: sitDown(tap),
    next: isOffered && emptySeatPrice(addons, place, metaInfo, now) > 0 ? 'offerEmptySeats' : 'moveOn',
  };
}

/** What a tap on a seat does for the passenger. After a question about TarlaMax or a wait for a price it is repeated. */
export function seatTap(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  place: Place,
  designator: string,
  settings: SeatSettings,
  settled: readonly SeatTapStep[] = [],
  now = new Date(),
): SeatTapResult {
  const tap = readTap(addons, addonsFlow, place, designator);
  if (!tap) return NOTHING;
  if (designator === tap.own) return releaseSeat(tap);

  const emptySeats = addons.emptyAdjacentSeats[place.journeyKey]?.[place.passengerKey]?.seats ?? [];
  if (emptySeats.includes(designator)) {
    const isBooked = heldSsrs(addons, place, ADJACENT_SEAT)[0]?.note?.includes(designator);
    return isBooked && isAfterSale(addonsFlow) ? NOTHING : { actions: dropAdjacentSeats(addons, place) };
  }

  const look = lookOf(tap.cabin, tap.seat);
  const refusal =
    look === 'selected' ? undefined : findSeatRefusal(addons, addonsFlow, tap.cabin, place, tap.seat, settings, now);
  if (refusal) return { actions: [refusal] };
  if (!isOpen(look)) return NOTHING;

  const question = findQuestion(tap, emptySeats);
  if (question && !settled.includes(question)) return { actions: [], next: question };
  return takeSeat(tap, settings, settled.includes('awaitSeatFare'), now);
}

/** "Yes" to giving up the empty seats or the combo. After the sale nobody is left without a seat. */
export function replaceSeat(addons: LoadedAddons, addonsFlow: AddonsFlow, place: Place, designator: string) {
  const tap = readTap(addons, addonsFlow, place, designator);
  if (!tap) return [];
  return isAfterSale(addonsFlow) ? sitDown(tap) : giveUpSeat(tap);
}

/** Back to the seat that the booking holds for the passenger, if any. */
function goBackToSeat(addons: LoadedAddons, addonsFlow: AddonsFlow, place: Place, subFlow: Cabin['subFlow']) {
  const { journeyKey, segmentKey, passengerKey } = place;
  const { unitDesignator = '' } = addons.storedSeats[journeyKey]?.[segmentKey]?.[passengerKey] ?? {};
  const tap = readTap({ ...withOwnMaps(addons, place), subFlow }, addonsFlow, place, unitDesignator);
  return tap
    ? playSteps(tap.addons, [() => sitDown(tap), (state) => keepBookedSeatsEmpty(state, place)])
    : giveUpSeat({ addons, place });
}

/** Somebody else was faster. */
export const loseSeat = (addons: LoadedAddons, addonsFlow: AddonsFlow, place: Place) =>
  goBackToSeat(
    addons,
    addonsFlow,
    place,
    comboOf({ ...addons, selectedSSRs: addons.storedSSRs }, place) ?? 'chooseSeats',
  );

/** The combo goes with its seat and its meal; a seat that was paid before it is the passenger's again. */
export const giveUpCombo = (addons: LoadedAddons, addonsFlow: AddonsFlow, place: Place) =>
  isAfterSale(addonsFlow) && committedSeatPrice(addons, place) !== undefined
    ? goBackToSeat(addons, addonsFlow, place, 'chooseSeats')
    : giveUpSeat({ addons, place });
