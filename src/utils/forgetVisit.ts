import { bookedOrders } from './booking/bookedOrders';
import { shownInHistory } from './booking/shownInHistory';
import { orderAtBank } from './orderAtBank';
import { storageUtils } from './storageUtils';

/** Keeps what was typed, and the trips behind a step back, from the next person at this device. */
export function forgetVisit() {
  storageUtils.forgetTypedEntries();
  shownInHistory.forget();
  orderAtBank.write('');
  bookedOrders.forget();
}
