import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { sendOtp, verifyOtp } from '#/api/accounts';
import { retrieveBooking } from '#/api/openBooking';
import { updateAndCommitPrimaryContact } from '#/api/tripChanges';
import { authenticateToken } from '#/features/App/model/actions';
import WebCheckIn from '#/features/WebCheckIn';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { noNetwork, refusal, startTestApp, type TestApp } from '#/testing/startTestApp';
import { DAY } from '#/utils/durations';
import { createBackend } from '../../../../backend';
import Trips from '..';
import { entriesOf, getContactNewObj } from '../ContactDetails/contactEntries';
import { updatePrimaryContact } from '../model/actions';

afterEach(() => jest.useRealTimers());

const PAGES = { '/trips/*': <Trips /> };

async function open(address: string, fails?: { readonly at: string; readonly how: () => Response }) {
  const app = await startTestApp({ signedOn: true });
  if (fails) app.meet((path) => (path.includes(fails.at) ? fails.how() : undefined));
  return { app, ...(await openPages(app, PAGES, address)) };
}

const details = (pnr: string) => `/trips/details?pnr=${pnr}&last=Sharma`;

test('a trip that is closed while it loads is not opened after all', async () => {
  const { app, go } = await open('/trips');
  let answer: () => void = () => undefined;
  app.meet((path, carryOut) =>
    path.endsWith('/retrieveBookingByPNR')
      ? new Promise((resolve) => {
          answer = () => resolve(carryOut());
        })
      : undefined,
  );
  await go(details('ONEWAY'));
  await waitFor(() => expect(app.sentTo('/retrieveBookingByPNR')).toHaveLength(1));
  await go('/trips');
  await act(async () => answer());
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(app.state().trips.bookingByPNR).toEqual({});
  expect(navigation.location().pathname).toBe('/trips');
});

test.each([
  ['the trip', '/retrieveBookingByPNR', 'ONEWAY'],
  ['its rate of exchange', '/currencyConverter', 'DIRHAM'],
])('without an answer on %s it can be loaded again', async (_, at, pnr) => {
  const { app } = await open(details(pnr), { at, how: noNetwork });
  const again = await screen.findByText('Load Again');
  expect(app.state().app.errorList).toMatchObject([{ title: 'Network Error' }]);
  app.meet(() => undefined);
  fireEvent.press(again);
  expect(await screen.findByText('Total Fare')).toBeTruthy();
});

test('a trip is looked up by the name as it was typed, then as the app books it', async () => {
  await open('/trips');
  fireEvent.changeText(await screen.findByLabelText('Enter PNR / Ticket Number'), 'ONEWAY');
  fireEvent.changeText(screen.getByLabelText('Last Name'), "Shar'ma ");
  fireEvent.press(screen.getByTestId('using-name-action-btn'));
  await screen.findByText('Total Fare');
  const addresses = jest.mocked(fetch).mock.calls.map(([address]) => String(address));
  const names = addresses.flatMap((address) => new URL(address).searchParams.get('lastName') ?? []);
  expect(names.slice(-2)).toEqual(["Shar'ma", 'Sharma']);
});

test('a refused rate of exchange is not blamed on what was typed', async () => {
  const { app } = await open(details('DIRHAM'), { at: '/currencyConverter', how: () => refusal(400) });
  await screen.findByText('Load Again');
  expect(app.state().app.errorList[0]?.description).toContain('convert the prices of your trip to AED');
});

const signIn = ({ dispatch }: TestApp, username = '919876543210') =>
  new Promise((resolve) => dispatch(authenticateToken({ username, password: 'Velora@123', resolve })));

test('a list that could not be loaded does not say that there are no trips', async () => {
  const { app, go } = await open('/trips/upcoming', { at: '/booking/user', how: () => refusal(500) });
  const again = await screen.findByText('Load Again');
  app.meet(() => undefined);
  fireEvent.press(again);
  // Nor does it say so to a guest, whose trips nobody knows.
  await waitFor(() => expect(navigation.location().pathname).toBe('/trips'));
  await act(() => signIn(app, '919812345678'));
  await go('/trips/upcoming');
  expect(await screen.findByText('There are no upcoming trips')).toBeTruthy();
});

test('a page that doesn’t exist shows no list of trips beside its notice', async () => {
  await open('/trips/upcoming/next');
  expect(await screen.findByText('You arrived early!')).toBeVisible();
  expect(screen.queryByText('Completed')).toBeNull();
});

