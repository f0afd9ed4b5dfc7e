/*
 * Answers for an add-on's card whether it is listed, open or chosen, and the lowest price to show
 * on it. The answers are independent: listing follows settings, fares and the kind of trip,
 * opening follows offers, departure times and bundles, and being chosen follows what the
 * passengers hold. A listed card can therefore be closed, and callers have to ask for each answer
 * separately. Opening and pricing both read the offers through `offersOf`.
 */
import type { SsrOffers } from '#/types/addons';
import type { Booking, Journey } from '#/types/booking';
import type { FeatureConfig, MetaInfo } from '#/types/config';
import { disabledAddonsOf } from '#/utils/booking/disabledAddons';
import { getDepartureInstant } from '#/utils/booking/flight';
import { isSodOrEltBooking } from '#/utils/booking/standby';
import { HOUR } from '#/utils/durations';
import { areAllPaxAddedForTMAX } from './rules/bundles/tarlaMax';
import { isTarlaMaxOffered } from './rules/bundles/tarlaMaxToggle';
import { type CancellationCover, canBeCovered, isCover } from './rules/cancellationCovers';
import { isDrink } from './rules/meals/drinks';
import { hasOffers } from './rules/offers';
import { hasSeat, isMember, passengersOnBoard } from './rules/passengersOnBoard';
import type { AddonsFlow, LoadedAddons } from './types';

/** What the list of add-ons has a card for, in its order. */
export const CARD_IDS = [
  'seatMealCombo',
  'seats',
  'meals',
  'prevo',
  'blueRibbonBag',
  'tarlaPlus',
  'baggage',
  'additionalBaggage',
  'carrymoreonboard',
  'assurance',
  'insuranceAddon',
  'wheelChair',
] as const;

/** Drinks and what pays for a cancellation have cards, too, which no list offers. */
export type CardId = (typeof CARD_IDS)[number] | 'bar' | CancellationCover;

/** All that can be open or closed. */
type OpenableId = CardId | 'tarlaMax' | 'autoCheckIn';

/** All others are closed without offers of their own. */
const OPEN_WITHOUT_OFFERS = ['seats', 'additionalBaggage', 'insuranceAddon', 'bar', 'tarlaMax'] as const;

/**
 * As a type guard it also narrows `id`, which lets `offersOf` use it as a key of `availableSSRs`.
 */
const needsOffers = (id: OpenableId): id is Exclude<OpenableId, (typeof OPEN_WITHOUT_OFFERS)[number]> =>
  !OPEN_WITHOUT_OFFERS.some((open) => open === id);

/**
 * An id that needs no offers and a table that is missing both give an empty list, so callers
 * needn't check for either.
 */
function offersOf({ availableSSRs }: LoadedAddons, id: OpenableId): readonly SsrOffers[] {
  if (!needsOffers(id)) return [];
  return Object.values(availableSSRs[id === 'carrymoreonboard' ? 'carryonBoard' : id] ?? {});
}

/**
 * A single journey in another class makes this false, while a booking without journeys counts as
 * true.
 */
export const isBusinessClass = ({ currentBooking, businessClassFareJourneys }: LoadedAddons) =>
  currentBooking.journeys.every(({ journeyKey }) => businessClassFareJourneys.includes(journeyKey));

/**
 * Typed as plain strings so that `includes` accepts any id; with literal types the compiler would
 * refuse ids outside the list.
 */
const NEED_A_SEAT: readonly string[] = ['seats', 'seatMealCombo', 'tarlaPlus', 'tarlaMax', 'autoCheckIn'];
const IN_TARLA_MAX: readonly string[] = ['seatMealCombo', 'tarlaPlus', 'prevo'];

/** TarlaFlex and TarlaMax fares include what the combos bring. */
function isOnPlainFare(addons: LoadedAddons, { flow, checkinJourneys }: AddonsFlow) {
  // With journeys A and B and only A on a TarlaFlex fare, B keeps the combos open. If A alone is
  // being checked in, B isn't looked at and they close.
  const included = [...addons.tarlaFlexFareJourneys, ...addons.tarlaMaxFareJourneys];
  const concerned = flow === 'webCheckInFlow' ? checkinJourneys : addons.currentBooking.journeys;
  return concerned.some(({ journeyKey }) => !included.includes(journeyKey));
}

/**
 * The limit is 25 hours and inclusive: 25:00 before departure passes, 24:59 doesn't.
 */
const leavesAfterADay = (booking: Booking, journey: Journey, now: Date) =>
  getDepartureInstant(booking, journey).getTime() - now.getTime() >= 25 * HOUR;

export const isAutoCheckInChosen = ({ isAutoCheckInOptionSelected }: LoadedAddons, { checkinJourneys }: AddonsFlow) =>
  checkinJourneys.some(({ journeyKey }) => isAutoCheckInOptionSelected[journeyKey]);

