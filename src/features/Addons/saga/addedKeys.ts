import { call, put } from 'typed-redux-saga';
import type { SelectedSsr, SsrOffer } from '#/types/addons';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';

/**
 * The device remembers what was added on it since the booking was opened: only that may be taken away again. Nothing is
 * remembered where no list was started.
 */
function* editKeys(edit: () => Promise<void>) {
  try {
    yield* call(edit);
    yield* put(actions.setCurrentSSRKeys(yield* call(storageUtils.retrieveSSRKeys)));
  } catch {
    // No list was started.
  }
}

const keyFor = (passengerKey: string, details: SsrOffer | SelectedSsr | undefined) =>
  details && 'passengersAvailability' in details
    ? details.passengersAvailability[passengerKey]?.ssrKey
    : details?.ssrKey;

type Addition = ReturnType<typeof actions.addSSR | typeof actions.addSSRHotMeals>;
type Removal = ReturnType<typeof actions.deleteSSR | typeof actions.deleteSSRHotMeals>;

export function* rememberAddition({ data: { currentUserCode, ssrDetails } }: Addition) {
  const isNew = 'passengersAvailability' in ssrDetails;
  const key = isNew && keyFor(currentUserCode, ssrDetails);
  if (key) yield* call(editKeys, () => storageUtils.addSSRKeys(key));
}

export function* forgetRemoval({ data }: Removal) {
  const key = keyFor(data.currentUserCode, data.ssrDetails);
  if (key) yield* call(editKeys, () => storageUtils.deleteSSRKeys(key));
}

export function* forgetRemovals({ data }: ReturnType<typeof actions.deleteMultipleSSRs>) {
  const keys = data.ssrsToBeDeleted.flatMap(({ ssrDetails }) => keyFor(data.currentUserCode, ssrDetails) ?? []);
  yield* call(editKeys, () => storageUtils.deleteSSRKeys(keys));
}