test('a change that ends late, when the list shows already, has it read again', async () => {
  const app = await startTestApp({ signedOn: true });
  await signIn(app);
  const { go } = await openPages(app, PAGES, details('ONEWAY'));
  const contact = await waitFor(() => app.state().trips.bookingByPNR.contacts?.P ?? fail());
  let answer: () => void = () => undefined;
  app.meet((path, carryOut) =>
    path.includes('/contact')
      ? new Promise((resolve) => {
          answer = () => resolve(carryOut());
        })
      : undefined,
  );
  act(() => void app.dispatch(updatePrimaryContact(getContactNewObj(contact, entriesOf(contact)))));
  await go('/trips/upcoming');
  const isFull = () => waitFor(() => expect(app.state().trips.userBookings.length).toBeGreaterThan(0));
  await isFull();
  const before = app.sentTo('/booking/user').length;
  await act(async () => answer());
  await waitFor(() => expect(app.sentTo('/booking/user')).toHaveLength(before + 1));
  await isFull();
  expect(screen.queryByText('There are no upcoming trips')).toBeNull();
});

const proveNumber = async (mobile: string) => {
  const request = { userId: `+91${mobile}`, smsType: 'UPDATECONTACTS' as const, templateId: 34 };
  await sendOtp(request);
  await verifyOtp({ ...request, otp: '246810' });
};

test.each([
  ['is kept beside a new number', { email: 'new@example.com' }, { mobile: '9876500001' }, false],
  [
    'stays where it is the number, which the code did not prove',
    { mobile: '9876500001' },
    { email: 'new@example.com' },
    true,
  ],
])('what another device has changed of a contact %s', async (_, theirs, ours, isRefused) => {
  const app = await startTestApp({ signedOn: true });
  await openPages(app, PAGES, details('ONEWAY'));
  const contact = await waitFor(() => app.state().trips.bookingByPNR.contacts?.P ?? fail());
  const changeOf = (changes: object) => getContactNewObj(contact, { ...entriesOf(contact), ...changes });
  const trip = await retrieveBooking({ pnr: 'ONEWAY', lastName: 'Sharma' });
  await proveNumber({ ...entriesOf(contact), ...theirs }.mobile);
  await updateAndCommitPrimaryContact(trip, changeOf(theirs));

  await proveNumber({ ...entriesOf(contact), ...ours }.mobile);
  act(() => void app.dispatch(updatePrimaryContact(changeOf(ours))));
  await waitFor(() => expect(app.state().app.errorList).toHaveLength(1));
  const isTold = app.state().app.errorList[0]?.status === 'trip_changed';
  expect(isTold).toBe(isRefused);
  const now = entriesOf(app.state().trips.bookingByPNR.contacts?.P ?? contact);
  expect(now).toMatchObject(isRefused ? theirs : { ...theirs, ...ours });
});

test('a contact that reached the trip of another tab is not told as a success', async () => {
  jest.useFakeTimers(); // this tab itself would wait for the change
  const app = await startTestApp({ signedOn: true });
  await openPages(app, PAGES, details('ONEWAY'));
  const contact = await waitFor(() => app.state().trips.bookingByPNR.contacts?.P ?? fail());
  await proveNumber('9876500001');
  app.meet(async (path, carryOut) => {
    if (!path.endsWith('/primaryContact')) return undefined;
    await retrieveBooking({ pnr: 'RETURN', lastName: 'Sharma' });
    return carryOut();
  });
  act(
    () =>
      void app.dispatch(
        updatePrimaryContact(getContactNewObj(contact, { ...entriesOf(contact), mobile: '9876500001' })),
      ),
  );
  await waitFor(() => expect(app.state().app.errorList).toMatchObject([{ title: 'Your trip has not changed' }]));
});

test.each(['/trips', '/checkin', '/checkin/checkinable-trips'])(
  'a member whose trips could not be loaded can load them again on %s',
  async (address) => {
    const app = await startTestApp({ signedOn: true });
    await signIn(app);
    app.meet((path) => (path.endsWith('/booking/user') ? noNetwork() : undefined));
    await openPages(app, { ...PAGES, '/checkin/*': <WebCheckIn /> }, address);
    const again = await screen.findByText('Load Again');
    app.meet(() => undefined);
    fireEvent.press(again);
    expect((await screen.findAllByText('Check-in')).length).toBeGreaterThan(0);
    expect(screen.queryByText('Your trips could not be loaded.')).toBeNull();
  },
);

test('a fare whose hold is over cannot be paid any more', async () => {
  let time = Date.now();
  const backend = createBackend({ now: () => new Date(time) });
  const app = await startTestApp({ signedOn: true, backend });
  time += 3 * DAY;
  await openPages(app, PAGES, details('ONHOLD'));
  expect(await screen.findByText(/The booking has ended/)).toBeVisible();
  expect(screen.queryByText('Pay')).toBeNull();
});