/** Whether anybody can take the add-on now. */
export function isCardOpen(addons: LoadedAddons, addonsFlow: AddonsFlow, id: OpenableId, now = new Date()) {
  const { journeys } = addons.currentBooking;
  if (addons.journeysAhead.length === 0) return false;
  // A table whose entries are all empty closes the card just like a missing table. The ids in
  // `OPEN_WITHOUT_OFFERS` skip this test and are decided further down.
  if (needsOffers(id) && !offersOf(addons, id).some(({ ssrs }) => ssrs.length > 0)) return false;
  if (IN_TARLA_MAX.includes(id) && areAllPaxAddedForTMAX(addons, addonsFlow)) return false;
  if (NEED_A_SEAT.includes(id) && addonsFlow.flow === 'webCheckInFlow' && isSodOrEltBooking(addons.currentBooking)) {
    return false;
  }
  if (id === 'tarlaMax') return passengersOnBoard(addons, addonsFlow).some((place) => isTarlaMaxOffered(addons, place));
  if (id === 'additionalBaggage') return hasOffers(addons);
  if (id === 'seats') return !isAutoCheckInChosen(addons, addonsFlow);
  if (id === 'tarlaPlus' || id === 'seatMealCombo') return isOnPlainFare(addons, addonsFlow);
  // At web check-in the list of passengers is left empty, so `some` yields false and covers are
  // closed there.
  if (isCover(id)) {
    const passengers = addonsFlow.flow === 'webCheckInFlow' ? [] : passengersOnBoard(addons, addonsFlow);
    return passengers.some((passenger) => canBeCovered(addons, passenger, id, now));
  }
  // Every journey of the booking has to pass, not only those ahead: an outbound flight in 10 hours
  // closes the card even if the return is a week away.
  return id !== 'blueRibbonBag' || journeys.every((journey) => leavesAfterADay(addons.currentBooking, journey, now));
}

type Settings = Pick<MetaInfo, 'disabledAddons'>;

/** Some add-ons are sold on certain trips alone, and the settings may leave out any of them. */
export function isCardListed(
  { currentBooking, tarlaSaverFareJourneys }: LoadedAddons,
  { flow }: AddonsFlow,
  id: CardId,
  features: FeatureConfig,
  settings: Settings,
) {
  // The settings come first, so an add-on disabled for this flow stays off the list whatever the
  // trip would allow.
  if (disabledAddonsOf(settings, flow).includes(id)) return false;
  const isAbroad = currentBooking.flags.isInternational.booking;
  switch (id) {
    case 'seatMealCombo':
      return tarlaSaverFareJourneys.length > 0;
    case 'blueRibbonBag':
      return !(isAbroad ? features.disableBlueRibbonINTL : features.disableBlueRibbonDomestic);
    case 'carrymoreonboard':
      return !(isAbroad ? features.disableCarryMoreOnboadINTL : features.disableCarryMoreOnboadDomestic);
    case 'assurance':
      return !isAbroad;
    case 'wheelChair':
      return flow === 'tripDetailsFlow' || flow === 'webCheckInFlow';
    default:
      return true;
  }
}

/** Whether somebody has the add-on. A combo's meals belong to the combo. */
export function isCardChosen(addons: LoadedAddons, addonsFlow: AddonsFlow, id: CardId) {
  return passengersOnBoard(addons, addonsFlow).some((passenger) => {
    if (id === 'seats') return hasSeat(passenger);
    // The combo is checked per passenger and flight, so somebody else's separate meal still marks
    // the card. One leg with a meal is enough.
    if (id === 'meals')
      return (
        !isMember(addons.seatMealComboAddonSegments, passenger) && passenger.legMeals.some(({ length }) => length > 0)
      );
    if (id === 'bar') return passenger.legMeals.flat().some(isDrink);
    return Boolean(passenger.ssrs[id]?.length);
  });
}

/** What the first passenger would pay for the cheapest offer that isn't free; undefined without one. */
export function lowestPrice(addons: LoadedAddons, id: CardId) {
  const [passengerKey = ''] = Object.keys(addons.currentBooking.passengers);
  // Of each entry only the first offer is priced, and a missing price counts as 0. First offers of
  // 0, 450 and 300 leave 450 and 300, so the result is 300.
  const prices = offersOf(addons, id).map(
    ({ ssrs: [offer] }) => offer?.passengersAvailability[passengerKey]?.price ?? 0,
  );
  const paid = prices.filter((price) => price > 0);
  // `Math.min` without arguments is Infinity, hence the check for an empty list.
  return paid.length > 0 ? Math.min(...paid) : undefined;
}
