import type { Place, SsrOffer } from '#/types/addons';
import type { MealsMetaInfo, MetaInfo } from '#/types/config';
import { isGovtBooking, isLTCBooking } from '#/utils/booking/productClasses';
import { defaultMetaInfo } from '#/utils/config/defaultMetaInfo';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { isFarePaid } from '../flow';
import { isDrink, paidDrinkPrice } from './drinks';
import { heldMeals, isBeverage, isFree, type MealPlace } from './heldMeals';
import { type Bundle, bundleOf, includedMeals, isIncludedMealFixed } from './includedMeals';
import { isDSixJourney, isServedOn, type MealFlight, readMealFlight } from './mealFlight';
import { isFlexFlight, mealsOnSale, priceFor } from './mealsOnSale';
import { type ServedMeal, servedMeals } from './servedMeals';

/** All that a passenger may order for a leg, beverages aside. */
const MOST_MEALS = 10;

/** On longer flights a beverage comes with all other meals. */
const SERVED_ALONE = ['FPML', 'CAKE'];
const MINUTES_WITH_BEVERAGE = 50;

export interface MealEntry extends ServedMeal {
  readonly price: number | undefined;
  /** The portions that the passenger has. */
  readonly count: number;
  /** Can't be ordered. */
  readonly isLocked: boolean;
  /** No further portion can be ordered. */
  readonly isFull: boolean;
  readonly isWithoutBeverage: boolean;
}

/** In the titles of what is chosen on board, an eatable and a beverage. */
const CHOSEN_ON_BOARD = '1E1B';

export interface MealSection {
  readonly title: string;
  readonly categoryId: number;
  /** Whether the section can be looked at alone. */
  readonly isCategory: boolean;
  readonly meals: readonly MealEntry[];
}

export interface MealSettings {
  readonly metaInfo: Partial<MetaInfo>;
  readonly mealsmetaInfo: Pick<MealsMetaInfo, 'meals' | 'mealsSetting'>;
}

/** Until they are, nobody can tell what is served. */
export const areMealsKnown = ({ metaInfo, mealsmetaInfo }: MealSettings) =>
  metaInfo !== defaultMetaInfo && mealsmetaInfo.mealsSetting !== undefined;

const isSoldOut = ({ inventoryControlled, available }: SsrOffer) => !inventoryControlled || available <= 0;

/** What there is for the flight. Whoever holds the last portion of a meal may still give it up. */
function offersAt(addons: LoadedAddons, place: MealPlace, flight: MealFlight) {
  const legKey = place.legKey ?? flight.segment.legs[0]?.legKey ?? '';
  const offers = addons.availableSSRs.meals?.[place.segmentKey]?.legs?.[legKey]?.ssrs ?? [];
  const heldCodes = heldMeals(addons, place).map(({ meal }) => meal.ssrCode);
  return offers.filter((offer) => !isSoldOut(offer) || heldCodes.includes(offer.ssrCode));
}

/** The locks of one meal after the other, as the passenger's meals stand now. */
function lockFor(addons: LoadedAddons, addonsFlow: AddonsFlow, place: MealPlace, flight: MealFlight) {
  const held = heldMeals(addons, place).map(({ meal }) => meal);
  const countOf = ({ ssrCode }: SsrOffer) => held.filter((meal) => meal.ssrCode === ssrCode).length;
  const isFullUp = held.filter((meal) => !isBeverage(meal)).length >= MOST_MEALS;
  const { currentBooking } = addons;
  const hasMealInFare = isFlexFlight(flight) || isLTCBooking(currentBooking) || isGovtBooking(currentBooking);
  const bundle = bundleOf(addons, place);
  const hasBundleMeal = hasMealInFare && (bundle === 'tarlaMax' || bundle === 'tarlaPlus');
  const hasFreeMeal = held.some((meal) => isFree(meal) && !isBeverage(meal));
  const isPaid = isFarePaid(addons, addonsFlow);
  const drinkPrice = paidDrinkPrice(addons, place);

  return (meal: ServedMeal): MealEntry => {
    const { offer } = meal;
    const price = priceFor(place, meal);
    const count = countOf(offer);
    const isFull = isSoldOut(offer) || (isFullUp && !isBeverage(offer));
    const isFreeOneTaken = hasBundleMeal || (hasFreeMeal && !isBeverage(offer));
    const isClosed = price === 0 && (isPaid || (count === 0 && isFreeOneTaken));
    const isTooCheap = isDrink(offer) && price !== undefined && price < drinkPrice;
    const isWithoutBeverage = flight.minutes >= MINUTES_WITH_BEVERAGE && SERVED_ALONE.includes(offer.ssrCode);
    return {
      ...meal,
      price,
      count,
      isFull,
      isWithoutBeverage,
      isLocked: isClosed || isTooCheap || (isFull && count === 0),
    };
  };
}

