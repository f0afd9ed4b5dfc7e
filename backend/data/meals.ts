/*
 * Describes the meals twice from the same rows: as products with prices and conditions of sale,
 * and as settings with the texts and diet that the app shows. The rows are grouped by how a meal
 * is obtained, since `mealProducts` gives each group its own conditions. Both outputs join the
 * same five groups in the same order; a new group has to be added to both, or its meals would be
 * sold without a description or described without being sold. `includedMeals` then derives its
 * code lists from the groups and from imported codes.
 */
import type { MealCategoryConfig, MealSetting } from '#/types/config';
import { FLEX_CLASSES } from '#/utils/booking/productClasses';
import { SEAT_MEAL_COMBO_MEALS, TARLA_MAX_CODES } from '#/utils/booking/ssrCodes';
import { type Product, SIX_HOURS } from './addons';
import { products } from './fares';

/** The app knows some of them by number: hot meals are for longer flights, sandwiches for shorter ones. */
const HOT_MEALS = 2;
/**
 * These numbers are ids, not positions: the order on screen comes from `sortIndex`, which puts
 * sandwiches, id 8, in second place.
 */
const SNACKS = 4;
const BEVERAGES = 5;
const SPECIAL_MEALS = 6;
const BAR = 7;
const SANDWICHES = 8;

/**
 * Each category used in a row needs an entry here with the same id, as the settings of a meal
 * carry just the number.
 */
export const mealCategories: readonly MealCategoryConfig[] = [
  { id: HOT_MEALS, title: 'Hot meals', sortIndex: 1 },
  { id: SANDWICHES, title: 'Sandwich', sortIndex: 2 },
  { id: SNACKS, title: 'Snacks', sortIndex: 3 },
  { id: SPECIAL_MEALS, title: 'Special meals', sortIndex: 4 },
  { id: BEVERAGES, title: 'Beverages', sortIndex: 5 },
  { id: BAR, title: 'Bar', sortIndex: 6 },
];

/**
 * Reaches the app as the string "true" or "false" in `vegMeal`; drinks have to state it too.
 */
type Diet = 'veg' | 'non-veg';
/**
 * The columns are read by position in `mealProduct` and in `mealSettings`. Name and description
 * are both strings, so swapping them would still compile.
 */
type MealRow = readonly [code: string, category: number, rupees: number, Diet, name: string, description: string];

/** Included in the fare, and offered with no other. */
const withFlex: readonly MealRow[] = [
  ['UPM1', SNACKS, 0, 'veg', 'Masala upma', 'Semolina with vegetables and cashew nuts'],
  ['NOO1', SNACKS, 0, 'veg', 'Cup noodles', 'Noodles with vegetables in a light masala'],
  ['COO1', SNACKS, 0, 'veg', 'Cookies', 'Oat and chocolate chip cookies'],
];
/**
 * `VGM1` and `NVM1` are the same dishes as `VGML` and `NVML`. They have codes of their own because
 * price, limit and permitted fares belong to a code.
 */
const withGovernmentFares: readonly MealRow[] = [
  ['VGM1', HOT_MEALS, 0, 'veg', 'Vegetarian meal', 'Vegetable biryani with raita'],
  ['NVM1', HOT_MEALS, 0, 'non-veg', 'Non-vegetarian meal', 'Chicken biryani with raita'],
  ['BVG1', BEVERAGES, 0, 'veg', 'Beverages', 'Tea, coffee, juice or a soft drink'],
];
/** Included in a bundle. */
const withBundles: readonly MealRow[] = [
  ['VMAX', HOT_MEALS, 0, 'veg', 'TarlaMax vegetarian meal', 'Paneer makhani with jeera rice and a dessert'],
  ['NMAX', HOT_MEALS, 0, 'non-veg', 'TarlaMax non-vegetarian meal', 'Chicken curry with saffron rice and a dessert'],
  ['VGS1', SANDWICHES, 0, 'veg', 'Vegetarian sandwich', 'Cucumber, tomato and cheese in multigrain bread'],
  ['NVS1', SANDWICHES, 0, 'non-veg', 'Non-vegetarian sandwich', 'Chicken tikka in multigrain bread'],
];
/**
 * These rows get no condition on the fare, and their one price holds for domestic and
 * international flights alike.
 */
