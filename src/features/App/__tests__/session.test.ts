import { readOpenBooking, retrieveBooking } from '#/api/openBooking';
import { setTravellersBooking } from '#/features/BookingPage/model/actions';
import { bookingPageReducer } from '#/features/BookingPage/model/reducer';
import { attachRouter } from '#/platform/navigation';
import { noNetwork, refusal, startTestApp } from '#/testing/startTestApp';
import { shownBooking } from '#/utils/booking/shownBooking';
import { shownInHistory } from '#/utils/booking/shownInHistory';
import { takePassword } from '#/utils/passwordHandover';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';

const priya = { username: 'priya.sharma@example.com', password: 'Velora@123' };

beforeEach(() => {
  attachRouter({
    state: { location: { pathname: '/', search: '', hash: '', state: null, key: '' } },
    subscribe: jest.fn(),
    navigate: jest.fn(),
  });
  jest.useFakeTimers();
  storageUtils.storeUserDetails('');
});

async function startSignedIn() {
  const app = await startTestApp();
  app.dispatch(actions.authenticateToken(priya));
  await app.until(({ app: { isLoggedIn } }) => isLoggedIn);
  return app;
}

test('a sign-in loads the member, who is still signed in at the next start', async () => {
  const { backend } = await startSignedIn();
  const app = await startTestApp({ backend });
  app.dispatch(actions.authenticateToken({}));
  await app.until(({ app: { isLoggedIn } }) => isLoggedIn);
  expect(app.state().app.currentUserInfo.name?.first).toBe('Priya');
  expect(app.state().app.loading.getUserInfo).toBe(false);
  const { authorizationToken, userTokenDetails } = app.state().app;
  expect(userTokenDetails).toEqual({ userToken: expect.anything(), authToken: authorizationToken.value });
});

test.each([
  ['a wrong password', { ...priya, password: 'wrong' }, 'Invalid Password'],
  ['a password in another script', { ...priya, password: 'पासवर्ड@1A' }, 'Invalid Password'],
  ['an unknown member', { ...priya, username: 'nobody@example.com' }, 'Invalid Username/Password'],
])('%s is told and leaves the visitor a guest', async (_, credentials, title) => {
  const app = await startTestApp();
  const resolve = jest.fn();
  app.dispatch(actions.authenticateToken({ ...credentials, resolve }));
  await app.until(({ app: { error } }) => error);
  expect(app.state().app.errorList).toEqual([expect.objectContaining({ title })]);

  await jest.advanceTimersByTimeAsync(2_000);
  await app.until(({ app: { authorizationToken } }) => authorizationToken.isAuthenticated);
  expect(app.state().app.isLoggedIn).toBe(false);
  expect(app.state().app.errorList).toHaveLength(1);
  expect(resolve).not.toHaveBeenCalled();
});

test.each([
  ['that finds no network', noNetwork, { title: 'Network Error' }],
  ['refused for another reason', () => refusal(423, 'Account locked'), { description: 'Account locked' }],
])('a sign-in %s says so', async (_, trouble, notice) => {
  const app = await startTestApp();
  app.meet(trouble);
  app.dispatch(actions.authenticateToken(priya));
  await app.until(({ app: { error } }) => error);
  expect(app.state().app.errorList).toEqual([expect.objectContaining(notice)]);
});

test('a temporary password must be replaced, and reaches only the next screen', async () => {
  const app = await startTestApp();
  const username = 'rohan.verma@example.com';
  const resolve = jest.fn();
  app.dispatch(actions.authenticateToken({ username, password: 'Temporary@1', resolve }));
  await app.until(({ app: { resetPasswordActive } }) => resetPasswordActive);
  expect(resolve).toHaveBeenCalledWith({ isResetPassword: true, username });
  expect(app.state().app.authorizationToken.isAuthenticated).toBe(false);
  expect([takePassword(), takePassword()]).toEqual(['Temporary@1', '']);
});

test.each([
  ['without network', noNetwork],
  ['with a backend in trouble', () => refusal(503, 'Service Unavailable')],
])('a start %s is told on the home screen, keeps the member and asks again', async (_, trouble) => {
  const { backend } = await startSignedIn();
  const app = await startTestApp({ backend });
  app.meet(trouble);
  app.dispatch(actions.authenticateToken({}));
  await app.until(({ app: { errorList } }) => errorList.some(({ title }) => title === 'Network Error'));

  app.meet(() => undefined);
  await jest.advanceTimersByTimeAsync(2_000);
  await app.until(({ app: { isLoggedIn } }) => isLoggedIn);
  expect(app.state().app.currentUserInfo.name?.first).toBe('Priya');
  expect(app.state().app.errorList).toEqual([]);
});

