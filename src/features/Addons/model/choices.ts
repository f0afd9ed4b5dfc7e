/*
 * Reads from the loaded add-ons what each passenger has chosen, as lines of text for the cards
 * that open a screen. READERS picks the function for a card; it returns flat rows, one per
 * passenger and flight, leg or journey, and byPassenger groups them under the passengers of the
 * booking. Seats and meals are read from the tabs of their screens, bundles and journey add-ons
 * from the passengers on board. TarlaMax has no entry in READERS and is read by readTarlaMax,
 * which ends in the same grouping. Nothing here changes the state.
 */
import type { Place } from '#/types/addons';
import type { Passenger } from '#/types/booking';
import { marketOf } from '#/utils/booking/segments';
import { MEAL_SSR_KEY } from '#/utils/booking/ssrCodes';
import type { CardId } from './cards';
import type { PaxStripSegment } from './paxStrip';
import { journeyOffers } from './rules/bags';
import { isComboOffered } from './rules/bundles/comboToggles';
import { hasComboMeal } from './rules/bundles/seatMealCombo';
import { isOnTarlaMax } from './rules/bundles/tarlaMaxToggle';
import { whyNoDrinks } from './rules/meals/drinks';
import { heldMeals } from './rules/meals/heldMeals';
import { readMealFlight } from './rules/meals/mealFlight';
import { mealTabs } from './rules/meals/mealTabs';
import { isMember, passengersOnBoard } from './rules/passengersOnBoard';
import { seatTabs } from './rules/seats/seatTabs';
import type { TickType } from './ticks';
import type { AddonsFlow, LoadedAddons } from './types';

/** What one passenger has chosen on a flight, its leg or the whole journey. */
export interface Choice extends Place {
  /**
   * Filled for rows that come from tabs; rows built from passengers on board leave it out.
   */
  readonly legKey?: string;
  /** "DEL - BOM" */
  readonly name: string;
  /**
   * Empty when nothing has been chosen, though some readers put a prompt or a reason here instead.
   */
  readonly lines: readonly string[];
  /**
   * Set by the bundles and drinks, where it is true if the line tells why nothing can be chosen.
   */
  readonly isFixed?: boolean;
}

/**
 * Comes out of byPassenger with at least one choice.
 */
export interface PassengerChoices {
  readonly passenger: Passenger;
  readonly choices: readonly Choice[];
}

/** The add-ons that are chosen on a screen of their own. */
export type ScreenCardId = Exclude<CardId, TickType | 'insuranceAddon'>;

/**
 * Returns a list rather than a string, so that a missing seat adds no line when it is spread among
 * others.
 */
const seatLine = (seats: string | undefined) => (seats ? [`Seat No : ${seats}`] : []);

const isAt = (place: Place, { currentSegmentKey }: PaxStripSegment) => currentSegmentKey === place.segmentKey;

/**
 * Takes the first tab of the flight, whatever its leg. The result is undefined when the flight has
 * no tab or the passenger is not in it, which seatLine turns into no line.
 */
const seatsOf = (tabs: readonly PaxStripSegment[], place: Place) =>
  tabs.find((tab) => isAt(place, tab))?.data.find(({ key }) => key === place.passengerKey)?.label;

/** A seat and a meal for one price. */
function readCombos(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  id: 'seatMealCombo' | 'tarlaPlus',
): readonly Choice[] {
  const tabs = seatTabs(addons, addonsFlow);
  const members = id === 'tarlaPlus' ? addons.tarlaPlusComboAddonSegments : addons.seatMealComboAddonSegments;

  // Flights for which the bundle has no entry among the available add-ons give no row at all,
  // which differs from a row that says the service is not available.
  return passengersOnBoard(addons, addonsFlow)
    .filter(({ segmentKey }) => addons.availableSSRs[id]?.[segmentKey])
    .map((passenger) => {
      const { journeyKey, segmentKey, passengerKey, segment } = passenger;
      const isHeld = isMember(members, passenger);
      // TarlaMax shuts out TarlaPlus for the same passenger and flight; the Seat + Meal Combo is
      // not tested for it here.
      const isCovered = id === 'tarlaPlus' && isOnTarlaMax(addons, passenger);
      // Whoever holds the bundle is never shown as closed, even if it is no longer offered, so
      // their seat and meal stay visible.
      const isClosed = !isHeld && (isCovered || !isComboOffered(addons, passenger, id));
      const hasMeal = id === 'tarlaPlus' ? heldMeals(addons, passenger).length > 0 : hasComboMeal(passenger);
      // A holder with seat 12A and a meal gets "Seat No : 12A" and "1 Meal"; with the meal still
      // to be chosen, only the seat line. A passenger without the bundle gets no lines, even if
      // they have a seat.
      const chosen = isHeld ? [...seatLine(seatsOf(tabs, passenger)), ...(hasMeal ? ['1 Meal'] : [])] : [];
      return {
        journeyKey,
        segmentKey,
        passengerKey,
        name: marketOf(segment, ' - '),
        lines: isClosed ? ['Service is not available'] : chosen,
        isFixed: isClosed,
      };
    });
}

/**
 * The tab's keys are renamed to those of a Choice, so the rows can be matched by journey, flight,
 * leg and passenger.
 */
const placeIn = (tab: PaxStripSegment, passengerKey: string) => ({
  journeyKey: tab.currentJourneyKey,
  segmentKey: tab.currentSegmentKey,
  legKey: tab.currentLegKey,
  passengerKey,
  name: tab.name,
});

const readSeats = (addons: LoadedAddons, addonsFlow: AddonsFlow): readonly Choice[] =>
  seatTabs(addons, addonsFlow).flatMap((tab) =>
    tab.data.map(({ key, label }) => ({ ...placeIn(tab, key), lines: seatLine(label) })),
  );

