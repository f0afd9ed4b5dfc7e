import type { SsrOffer } from '#/types/addons';
import type { MealCategoryConfig, MealSetting, MealsMetaInfo } from '#/types/config';

/** The numbers that the settings give to categories with rules of their own. */
export const CATEGORIES = { hotMeals: 2, snacks: 4, sandwiches: 8 } as const;

/** A meal that is offered, with what the settings say about it for the time of the flight. */
export interface ServedMeal
  extends Pick<MealSetting, 'name' | 'shortName' | 'description' | 'picture' | 'equipmentTypes'> {
  readonly offer: SsrOffer;
  readonly category: MealCategoryConfig;
  /** Heads the section that the meal stands in. */
  readonly title: string;
  readonly sortIndex: number;
  readonly isVegetarian: boolean;
}

type Appearance = Pick<ServedMeal, 'shortName' | 'description' | 'picture' | 'title'>;

/** "18/03/2024" as "2024-03-18". */
const isoDay = (day: string) => day.split('/').toReversed().join('-');

/** How a meal is shown on a flight that leaves at the local time; undefined where it isn't served then. */
function appearanceAt(setting: MealSetting, title: string, departure: string): Appearance | undefined {
  const { mealTimings = [], applicableTravelDates = [] } = setting;
  const [day, month, time] = [departure.slice(0, 10), String(Number(departure.slice(5, 7))), departure.slice(11, 16)];

  if (mealTimings.length > 0) {
    const served = mealTimings
      .filter(({ start, end }) => start <= time && time <= end)
      .flatMap((window) => (window.month ?? []).map((variant) => ({ ...variant, title: window.time })));
    return served.findLast(({ start }) => start === month);
  }
  const isInSeason = applicableTravelDates.some(
    ({ startDate, endDate }) => isoDay(startDate) <= day && day <= isoDay(endDate),
  );
  return applicableTravelDates.length === 0 || isInSeason ? { ...setting, title } : undefined;
}

/** The offers that the settings know, in their order. */
export function servedMeals(
  offers: readonly SsrOffer[],
  { meals: categories = [], mealsSetting }: Pick<MealsMetaInfo, 'meals' | 'mealsSetting'>,
  departure: string,
): readonly ServedMeal[] {
  return (mealsSetting?.meals ?? []).flatMap((setting) => {
    const { code, name, sortIndex, vegMeal, equipmentTypes } = setting;
    const category = categories.find(({ id }) => id === setting.category);
    const offer = offers.find(({ ssrCode }) => ssrCode === code);
    const appearance = category && appearanceAt(setting, category.title, departure);
    if (!appearance || !offer) return [];
    const { shortName, description, picture } = appearance;
    const title = appearance.title.toUpperCase();
    const isVegetarian = vegMeal === 'true';
    const texts = { title, name, shortName, description, picture };
    return [{ offer, category, ...texts, sortIndex, isVegetarian, equipmentTypes }];
  });
}