const onSale: readonly MealRow[] = [
  ['VGML', HOT_MEALS, 400, 'veg', 'Vegetarian meal', 'Vegetable biryani with raita'],
  ['NVML', HOT_MEALS, 450, 'non-veg', 'Non-vegetarian meal', 'Chicken biryani with raita'],
  ['VGSW', SANDWICHES, 300, 'veg', 'Paneer tikka sandwich', 'Spiced cottage cheese with mint chutney'],
  ['NVSW', SANDWICHES, 350, 'non-veg', 'Chicken junglee sandwich', 'Shredded chicken with bell pepper'],
  ['UPMA', SNACKS, 200, 'veg', 'Masala upma', 'Semolina with vegetables and cashew nuts'],
  ['NOOD', SNACKS, 200, 'veg', 'Cup noodles', 'Noodles with vegetables in a light masala'],
  ['SAMT', SNACKS, 200, 'veg', 'Samosa', 'Two samosas with tamarind chutney'],
  ['COOK', SNACKS, 150, 'veg', 'Cookies', 'Oat and chocolate chip cookies'],
  ['ALMD', SNACKS, 200, 'veg', 'Almonds', 'Roasted and lightly salted'],
  ['CSHW', SNACKS, 200, 'veg', 'Cashew nuts', 'Roasted and lightly salted'],
  ['POPC', SNACKS, 150, 'veg', 'Popcorn', 'Salted popcorn'],
  ['CAKE', SNACKS, 600, 'veg', 'Celebration cake', 'A small chocolate cake, served on board'],
  ['JNML', SPECIAL_MEALS, 400, 'veg', 'Jain meal', 'Vegetables without onion, garlic and roots'],
  ['DBML', SPECIAL_MEALS, 400, 'veg', 'Diabetic meal', 'Steamed vegetables with millet'],
  ['GFVG', SPECIAL_MEALS, 450, 'veg', 'Gluten-free vegetarian meal', 'Lentil dosa with coconut chutney'],
  ['GFNV', SPECIAL_MEALS, 500, 'non-veg', 'Gluten-free non-vegetarian meal', 'Grilled chicken with vegetables'],
  ['FPML', SPECIAL_MEALS, 350, 'veg', 'Fruit platter', 'Fruit of the season'],
  ['BVG', BEVERAGES, 100, 'veg', 'Beverages', 'Tea, coffee, juice or a soft drink'],
];
/**
 * The group carries no restriction in its rows; `mealProducts` adds `soldOn` and lowers the limit
 * to one for each passenger.
 */
const onInternationalFlights: readonly MealRow[] = [
  ['BEER', BAR, 500, 'veg', 'Beer', 'Two cans, 330 ml each'],
  ['MINV', BAR, 800, 'veg', 'Vodka', 'Two miniatures, 50 ml each'],
  ['MINW', BAR, 900, 'veg', 'Whisky', 'Two miniatures, 50 ml each'],
];

/**
 * Takes the conditions of a group first and returns the function that maps its rows. A price of 0
 * limits a passenger to one, any other price to nine, and a hot meal with a price also closes six
 * hours ahead: `VGML` at 400 gets 9 and `SIX_HOURS`, `VGM1` at 0 gets 1 and no closing time. The
 * details are spread last so that they override these, as the limit of 1 does for the bar.
 */
const mealProduct =
  (details: Partial<Product> = {}) =>
  ([ssrCode, category, rupees, , name]: MealRow): Product => ({
    ssrCode,
    name,
    price: { domestic: rupees, international: rupees },
    limitPerPassenger: rupees ? 9 : 1,
    ...(category === HOT_MEALS && rupees > 0 && { closes: SIX_HOURS }),
    ...details,
  });

/**
 * Turns fares into the class codes that `fares` expects: government and leave travel give `GE` and
 * `LC`.
 */
const classesOf = (...fares: readonly { readonly productClass: string }[]) =>
  fares.map(({ productClass }) => productClass);

/** What is served on a leg. */
export const mealProducts: readonly Product[] = [
  ...withBundles.map(mealProduct()),
  ...withFlex.map(mealProduct({ fares: FLEX_CLASSES })),
  ...withGovernmentFares.map(mealProduct({ fares: classesOf(products.government, products.leaveTravel) })),
  ...onSale.map(mealProduct()),
  ...onInternationalFlights.map(mealProduct({ soldOn: 'international', limitPerPassenger: 1 })),
];

/**
 * `sortIndex` counts on through all the groups, starting at 1: the bundles take 1 to 4, `UPM1` is
 * 5 and `VGML` is 11. A row inserted early therefore moves all the later ones. Each meal lists the
 * five aircraft of `cabins`, and a new one has to be added here by hand.
 */
export const mealSettings: readonly MealSetting[] = [
  ...withBundles,
  ...withFlex,
  ...withGovernmentFares,
  ...onSale,
  ...onInternationalFlights,
].map(([code, category, , diet, name, description], index) => ({
  code,
  category,
  name,
  shortName: name,
  description,
  picture: '',
  sortIndex: index + 1,
  vegMeal: String(diet === 'veg'),
  equipmentTypes: ['73H-186', '7M8-189', '73G-A04', '340-313', 'DH8-90A'],
}));

/**
 * Keeps the order of the rows.
 */
const codesOf = (rows: readonly MealRow[]) => rows.map(([code]) => code);
const bundleMeals = codesOf(withBundles);
/**
 * What remains depends on the imported codes, not on the category: a new bundle meal counts as a
 * sandwich here unless `TARLA_MAX_CODES` names it.
 */
const bundleSandwiches = bundleMeals.filter((code) => !TARLA_MAX_CODES.includes(code));
const flexMeals = codesOf(withFlex);

/** Tells the app which meals come with which fare or bundle. */
export const includedMeals = {
  mealsCodeForTMAX50Mins: bundleMeals,
  mealsCodeForTPLUS50Mins: bundleMeals,
  mealsCodeForSEATMEALCOMBO50Mins: [...bundleMeals, ...SEAT_MEAL_COMBO_MEALS],
  mealCodeForCORPLTCGOVT: [...bundleSandwiches, ...codesOf(withGovernmentFares)],
  mealsCodeForTarlaFlexRemovedFirstLeg: TARLA_MAX_CODES,
  mealsCodeForTarlaFlexRemovedOtherLeg: [...bundleMeals, ...flexMeals],
  mealsCodeForTMAXAbove75Mins: TARLA_MAX_CODES,
  tarlaFlexComplementaryMeals: [...bundleSandwiches, ...flexMeals],
};