test('a member whose stored sign-in is refused goes on as a guest, also when the token is renewed silently', async () => {
  const app = await startSignedIn();
  app.store.inject('booking', bookingPageReducer);
  app.dispatch(setTravellersBooking(await retrieveBooking({ pnr: 'ONEWAY', lastName: 'Sharma' })));
  let requests = 0;
  app.meet(() => (++requests === 1 ? refusal(401, 'The sign-in has expired') : undefined));
  app.dispatch(actions.authenticateToken({ refreshTokenSilently: true }));
  await app.until(({ app: { errorList } }) => errorList.some(({ title }) => title === 'You have been logged out'));
  expect(JSON.stringify(app.state())).not.toMatch(/Priya|ONEWAY/);
  await expect(storageUtils.retrieveUserDetails()).resolves.toBeNull();
});

test.each([
  [401, 'The password was changed', false],
  [500, 'AgentNotFound', false],
  [429, 'Too many requests', true],
])(
  'a member who comes back and is refused once with %s keeps the open booking',
  async (status, statusText, isMember) => {
    const { backend } = await startSignedIn();
    await retrieveBooking({ pnr: 'ONEWAY', lastName: 'Sharma' });
    const app = await startTestApp({ backend });
    let requests = 0;
    app.meet(() => (++requests === 1 ? refusal(status, statusText) : undefined));
    app.dispatch(actions.authenticateToken({}));
    await jest.advanceTimersByTimeAsync(2_000);
    await app.until(
      ({ app: { authorizationToken, loading } }) => authorizationToken.isAuthenticated && !loading.getUserInfo,
    );
    expect(app.state().app.isLoggedIn).toBe(isMember);
    expect((await readOpenBooking()).recordLocator).toBe('ONEWAY');
  },
);

test('a guest whose stored token is refused gets a new one', async () => {
  const app = await startTestApp({ signedOn: true });
  const { value: storedToken } = app.state().app.authorizationToken;
  const sentToken = () => new Headers(jest.mocked(fetch).mock.lastCall?.[1]?.headers).get('Authorization');
  app.meet(() => (sentToken() === storedToken ? refusal(401, 'The session is over') : undefined));
  await new Promise<void>((resolve) => app.dispatch(actions.authenticateToken({ resolve: () => resolve() })));
  expect(app.state().app.authorizationToken.value).not.toBe(storedToken);
});

test('a silent renewal in the middle of a start does not lose the member', async () => {
  const { backend } = await startSignedIn();
  const app = await startTestApp({ backend });
  app.dispatch(actions.authenticateToken({}));
  await app.until(({ app: { authorizationToken } }) => authorizationToken.isAuthenticated);
  app.dispatch(actions.authenticateToken({ refreshTokenSilently: true }));
  await app.until(({ app: { loading } }) => !loading.getUserInfo);
  expect(app.state().app.isLoggedIn).toBe(true);
});

test('the end of the session is announced after 13 minutes without a request, until the token is renewed', async () => {
  const app = await startSignedIn();
  await jest.advanceTimersByTimeAsync(779_000);
  expect(app.state().app.sessionTimer.isOn).toBe(false);
  await jest.advanceTimersByTimeAsync(2_000);
  expect(app.state().app.sessionTimer.isOn).toBe(true);

  app.meet(noNetwork);
  app.dispatch(actions.authenticateToken({ refreshTokenSilently: true }));
  await jest.advanceTimersByTimeAsync(100);
  app.meet(() => undefined);
  app.dispatch(actions.authenticateToken({ refreshTokenSilently: true }));
  expect(app.state().app.loading.getUserInfo).toBe(false);
  await app.until(({ app: { sessionTimer } }) => !sessionTimer.isOn);
  expect(app.state().app.isLoggedIn).toBe(true);
});

test('a session that the backend has ended is told at once, in place of the notice of what it refused', async () => {
  const app = await startSignedIn();
  app.meet((path) => (path.endsWith('/createWallet') ? refusal(440, 'The session has expired') : undefined));
  app.dispatch(actions.enableTarlaClub());
  await jest.advanceTimersByTimeAsync(200);
  expect(app.state().app).toMatchObject({ errorList: [], sessionTimer: { isOn: true, sessionEndTime: 0 } });
  await jest.advanceTimersByTimeAsync(781_000);
  expect(app.state().app.sessionTimer.sessionEndTime).toBe(0);
});

test('whoever has just opened the app hears of no session that has ended', async () => {
  const app = await startTestApp();
  app.meet(async (path, carryOut) => {
    if (!path.endsWith('/token')) return refusal(440, 'The session has expired');
    await new Promise((resolve) => setTimeout(resolve, 50));
    return carryOut();
  });
  app.dispatch(actions.authenticateToken({}));
  await expect(readOpenBooking()).rejects.toHaveProperty('status', 440);
  await jest.advanceTimersByTimeAsync(50);
  await app.until(({ app: { authorizationToken } }) => authorizationToken.isAuthenticated);
  await jest.advanceTimersByTimeAsync(200);
  expect(app.state().app.sessionTimer.isOn).toBe(false);
});

test('a refused sign-in leaves the watch over the session as it was', async () => {
  const app = await startTestApp({ signedOn: true });
  await new Promise<void>((reject) => {
    app.dispatch(actions.authenticateToken({ ...priya, password: 'wrong', reject }));
  });
  await jest.advanceTimersByTimeAsync(781_000);
  expect(app.state().app.sessionTimer.isOn).toBe(true);
});