/**
 * The tabs are built from a copy whose subFlow is null, so the row does not depend on the card
 * from which the traveller last went on. Flattening drops the empty list that stands for no
 * drinks: a label "Veg" with a count of 2 gives "Veg" and "2 Alcohol".
 */
const readMeals = (addons: LoadedAddons, addonsFlow: AddonsFlow): readonly Choice[] =>
  mealTabs({ ...addons, subFlow: null }, addonsFlow).flatMap((tab) =>
    tab.data.map(({ key, label = '', barLabelItem }) => ({
      ...placeIn(tab, key),
      lines: [label, barLabelItem ? `${barLabelItem.count} Alcohol` : []].flat(),
    })),
  );

/** Drinks are ordered with the meals. */
const readDrinks = (addons: LoadedAddons, addonsFlow: AddonsFlow, now = new Date()): readonly Choice[] =>
  mealTabs({ ...addons, subFlow: null }, addonsFlow).flatMap((tab) =>
    tab.data.map(({ key, barLabelItem }) => {
      const place = placeIn(tab, key);
      const flight = readMealFlight(addons, place, {}, now);
      // Without a readable flight there is no reason either, and the row stays open to choice.
      const reason = flight && whyNoDrinks(flight, addons.currentBooking.passengers[key]);
      // A reason against drinks comes before the drinks that were chosen, and those before the
      // prompt. Hence the row has exactly one line in each case.
      return { ...place, lines: [reason ?? barLabelItem?.barLabel ?? 'Select Drink'], isFixed: reason !== undefined };
    }),
  );

/**
 * These cards share readForJourneys, which gives one row per passenger and journey and names it
 * after the whole journey.
 */
type JourneyCardId = Extract<ScreenCardId, 'baggage' | 'additionalBaggage' | 'carrymoreonboard' | 'wheelChair'>;

/** What holds for a journey stands on each of its flights; the first one tells it. */
const readForJourneys = (addons: LoadedAddons, addonsFlow: AddonsFlow, id: JourneyCardId): readonly Choice[] =>
  passengersOnBoard(addons, addonsFlow)
    .filter(({ journey, segment }) => segment === journey.segments[0])
    .map(({ journey, journeyKey, segmentKey, passengerKey, ssrs }) => {
      // Entries hold codes, while the names stand in the journey's offers. A code that is not
      // among the offers, or a journey without any, is shown by the code itself.
      const offers = journeyOffers(addons, id)?.[journeyKey]?.ssrs ?? [];
      const nameOf = (code: string) => offers.find(({ ssrCode }) => ssrCode === code)?.name ?? code;
      return {
        journeyKey,
        segmentKey,
        passengerKey,
        name: marketOf(journey, ' - '),
        lines: (ssrs[id] ?? []).map(({ ssrCode }) => nameOf(ssrCode)),
      };
    });

/**
 * The Record type demands a reader for each card with a screen, so adding a card to ScreenCardId
 * fails to compile until it has one here.
 */
const READERS: Readonly<Record<ScreenCardId, (addons: LoadedAddons, addonsFlow: AddonsFlow) => readonly Choice[]>> = {
  seats: readSeats,
  meals: readMeals,
  bar: readDrinks,
  seatMealCombo: (addons, addonsFlow) => readCombos(addons, addonsFlow, 'seatMealCombo'),
  tarlaPlus: (addons, addonsFlow) => readCombos(addons, addonsFlow, 'tarlaPlus'),
  baggage: (addons, addonsFlow) => readForJourneys(addons, addonsFlow, 'baggage'),
  additionalBaggage: (addons, addonsFlow) => readForJourneys(addons, addonsFlow, 'additionalBaggage'),
  carrymoreonboard: (addons, addonsFlow) => readForJourneys(addons, addonsFlow, 'carrymoreonboard'),
  wheelChair: (addons, addonsFlow) => readForJourneys(addons, addonsFlow, 'wheelChair'),
};

/**
 * Rows follow the order of the booking's passengers, and within one passenger the order of the
 * reader. Passengers without a row are dropped, such as those whom the flow leaves out.
 */
const byPassenger = ({ currentBooking }: LoadedAddons, choices: readonly Choice[]): readonly PassengerChoices[] =>
  Object.values(currentBooking.passengers)
    .map((passenger) => ({
      passenger,
      choices: choices.filter(({ passengerKey }) => passengerKey === passenger.passengerKey),
    }))
    .filter((row) => row.choices.length > 0);

/** Everybody whom the flow concerns, with what they have of one add-on. */
export const readChoices = (addons: LoadedAddons, addonsFlow: AddonsFlow, id: ScreenCardId) =>
  byPassenger(addons, READERS[id](addons, addonsFlow));

/** The same for the TarlaMax bundle: the seats, and the meals of those who have it. */
export function readTarlaMax(addons: LoadedAddons, addonsFlow: AddonsFlow) {
  const tabs = seatTabs(addons, addonsFlow);
  const choices = passengersOnBoard(addons, addonsFlow).map((passenger): Choice => {
    const { journeyKey, segmentKey, passengerKey, segment } = passenger;
    // A meal counts here only for passengers on TarlaMax; a meal bought separately adds no line.
    // The seat is shown for everybody, whether or not they have the bundle.
    const meal = isOnTarlaMax(addons, passenger) && passenger.ssrs[MEAL_SSR_KEY]?.length ? ['1 Meal'] : [];
    const lines = [...seatLine(seatsOf(tabs, passenger)), ...meal];
    return { journeyKey, segmentKey, passengerKey, name: marketOf(segment, ' - '), lines };
  });
  return byPassenger(addons, choices);
}
