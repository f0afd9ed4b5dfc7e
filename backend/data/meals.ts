import type { MealCategoryConfig, MealSetting } from '#/types/config';

const SNACKS = 1;
const HOT_MEALS = 2;
const SPECIAL_MEALS = 3;
const BEVERAGES = 4;
const BAR = 5;
const INCLUDED = 6;

export const mealCategories: readonly MealCategoryConfig[] = [
  { id: INCLUDED, title: 'Included meals', sortIndex: 1 },
  { id: HOT_MEALS, title: 'Hot meals', sortIndex: 2 },
  { id: SNACKS, title: 'Sandwiches & snacks', sortIndex: 3 },
  { id: SPECIAL_MEALS, title: 'Special meals', sortIndex: 4 },
  { id: BEVERAGES, title: 'Beverages', sortIndex: 5 },
  { id: BAR, title: 'Bar', sortIndex: 6 },
];

type MealRow = readonly [code: string, category: number, isVegetarian: boolean, name: string, description: string];

const rows: readonly MealRow[] = [
  ['VMAX', INCLUDED, true, 'TarlaMax vegetarian meal', 'Paneer makhani with jeera rice and a dessert'],
  ['NMAX', INCLUDED, false, 'TarlaMax non-vegetarian meal', 'Chicken curry with saffron rice and a dessert'],
  ['VGS1', INCLUDED, true, 'Vegetarian sandwich', 'Cucumber, tomato and cheese in multigrain bread'],
  ['NVS1', INCLUDED, false, 'Non-vegetarian sandwich', 'Chicken tikka in multigrain bread'],
  ['BVG1', INCLUDED, true, 'Beverage of choice', 'Tea, coffee, juice or a soft drink'],
  ['VGML', HOT_MEALS, true, 'Vegetarian meal', 'Vegetable biryani with raita'],
  ['NVML', HOT_MEALS, false, 'Non-vegetarian meal', 'Chicken biryani with raita'],
  ['UPMA', HOT_MEALS, true, 'Masala upma', 'Semolina with vegetables and cashew nuts'],
  ['NOOD', HOT_MEALS, true, 'Cup noodles', 'Noodles with vegetables in a light masala'],
  ['VGSW', SNACKS, true, 'Paneer tikka sandwich', 'Spiced cottage cheese with mint chutney'],
  ['NVSW', SNACKS, false, 'Chicken junglee sandwich', 'Shredded chicken with bell pepper'],
  ['SAMT', SNACKS, true, 'Samosa', 'Two samosas with tamarind chutney'],
  ['COOK', SNACKS, true, 'Cookies', 'Oat and chocolate chip cookies'],
  ['ALMD', SNACKS, true, 'Almonds', 'Roasted and lightly salted'],
  ['CSHW', SNACKS, true, 'Cashew nuts', 'Roasted and lightly salted'],
  ['POPC', SNACKS, true, 'Popcorn', 'Salted popcorn'],
  ['CAKE', SNACKS, true, 'Celebration cake', 'A small chocolate cake, served on board'],
  ['JNML', SPECIAL_MEALS, true, 'Jain meal', 'Vegetables without onion, garlic and roots'],
  ['DBML', SPECIAL_MEALS, true, 'Diabetic meal', 'Steamed vegetables with millet'],
  ['GFVG', SPECIAL_MEALS, true, 'Gluten-free vegetarian meal', 'Lentil dosa with coconut chutney'],
  ['GFNV', SPECIAL_MEALS, false, 'Gluten-free non-vegetarian meal', 'Grilled chicken with vegetables'],
  ['FPML', SPECIAL_MEALS, true, 'Fruit platter', 'Fruit of the season'],
  ['BVG', BEVERAGES, true, 'Beverages', 'Tea, coffee, juice or a soft drink'],
  ['BEER', BAR, true, 'Beer', 'Two cans, 330 ml each'],
  ['MINV', BAR, true, 'Vodka', 'Two miniatures, 50 ml each'],
  ['MINW', BAR, true, 'Whisky', 'Two miniatures, 50 ml each'],
];

export const mealSettings: readonly MealSetting[] = rows.map(
  ([code, category, isVegetarian, name, description], index) => ({
    code,
    category,
    name,
    shortName: name,
    description,
    picture: '',
    sortIndex: index + 1,
    vegMeal: String(isVegetarian),
    equipmentTypes: ['737-189', '73H-189', '7M8-189', '73G-A04', 'DH8-90A'],
  }),
);
