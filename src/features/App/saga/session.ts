import { eventChannel } from 'redux-saga';
import { call, cancelled, delay, put, type SagaGenerator, select, spawn } from 'typed-redux-saga';
import { adoptSession, type Credentials, memberCredentials, openSession } from '#/api/members';
import { askToSignIn } from '#/features/Profile/model/signInFlow';
import { navigation } from '#/platform/navigation';
import { watchOtherTabs } from '#/platform/otherTabs';
import type { StoredUserDetails } from '#/types/user';
import { EMPTY } from '#/utils/empty';
import { encodePassword } from '#/utils/encodePassword';
import { errorFrom, errorRecord, isRefusal, NO_ANSWER, notice } from '#/utils/errorItem';
import { identifyVisitor } from '#/utils/fullStory';
import { handOverPassword } from '#/utils/passwordHandover';
import { TOKEN_LOCAL_STORAGE_KEY } from '#/utils/storageKeys';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import * as types from '../model/constants';
import { selectApp, selectAuthorization, selectIsLoggedIn } from '../model/selectors';
import type { TokenRequest } from '../model/types';
import { forgetMember, getCurrentUserInfo, mayHavePaid } from './member';

const FIRST_PAUSE = 2_000;
const LONGEST_PAUSE = 60_000;
const IDENTIFY_DELAY = 3_000;
const WRITING_TIME = 200;
const MEMBER_PAGES = '/profile/';

const REFUSALS = [
  {
    codes: ['not authenticated', 'AgentAuthentication'],
    notice: { title: 'Invalid Password', description: 'Please try again' },
  },
  {
    codes: ['nsk-server:Credentials:Failed', 'No agent found', 'AgentNotFound'],
    notice: { title: 'Invalid Username/Password', description: 'Please try again or signup as a new user' },
  },
];

const SIGN_IN_NOTICE = { id: 'profile_addNewUser' };

/** After typing a password a member hears of every failure, otherwise only of a refusal that they can act on. */
function* tellFailure(failure: unknown, isSigningIn: boolean) {
  const record = errorRecord(failure);
  const refusal = REFUSALS.find(({ codes }) => codes.some((code) => record.statusText?.includes(code)));
  if (!refusal && !isSigningIn) return;
  const notice = refusal?.notice ?? (isRefusal(failure) ? {} : NO_ANSWER);
  yield* put(actions.addError(errorFrom(failure, { ...notice, ...SIGN_IN_NOTICE })));
}

/** The other screens wait for the session and say so themselves. */
function* tellHomeScreen(failure: unknown) {
  if (navigation.location().pathname !== '/') return;
  yield* put(actions.addError(errorFrom(failure, { ...(!isRefusal(failure) && NO_ANSWER), id: 'no_session' })));
}

function credentialsOf(
  { username, password = '', signInType }: TokenRequest,
  member: StoredUserDetails | null,
): { readonly credentials?: Credentials } {
  if (username) return { credentials: { username, password: encodePassword(password), signInType, domain: 'WWW' } };
  return memberCredentials(member);
}

const storedToken = () => storageUtils.retrieveToken().catch(() => null);

function* identifyLater() {
  yield* delay(IDENTIFY_DELAY);
  identifyVisitor();
}

const signedOut = notice('no_member', 'Please log in again', { title: 'You have been logged out' });

/** For a member whose stored sign-in no longer holds. */
function* tellLogOut() {
  const isOnMemberPage = navigation.location().pathname.startsWith(MEMBER_PAGES);
  yield* call(forgetMember, isOnMemberPage ? askToSignIn : undefined);
  yield* put(actions.addError(signedOut));
}

/** What the device kept of the last session. */
interface StoredSession {
  readonly member: StoredUserDetails | null;
  readonly authToken: string | null;
}

