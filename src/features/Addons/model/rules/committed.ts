import type { AddonType, Committed, Place, ReplacedAddon } from '#/types/addons';
import type { Booking } from '#/types/booking';
import { findSegment } from '#/utils/booking/segments';
import { isPaidByCombo } from '#/utils/booking/selectionPrices';
import { getAddonsFromBookings, legServed } from '#/utils/booking/soldAddons';
import {
  ADDITIONAL_BAG_SSR_KEY,
  BAGGAGE_SSR_KEY,
  CARRYONBOARD_SSR_KEY,
  CHECKIN_BAGGAGE_SSR_KEY,
  MEAL_SSR_KEY,
  SEAT_MEAL_COMBO_SSR_KEY,
  TARLA_PLUS_SSR_KEY,
} from '#/utils/booking/ssrCodes';
import { addSSR, addSSRHotMeals, type toggleTarlaMaxForAllPassengers } from '../actions';
import { passengerPlaces } from '../sync/places';
import type { LoadedAddons } from '../types';
import { isFree, mealsOfFare, mealsOnLegs } from './meals/heldMeals';
import { isMember } from './passengersOnBoard';
import { paidSeatPrice } from './seats/seatPrice';
import { heldSsrs, keysOf } from './tapSteps';

// What is paid may make room for something dearer. It comes back when that is given up.

const COMBOS: readonly AddonType[] = [SEAT_MEAL_COMBO_SSR_KEY, TARLA_PLUS_SSR_KEY];
const REMEMBERED: readonly AddonType[] = [
  ...COMBOS,
  MEAL_SSR_KEY,
  BAGGAGE_SSR_KEY,
  ADDITIONAL_BAG_SSR_KEY,
  CARRYONBOARD_SSR_KEY,
  CHECKIN_BAGGAGE_SSR_KEY,
];

export function readCommitted(booking: Booking): Committed {
  const places = passengerPlaces(booking);
  const selectedSSRs = getAddonsFromBookings(booking);
  return {
    addons: places.flatMap((place) =>
      REMEMBERED.flatMap((type) => heldSsrs({ selectedSSRs }, place, type).map((ssr) => ({ ...place, type, ssr }))),
    ),
    seats: places.flatMap((place) => {
      const price = paidSeatPrice(booking, place);
      const segment = findSegment(booking, place.journeyKey, place.segmentKey);
      const unitKey = segment?.passengerSegment[place.passengerKey]?.seats[0]?.unitKey ?? null;
      return price === undefined ? [] : { ...place, price, unitKey };
    }),
  };
}

export const isAt = (place: Place) => (other: Place) =>
  other.segmentKey === place.segmentKey && other.passengerKey === place.passengerKey;

/** After the sale a paid seat can be changed, but not given back; undefined without one. */
export const committedSeatPrice = ({ committed }: LoadedAddons, place: Place) =>
  committed.seats.find(isAt(place))?.price;

/** What the passenger doesn't hold any more. */
export const replacedAddons = (
  addons: LoadedAddons,
  place: Place,
  types: readonly AddonType[],
  known = addons.committed.addons,
) =>
  known.filter(isAt(place)).filter(({ type, ssr }) => {
    if (!types.includes(type)) return false;
    const onLegs = type === MEAL_SSR_KEY ? mealsOnLegs(addons, place).map(({ meal }) => meal) : [];
    return ![...heldSsrs(addons, place, type), ...onLegs].some(
      // A meal that a combo pays for may stand beside one like it.
      ({ ssrKey, finalAmountOfAddon }) => ssrKey === ssr.ssrKey && finalAmountOfAddon === ssr.finalAmountOfAddon,
    );
  });

const isOfTarlaPlus = ({ committed }: LoadedAddons, addon: ReplacedAddon) =>
  isFree(addon.ssr) &&
  !isPaidByCombo(addon.ssr) &&
  committed.addons.filter(isAt(addon)).some(({ type }) => type === TARLA_PLUS_SSR_KEY);

export const bringBack = (addons: LoadedAddons, replaced: readonly ReplacedAddon[]) =>
  replaced.map((addon) => {
    const { journeyKey, segmentKey, type, ssr } = addon;
    const data = { ...keysOf(addon), ssrType: type, ssrDetails: ssr };
    const segment = findSegment(addons.currentBooking, journeyKey, segmentKey);
    const isOnLeg = type === MEAL_SSR_KEY && !isOfTarlaPlus(addons, addon);
    return segment && isOnLeg
      ? addSSRHotMeals({ ...data, currentLegKey: legServed(ssr, segment)?.legKey ?? '' })
      : addSSR(data);
  });

/** With TarlaMax, its meal may take the place of the fare's. */
export function keepMealsOfFare(addons: LoadedAddons, data: ReturnType<typeof toggleTarlaMaxForAllPassengers>['data']) {
  const { currentJourneyKey: journeyKey, currentSegmentKey: segmentKey, pk } = data;
  const place = { journeyKey, segmentKey, passengerKey: String(pk) };
  const { mealsBeforeTarlaMax, tarlaMaxAddonPax } = addons;
  if (isMember(tarlaMaxAddonPax, place)) return mealsBeforeTarlaMax;
  const isOther = (addon: ReplacedAddon) => !isAt(place)(addon);
  const meals = mealsOfFare(addons, place).map(
    ({ meal }): ReplacedAddon => ({ ...place, type: MEAL_SSR_KEY, ssr: meal }),
  );
  return [...mealsBeforeTarlaMax.filter(isOther), ...meals];
}

/** The combo and the free meal that another bundle had taken the place of. */
export const bringBackBundle = (addons: LoadedAddons, place: Place) =>
  bringBack(addons, [
    ...replacedAddons(addons, place, [...COMBOS, MEAL_SSR_KEY]).filter(
      ({ type, ssr }) => ssr.isConfirmed && (type !== MEAL_SSR_KEY || isFree(ssr)),
    ),
    ...replacedAddons(addons, place, [MEAL_SSR_KEY], addons.mealsBeforeTarlaMax).filter(({ ssr }) => !ssr.isConfirmed),
  ]);
