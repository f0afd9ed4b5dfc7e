import { select } from 'typed-redux-saga';
import { thisPage } from '#/platform/navigation';
import { selectSale } from '../model/selectors';
import type { PressedSale } from '../model/types';

/** What the page sells, for a press on it. */
export function* pressedSale() {
  const sale = yield* select(selectSale);
  return sale && ({ ...sale, page: thisPage() } satisfies PressedSale);
}
