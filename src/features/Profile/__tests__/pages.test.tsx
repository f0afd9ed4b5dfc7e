/*
 * Opens the profile pages on a test app and works them as a member would, by pressing and typing.
 * Each test first signs a member in or leaves a guest, then bends single answers of the backend
 * through `meet`, and reads the screen, the address or the requests sent. An answer of undefined
 * from `meet` leaves the request to the backend.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { authenticateToken } from '#/features/App/model/actions';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { refusal, startTestApp, type TestApp } from '#/testing/startTestApp';
import { storageUtils } from '#/utils/storageUtils';
import Profile from '..';

const open = (app: TestApp, address: string) => openPages(app, { '/profile/*': <Profile /> }, address);
const pathname = () => navigation.location().pathname;

const priya = { username: '919876543210', password: 'Velora@123' };

// The stored sign-in outlives a single test app, which the first test makes use of, so each test
// has to begin with an empty store.
beforeEach(() => storageUtils.storeUserDetails(''));

test('a member who comes back on a slow line stays on the page, a guest is led to the sign-in and back', async () => {
  const app = await startTestApp({ signedOn: true });
  await new Promise((resolve) => app.dispatch(authenticateToken({ ...priya, resolve })));

  // The second app shares the backend and the device's storage with the first, as after a restart.
  // Signing in with empty data therefore picks up the stored member.
  const again = await startTestApp({ backend: app.backend });
  let answerMember = () => {};
  // Holds back the member's record until answerMember is called. Until then the session is
  // authenticated but the member unknown, and the guard must wait rather than send the visitor
  // away.
  again.meet((path) =>
    path.endsWith('/currentUserInfo')
      ? new Promise((resolve) => {
          answerMember = () => resolve(undefined);
        })
      : undefined,
  );
  again.dispatch(authenticateToken({}));
  await again.until(({ app: { authorizationToken } }) => authorizationToken.isAuthenticated);
  await open(again, '/profile/claimed-pnr-status');
  expect(pathname()).toBe('/profile/claimed-pnr-status');
  await act(async () => answerMember());
  expect(await screen.findByText('No PNR history', undefined, { timeout: 5000 })).toBeTruthy();

  // Emptying the storage makes the next app a guest's, whose wanted page has to travel along as
  // redirectTo.
  storageUtils.storeUserDetails('');
  await open(await startTestApp({ signedOn: true }), '/profile/claimed-pnr-status');
  await waitFor(() => expect(pathname()).toBe('/profile/sign-in'));
  expect(navigation.location().state).toEqual({ redirectTo: '/profile/claimed-pnr-status' });
});

test('a list that could not be loaded is not called empty, and loads at the next try', async () => {
  const app = await startTestApp({ signedOn: true });
  await new Promise((resolve) => app.dispatch(authenticateToken({ ...priya, resolve })));
  app.meet((path) => (path.endsWith('/getLoyaltyPointTransactions') ? refusal(500) : undefined));
  await open(app, '/profile/transactions');
  const loadAgain = await screen.findByText('Load Again', undefined, { timeout: 5000 });
  expect(screen.queryByText('No transactions found')).toBeNull();
  // The backend answers again from here, so the press alone has to bring the rows.
  app.meet(() => undefined);
  fireEvent.press(loadAgain);
  expect((await screen.findAllByText('TC Points Earned')).length).toBeGreaterThan(0);
});

test('a member whose stored sign-in no longer holds is asked to sign in again, and comes back', async () => {
  const app = await startTestApp({ signedOn: true });
  await new Promise((resolve) => app.dispatch(authenticateToken({ ...priya, resolve })));
  await open(app, '/profile/edit');
  await screen.findByDisplayValue('Priya', undefined, { timeout: 5000 });
  let refusals = 1;
  // The count falls with each token request: the first is refused with 401, later ones pass. The
  // stored sign-in is thus lost, while the app can still get a token afterwards.
  app.meet((path) => (path.endsWith('/token') && refusals-- > 0 ? refusal(401) : undefined));
  await act(async () => void app.dispatch(authenticateToken({ refreshTokenSilently: true })));
  await waitFor(() => expect(pathname()).toBe('/profile/sign-in'));
  expect(navigation.location().state).toEqual({ redirectTo: '/profile/edit' });
});

// 701234567 with the country AF is sent as 93701234567. After "Edit Details" nothing is typed
// again, so the second request equals the first only if the stored digits were split back into the
// same country and number. Otherwise the prefix could be doubled or lost.
test('a claim can be corrected: a number from abroad stands there with its country', async () => {
  const app = await startTestApp({ signedOn: true });
  await new Promise((resolve) => app.dispatch(authenticateToken({ ...priya, resolve })));
  await open(app, '/profile/tarlaClub');
  fireEvent.changeText(
    await screen.findByLabelText('Enter PNR / Ticket Number', undefined, { timeout: 5000 }),
    'FLOWN1',
  );
  fireEvent.press(screen.getByTestId('claim-pnr-submit'));
  fireEvent.press(await screen.findByTestId('claim-Priya'));
  fireEvent.press(screen.getByTestId('claim-country'));
  fireEvent.press(await screen.findByTestId('country-AF'));
  fireEvent.changeText(screen.getByLabelText('TarlaClub Member ID - Mobile'), '701234567');
  fireEvent.press(screen.getByTestId('claim-points'));
  fireEvent.press(await screen.findByText('Edit Details'));
  fireEvent.press(screen.getByTestId('claim-Priya'));
  fireEvent.press(screen.getByTestId('claim-points'));
  await waitFor(() => expect(app.sentTo('/claimPnr')).toHaveLength(2));
  const [first, second] = app.sentTo('/claimPnr');
  expect(first).toMatchObject({ passengerList: [{ Mobile: '93701234567' }] });
  expect(second).toEqual(first);
});