test('a member whose record cannot be read again stays signed in', async () => {
  const app = await startSignedIn();
  app.meet(() => refusal(500, 'Try later'));
  app.dispatch(actions.getCurrentUserInfo());
  await app.until(({ app: { loading } }) => !loading.tarlaClub);
  expect(app.state().app.currentUserInfo.name?.first).toBe('Priya');
});

test.each([
  ['the member asks for', actions.logoutCurrentUser()],
  ["the club's switch brings about", actions.authenticateToken({ disableTarlaClubAPI: true })],
])('a failed log-out that %s is told, and leaves the member signed in', async (_, logOut) => {
  const app = await startSignedIn();
  app.meet(() => refusal(500, 'Try later'));
  app.dispatch(logOut);
  await app.until(({ app: { errorList } }) => errorList.length > 0);
  expect(app.state().app).toMatchObject({ isLoggedIn: true, loading: { logout: false, getUserInfo: false } });
  expect(app.state().app.errorList).toEqual([expect.objectContaining({ id: 'user_logout' })]);

  app.meet(() => undefined);
  app.dispatch(actions.logoutCurrentUser());
  await app.until(({ app: { isLoggedIn } }) => !isLoggedIn);
  await expect(storageUtils.retrieveUserDetails()).resolves.toBeNull();
});

test('a stranger whose link a guest has followed gets nothing of the account that the guest signs in to', async () => {
  const app = await startTestApp({ signedOn: true });
  const stranger = { Authorization: String(app.state().app.authorizationToken.value) };
  await retrieveBooking({ pnr: 'ONEWAY', lastName: 'Sharma' });
  app.dispatch(actions.authenticateToken(priya));
  await app.until(({ app: { isLoggedIn } }) => isLoggedIn);

  expect((await readOpenBooking()).recordLocator).toBe('ONEWAY');
  const spy = async (path: string) => {
    const answer = await app.backend.fetch(new Request(`http://velora.example/api/v1/${path}`, { headers: stranger }));
    return answer.json();
  };
  expect(await spy('profile/currentUserInfo')).toEqual({ data: {} });
  expect((await spy('booking/getCurrent')).data ?? null).toBeNull();
});

const orderAtBank = {
  orderId: 'VL1',
  paymentMethodCode: 'CARD',
  isHandedOver: true,
  sale: { recordLocator: null, createdDate: '', modifiedDate: '', journeyKeys: [], paid: 0 },
};

test('a member who is at the bank when the club closes is logged out once the payment is done', async () => {
  const app = await startSignedIn();
  await storageUtils.setJuspayOrderId({ ...orderAtBank, handedOverAt: Date.now() });
  await new Promise<void>((resolve) => {
    app.dispatch(actions.authenticateToken({ disableTarlaClubAPI: true, resolve: () => resolve() }));
  });
  expect(app.state().app.isLoggedIn).toBe(true);

  await storageUtils.forgetJuspayOrder('VL1');
  app.dispatch(actions.authenticateToken({ disableTarlaClubAPI: true }));
  await app.until(({ app: { isLoggedIn } }) => !isLoggedIn);
});

test('a log-out leaves nothing of the member, and is asked about while a payment is not settled', async () => {
  const app = await startSignedIn();
  app.store.inject('booking', bookingPageReducer);
  const trip = { pnr: 'ONEWAY', lastName: 'Sharma' };
  const booking = await retrieveBooking(trip);
  app.dispatch(setTravellersBooking(booking));
  shownInHistory.keep(shownBooking(booking));
  await storageUtils.setJuspayOrderId(orderAtBank);
  app.meet((path) => (path.endsWith('/VL1') ? refusal(503) : undefined));
  app.dispatch(actions.logoutCurrentUser());
  await app.until(({ app: { isLogOutDoubtful } }) => isLogOutDoubtful);
  expect(app.state().app).toMatchObject({ isLoggedIn: true, loading: { logout: false } });

  app.dispatch(actions.logoutCurrentUser({ isSure: true }));
  await app.until(({ app: { errorList } }) => errorList.length > 0);
  expect(JSON.stringify(app.state())).not.toMatch(/Priya|ONEWAY/);
  expect(shownInHistory.find()).toBeUndefined();
  await expect(readOpenBooking()).rejects.toHaveProperty('status');
  expect((await retrieveBooking(trip)).recordLocator).toBe('ONEWAY');
  await storageUtils.forgetJuspayOrder('VL1');
});

test('whoever signs in where another member was finds nothing of that member', async () => {
  const app = await startSignedIn();
  app.store.inject('booking', bookingPageReducer);
  app.dispatch(setTravellersBooking(await retrieveBooking({ pnr: 'ONEWAY', lastName: 'Sharma' })));
  app.dispatch(actions.authenticateToken({ username: 'arjun.mehta@example.com', password: 'Velora@123' }));
  await app.until(({ app: { currentUserInfo } }) => currentUserInfo.name?.first === 'Arjun');
  expect(JSON.stringify(app.state())).not.toMatch(/Priya|ONEWAY/);
});
