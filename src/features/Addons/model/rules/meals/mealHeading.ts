import type { MetaInfo } from '#/types/config';
import { CORPORATE_CLASSES, FLEX_CLASSES, hasFareOf } from '#/utils/booking/productClasses';
import { MEAL_SSR_KEY } from '#/utils/booking/ssrCodes';
import type { LoadedAddons } from '../../types';
import { heldSsrs } from '../tapSteps';
import type { MealPlace } from './heldMeals';
import { bundleOf } from './includedMeals';
import { HOURS_OF_NOTICE, isDSixJourney, readMealFlight } from './mealFlight';

const CLASSES_WITH_EATABLE = [...FLEX_CLASSES, 'AS', 'TM', 'MS'];

const HOURS_OF_NOTICE_ABROAD = 10;

const TITLE = 'All pre-booked eatables are served with a beverage.';
const EATABLE_ON_BOARD = 'You can choose your entitled eatable from the on-board available options.';
const EATABLE_AND_BEVERAGE_ON_BOARD =
  'You can choose your entitled eatable and a beverage from the on-board available options.';
const EATABLE = 'You are entitled for an eatable. Please choose your selection from the below options';
const EATABLE_AND_BEVERAGE =
  'You are entitled for an eatable and a beverage. Please choose your selection from the below options. A beverage will be served from the on-board available options.';

const onBoardOnly = (bundle: string) =>
  `${bundle} entitles you to a complimentary meal and beverage. You can choose one eatable and one beverage from the available options once on board.`;

/** Why a passenger with a bundle is offered nothing. */
function whyNothingIsIncluded(addons: LoadedAddons, place: MealPlace, hoursLeft: number) {
  const bundle = bundleOf(addons, place);
  const isFromAbroad = addons.currentBooking.flags.isInternational.origin && hoursLeft <= HOURS_OF_NOTICE_ABROAD;
  if (bundle === 'tarlaMax' && (hoursLeft <= HOURS_OF_NOTICE || isFromAbroad)) return onBoardOnly('TarlaMax');
  if (bundle === 'tarlaPlus' && isFromAbroad) return onBoardOnly('TarlaPlus');
  return 'Pre-booking of meals and beverages is closed for this Flight.';
}

/** What the meals screen says above its list, and in its place where there is none. */
export function mealHeading(addons: LoadedAddons, place: MealPlace, metaInfo: Partial<MetaInfo>, now = new Date()) {
  const flight = readMealFlight(addons, place, metaInfo, now);
  if (!flight) return { title: TITLE, closed: '' };
  const { segment, hoursLeft } = flight;
  const isCorporate = hasFareOf([segment], CORPORATE_CLASSES);
  if (!place.legKey) {
    const isIncluded = isCorporate || bundleOf(addons, place) !== 'seatMealCombo';
    return {
      title: TITLE,
      subTitle: isIncluded ? EATABLE_AND_BEVERAGE : undefined,
      closed: whyNothingIsIncluded(addons, place, hoursLeft),
    };
  }

  const closed = 'Pre-booking of meals and beverages is closed on this flight';
  const hasEatable = hasFareOf([segment], CLASSES_WITH_EATABLE);
  if (isDSixJourney(flight) && (isCorporate || hasEatable)) {
    return { title: isCorporate ? EATABLE_AND_BEVERAGE_ON_BOARD : EATABLE_ON_BOARD, closed };
  }
  const { mealsCodeForTMAXAbove75Mins = [] } = metaInfo;
  const hasMaxMeal = heldSsrs(addons, place, MEAL_SSR_KEY).some((meal) =>
    mealsCodeForTMAXAbove75Mins.includes(meal.ssrCode),
  );
  if (hasEatable && !hasMaxMeal) return { title: TITLE, subTitle: EATABLE, closed };
  return { title: TITLE, subTitle: isCorporate ? EATABLE_AND_BEVERAGE : undefined, closed };
}
