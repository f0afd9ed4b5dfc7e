import { eventChannel } from 'redux-saga';
import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { lastRequest } from '#/platform/lastRequest';
import type { ErrorRecord } from '#/types/errorRecord';
import { clientApi } from '#/utils/clientApi';
import { MINUTE } from '#/utils/durations';
import { forgetVisit } from '#/utils/forgetVisit';
import * as actions from '../model/actions';
import type { AppState } from '../model/appState';
import * as types from '../model/constants';
import { selectApp, selectAuthorization } from '../model/selectors';

/** How long a worker that was refused may take to begin a new session. */
const RENEWAL_START = 100;

/** Settles when the client has seen no request for the length of the inactivity period: with the end of that. */
const inactivity = () =>
  new Promise<number>((resolve) => {
    globalThis.tokenExpiredCallBack = resolve;
  });

/** Lasts until the next session, whatever other sign-ins are tried meanwhile. */
export function* watchInactivity() {
  const sessionEndTime = (yield* call(inactivity)) + types.TOKEN_WARNING_BUFFER_MINUTES * MINUTE;
  yield* put(actions.warnOfSessionEnd({ sessionEndTime }));
  yield* delay(sessionEndTime - Date.now());
  forgetVisit();
}

export const usesInOtherTabs = () => eventChannel<true>((tell) => lastRequest.watchOtherTabs(() => tell(true)));

/** Using the app in one tab ends the warning in all others. */
export function* endWarning() {
  const { sessionTimer, authorizationToken } = yield* select(selectApp);
  const isWarning = sessionTimer.isOn && Number(sessionTimer.sessionEndTime) > Date.now();
  if (isWarning && authorizationToken.value) yield* put(actions.setSession(authorizationToken.value));
}

/** Tells each time the backend refuses a request because the session has ended. */
export const endedSessions = () =>
  eventChannel<true>((tell) => {
    const hear = (refusal: Partial<ErrorRecord> | null) => {
      if (refusal?.status === types.SESSION_EXPIRED) tell(true);
    };
    clientApi.refusalListeners.add(hear);
    return () => clientApi.refusalListeners.delete(hear);
  });

/** A payment has arrived without a booking, and the page shows how to get it. */
const isBookingOwed = ({ prePayment }: AppState) => prePayment?.retryPayment;

/** Says that the session has ended, if there was one, unless the worker that was refused renews it at once. */
export function* tellSessionEnd() {
  const { isAuthenticated } = yield* select(selectAuthorization);
  if (!isAuthenticated) return;
  const { isRenewed } = yield* race({ isRenewed: take(types.AUTHENTICATE_TOKEN), isOver: delay(RENEWAL_START) });
  if (isRenewed || (yield* select(isBookingOwed))) return;
  yield* put(actions.warnOfSessionEnd({ sessionEndTime: types.SESSION_IS_OVER }));
  forgetVisit();
}
