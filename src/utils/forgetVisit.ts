import { shownInHistory } from './booking/shownInHistory';
import { storageUtils } from './storageUtils';

/** Whoever comes next finds neither what was typed here nor, by a step back, anybody's trip. */
export function forgetVisit() {
  storageUtils.forgetTypedEntries();
  shownInHistory.forget();
}