/** The settings may name a meal twice. */
const isFirstOfItsCode = ({ offer }: MealEntry, index: number, section: readonly MealEntry[]) =>
  section.findIndex((meal) => meal.offer.ssrCode === offer.ssrCode) === index;

function toSections(flight: MealFlight, meals: readonly MealEntry[]): readonly MealSection[] {
  const titles = [...new Set(meals.map(({ title }) => title))];
  return titles.map((title) => {
    const own = meals.filter((meal) => meal.title === title).filter(isFirstOfItsCode);
    const isCategory = !title.includes(CHOSEN_ON_BOARD) || isDSixJourney(flight);
    return { title, categoryId: own[0]?.category.id ?? 0, isCategory, meals: own };
  });
}

export interface MealFilter {
  readonly isVeg: boolean;
  /** 0 for all. */
  readonly categoryId: number;
}

const isOfCategory =
  (wanted: number) =>
  ({ categoryId }: MealSection) =>
    wanted === 0 || wanted === categoryId;

/** The sections that are left, and the categories to choose from. */
export function filterMenu(menu: readonly MealSection[], { isVeg, categoryId }: MealFilter) {
  const sections = menu
    .map((section) => ({ ...section, meals: section.meals.filter(({ isVegetarian }) => isVegetarian || !isVeg) }))
    .filter(({ meals }) => meals.length > 0);
  const all = { title: 'ALL MEALS', categoryId: 0, count: sections.flatMap(({ meals }) => meals).length };
  const categories = sections
    .filter(({ isCategory }) => isCategory)
    .map(({ title, categoryId: id, meals }) => ({ title, categoryId: id, count: meals.length }));
  return { sections: sections.filter(isOfCategory(categoryId)), categories: [all, ...categories] };
}

/** What a passenger can choose from on a flight, or on a leg of it, in sections. */
export function mealMenu(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  place: MealPlace,
  { metaInfo, mealsmetaInfo }: MealSettings,
  now = new Date(),
): readonly MealSection[] {
  const flight = readMealFlight(addons, place, metaInfo, now);
  if (!flight) return [];
  const served = servedMeals(
    offersAt(addons, place, flight),
    mealsmetaInfo,
    flight.segment.designator.departure,
  ).filter((meal) => isServedOn(flight, meal));
  const lock = lockFor(addons, addonsFlow, place, flight);

  if (!place.legKey) {
    const isFixed = isIncludedMealFixed(addons, addonsFlow, place);
    const meals = includedMeals(addons, place, flight, served, metaInfo, now).map(lock);
    return toSections(
      flight,
      meals.map((meal) => ({ ...meal, isLocked: isFixed })),
    );
  }
  const meals = mealsOnSale(addons, place, flight, served, metaInfo).map(lock);
  return toSections(
    flight,
    meals.sort((one, other) => one.category.sortIndex - other.category.sortIndex),
  );
}

const canBeChosen = ({ isLocked }: MealEntry) => !isLocked;

/** Whether the page has a meal of the bundle for the passenger. Where it has none, none is asked for. */
export const isBundleMealServed = (
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  { journeyKey, segmentKey, passengerKey }: Place,
  subFlow: Bundle,
  settings: MealSettings,
  now: Date,
) =>
  mealMenu({ ...addons, subFlow }, addonsFlow, { journeyKey, segmentKey, passengerKey }, settings, now).some(
    ({ meals }) => meals.some(canBeChosen),
  );

/** What the passenger can still choose for nothing on a leg, for the fare includes it. */
export const freeMeals = (...menu: Parameters<typeof mealMenu>) =>
  mealMenu(...menu)
    .flatMap(({ meals }) => meals)
    .filter((meal) => meal.price === 0 && !isBeverage(meal.offer) && canBeChosen(meal));
