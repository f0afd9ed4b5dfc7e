import { lazyPart } from '#/components/lazyScreen';
import { nextFromList } from './model/next/fromList';
import { nextFromMeals, nextFromSeatMap, nextFromWheelChair } from './model/next/fromScreens';
import { type NextStep, type Situation, toList } from './model/next/step';
import type { BagType } from './model/rules/bags';

interface AddonRoute {
  /** Below the page's own path. */
  readonly path: string;
  readonly title: string;
  readonly backTestID: string;
  /** The button that leads on, and where to. */
  readonly next: {
    readonly text: string;
    readonly subText?: string;
    readonly decide: (situation: Situation) => NextStep;
  };
  readonly Screen: ReturnType<typeof lazyPart>;
}

const REVIEW = { text: 'Review & Pay', subText: 'Next:' };
const NEXT = { text: 'Next', decide: () => toList };

export const list: AddonRoute = {
  path: '',
  title: 'Add-ons',
  backTestID: 'addons-back-btn',
  next: { ...REVIEW, decide: nextFromList },
  Screen: lazyPart(() => import('./AddonsList')),
};

// Also where the add-ons are loaded ahead.
list.Screen.preload();

const bagScreen = (type: BagType) =>
  lazyPart(async () => {
    const { BagScreen } = await import('./Bags');
    return { default: () => <BagScreen type={type} /> };
  });

/** The screens that the list leads to. They lead back to it. */
export const addonRoutes: readonly AddonRoute[] = [
  {
    path: 'seatmap',
    title: 'Seat Selection',
    backTestID: 'seatmap-back-btn',
    next: { ...NEXT, decide: nextFromSeatMap },
    Screen: lazyPart(() => import('./SeatMap')),
  },
  {
    path: 'meals',
    title: 'Preferred Meals',
    backTestID: 'meals-back-btn',
    next: { ...NEXT, decide: nextFromMeals },
    Screen: lazyPart(() => import('./Meals')),
  },
  {
    path: 'excessbaggage',
    title: 'Excess Checked-in Baggage',
    backTestID: 'excess-baggage-back-btn',
    next: NEXT,
    Screen: bagScreen('baggage'),
  },
  {
    path: 'additionalBaggage',
    title: 'Additional Checked-in Baggage',
    backTestID: 'additional-baggage-back-btn',
    next: { ...NEXT, ...REVIEW },
    Screen: bagScreen('additionalBaggage'),
  },
  {
    path: 'carrymoreonboard',
    title: 'Carry More On-board',
    backTestID: 'carry-more-back-btn',
    next: { ...NEXT, ...REVIEW },
    Screen: bagScreen('carrymoreonboard'),
  },
  {
    path: 'checkinbaggage',
    title: 'Check-in Baggage',
    backTestID: 'checkin-baggage-back-btn',
    next: NEXT,
    Screen: bagScreen('checkInBaggage'),
  },
  {
    path: 'wheelChair',
    title: 'Wheel Chair',
    backTestID: 'wheelchair-back-btn',
    next: { ...NEXT, decide: nextFromWheelChair },
    Screen: lazyPart(() => import('./WheelChair')),
  },
];

/** The list stands at every address that no screen has. */
export function findAddonRoute(listPath: string, pathname: string) {
  const [path] = pathname.slice(listPath.length + 1).split('/');
  return addonRoutes.find((route) => route.path === path) ?? list;
}
