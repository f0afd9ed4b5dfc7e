import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { noNetwork, refusal, startTestApp, type TestApp } from '#/testing/startTestApp';
import WebCheckIn from '..';

const LONG = { timeout: 20_000 };

async function open(pnr: string, meet?: Parameters<TestApp['meet']>[0]) {
  const app = await startTestApp({ signedOn: true });
  if (meet) app.meet(meet);
  await openPages(app, { '/checkin/*': <WebCheckIn /> }, `/checkin/trip-details?pnr=${pnr}&last=Sharma`);
  return app;
}

const tick = async (name: RegExp) => fireEvent.press((await screen.findAllByRole('checkbox', { name }, LONG))[0] ?? 0);

it('tells the add-ons who was chosen before they open', async () => {
  const { state } = await open('FAMOPN');
  await tick(/Priya/);
  fireEvent.press(screen.getByTestId('trip-details-check-in'));
  await waitFor(() => expect(state().addons.currentBooking.recordLocator).toBe('FAMOPN'), LONG);
  expect(navigation.location().pathname).toBe('/checkin/addons');
});

it('has ticked the only traveller', async () => {
  await open('SINGLE');
  expect(await screen.findByRole('checkbox', { name: /Priya/, checked: true }, LONG)).toBeTruthy();
});

it.each([
  ['refused', () => refusal(404)],
  ['lost', noNetwork],
])('leads to the form when the booking is %s, and says why', async (_, answer) => {
  const { state } = await open('FAMOPN', (path) =>
    /retrieveBookingByPNR|webCheckinRules/.test(path) ? answer() : undefined,
  );
  await waitFor(() => expect(navigation.location().pathname).toBe('/checkin'), LONG);
  expect(state().app.errorList).toHaveLength(1);
});
