import { eventChannel } from 'redux-saga';
import { put, select } from 'typed-redux-saga';
import { clientApi } from '#/utils/clientApi';
import { NO_ANSWER } from '#/utils/errorItem';
import { deleteErrorItem } from '../model/actions';
import { selectErrorList } from '../model/selectors';

/** Tells each time something is answered that went unanswered before. */
export const recoveries = () =>
  eventChannel<true>((tell) => {
    clientApi.onRecovery = () => tell(true);
    return () => {
      clientApi.onRecovery = undefined;
    };
  });

/** It would still lie over the page that has come since. */
export function* forgetNetworkError() {
  for (const item of yield* select(selectErrorList)) {
    if (item.title === NO_ANSWER.title) yield* put(deleteErrorItem(item));
  }
}
