import { type ComponentType, lazy } from 'react';
import type { BagType } from './model/rules/bags';

interface AddonRoute {
  /** Below the page's own path. */
  readonly path: string;
  readonly title: string;
  readonly backTestID: string;
  /** The button that leads on. */
  readonly next: { readonly text: string; readonly subText?: string };
  readonly Screen: ComponentType;
}

const REVIEW = { text: 'Review & Pay', subText: 'Next:' };
const NEXT = { text: 'Next' };

const list: AddonRoute = {
  path: '',
  title: 'Add-ons',
  backTestID: 'addons-back-btn',
  next: REVIEW,
  Screen: lazy(() => import('./AddonsList')),
};

const bagScreen = (type: BagType) =>
  lazy(async () => {
    const { BagScreen } = await import('./Bags');
    return { default: () => <BagScreen type={type} /> };
  });

/** A row for each screen of the add-ons page. Those below the list lead back to it. */
export const addonRoutes: readonly AddonRoute[] = [
  list,
  {
    path: 'seatmap',
    title: 'Seat Selection',
    backTestID: 'seatmap-back-btn',
    next: NEXT,
    Screen: lazy(() => import('./SeatMap')),
  },
  {
    path: 'meals',
    title: 'Preferred Meals',
    backTestID: 'meals-back-btn',
    next: NEXT,
    Screen: lazy(() => import('./Meals')),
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
    next: NEXT,
    Screen: bagScreen('additionalBaggage'),
  },
  {
    path: 'carrymoreonboard',
    title: 'Carry More On-board',
    backTestID: 'carry-more-back-btn',
    next: NEXT,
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
    next: NEXT,
    Screen: lazy(() => import('./WheelChair')),
  },
];

/** An address that no row knows is headed like the list. */
export function findAddonRoute(listPath: string, pathname: string) {
  const [path] = pathname.slice(listPath.length + 1).split('/');
  return addonRoutes.find((route) => route.path === path) ?? list;
}
