import { type ComponentType, lazy } from 'react';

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
];

/** An address that no row knows is headed like the list. */
export function findAddonRoute(listPath: string, pathname: string) {
  const [path] = pathname.slice(listPath.length + 1).split('/');
  return addonRoutes.find((route) => route.path === path) ?? list;
}