function* signOn(request: TokenRequest, { member, authToken }: StoredSession) {
  const { data } = yield* call(
    openSession,
    credentialsOf(request, member),
    authToken,
    request.tokenAliveTime ?? types.TOKEN_WARNING_TIME,
  );
  storageUtils.storeToken(data.token);

  if (data.isResetPassword) {
    handOverPassword(request.password ?? '');
    yield* put(actions.setResetPassword());
    request.resolve?.({ isResetPassword: true, username: request.username });
    return;
  }

  if (request.username) storageUtils.storeUserDetails(data.newUserDetails ?? '', types.USER_DETAILS_EXPIRY_TIME);
  yield* put(actions.setUserTokenDetails({ userToken: data.newUserDetails ?? member, authToken: data.token }));
  yield* put(actions.setSession(data.token));
  yield* spawn(identifyLater);
  if (!request.refreshTokenSilently) {
    if (request.username || member || request.isLoggedIn) yield* call(getCurrentUserInfo);
    else if (yield* select(selectIsLoggedIn)) yield* call(tellLogOut);
    else yield* put(actions.updateUserInfo(EMPTY));
  }
  request.resolve?.();
}

export const otherTabs = () => eventChannel<true>((tell) => watchOtherTabs(TOKEN_LOCAL_STORAGE_KEY, () => tell(true)));

/** All tabs share one session: a sign-in or log-out in another tab holds here too. */
export function* followOtherTab() {
  // The member is written after the token.
  yield* delay(WRITING_TIME);
  const token = yield* call(storedToken);
  const { authorizationToken, isLoggedIn } = yield* select(selectApp);
  if (!token || token === authorizationToken.value) return;
  adoptSession(token);
  yield* put(actions.setSession(token));
  const userToken = yield* call(storageUtils.retrieveUserDetails);
  yield* put(actions.setUserTokenDetails({ userToken, authToken: token }));
  if (userToken) yield* call(getCurrentUserInfo);
  else if (isLoggedIn) yield* call(forgetMember);
}

/** The same request is answered later. */
const TOO_MANY_REQUESTS = 429;

const isRefusedForGood = (failure: unknown) => isRefusal(failure) && errorRecord(failure).status !== TOO_MANY_REQUESTS;

/**
 * A member whom the backend refuses goes on as a guest in the same session: it holds the chosen flights, and what was
 * paid for them. Only a session that is refused itself is given up.
 */
function* signOnOrAsGuest(request: TokenRequest, stored: StoredSession): SagaGenerator<void> {
  const { member, authToken } = stored;
  const isSigningIn = request.username !== undefined;
  try {
    yield* signOn(request, stored);
  } catch (failure) {
    if (request.isAhead) throw failure;
    yield* tellFailure(failure, isSigningIn);
    if (isSigningIn || !(member || authToken) || !isRefusedForGood(failure)) throw failure;
    if (member) storageUtils.storeUserDetails('');
    else storageUtils.forgetToken();
    const asGuest = { ...request, isLoggedIn: false, refreshTokenSilently: false };
    yield* call(signOnOrAsGuest, asGuest, { member: null, authToken: member && authToken });
  }
}

export function* authenticateToken({ data }: ReturnType<typeof actions.authenticateToken>) {
  const isLeaving = data.disableTarlaClubAPI && (yield* call(storageUtils.retrieveUserDetails));
  if (isLeaving && !(yield* call(mayHavePaid))) {
    yield* put(actions.logoutCurrentUser({ isSure: true }));
    return;
  }
  if (data.username) yield* put(actions.deleteErrorItem(SIGN_IN_NOTICE));
  const value = yield* call(storageUtils.retrieveNewExpModalKey);
  yield* put(actions.setNewExpModal({ value }));

  // A silent renewal that ends the worker which still loads the member has to load them itself.
  const { loading } = yield* select(selectApp);
  let request: TokenRequest = { ...data, refreshTokenSilently: data.refreshTokenSilently && !loading.getUserInfo };
  for (let pause = FIRST_PAUSE; ; pause = Math.min(2 * pause, LONGEST_PAUSE)) {
    try {
      const member = request.username === undefined ? yield* call(storageUtils.retrieveUserDetails) : null;
      return yield* signOnOrAsGuest(request, { member, authToken: yield* call(storedToken) });
    } catch (failure) {
      if (!request.refreshTokenSilently) yield* put(actions.sessionFailed());
      request.reject?.();
      const { isAuthenticated } = yield* select(selectAuthorization);
      if (isAuthenticated) return;
      if (pause === FIRST_PAUSE && !request.username) yield* call(tellHomeScreen, failure);
    } finally {
      if (yield* cancelled()) request.reject?.();
    }
    // Most screens wait for the first token; a refused password is not sent again.
    yield* delay(pause);
    if (request.username) request = {};
  }
}
