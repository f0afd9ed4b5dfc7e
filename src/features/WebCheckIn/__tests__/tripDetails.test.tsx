import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { fetchSeatMaps, syncAddonsWithBooking } from '#/features/Addons/model/actions';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { answer, noNetwork, refusal, startTestApp, type TestApp } from '#/testing/startTestApp';
import WebCheckIn from '..';

const LONG = { timeout: 20_000 };

async function open(pnr: string, meet?: Parameters<TestApp['meet']>[0]) {
  const app = await startTestApp({ signedOn: true });
  if (meet) app.meet(meet);
  await openPages(app, { '/checkin/*': <WebCheckIn /> }, `/checkin/trip-details?pnr=${pnr}&last=Sharma`);
  return app;
}

const tick = async (name: RegExp) => fireEvent.press((await screen.findAllByRole('checkbox', { name }, LONG))[0] ?? 0);

/** Of one traveller, from the choice of passengers on. */
async function sendDetails() {
  await tick(/Priya/);
  fireEvent.press(screen.getByTestId('trip-details-check-in'));
  fireEvent.press(await screen.findByTestId('declaration-tick', {}, LONG));
  fireEvent.press(screen.getByTestId('declaration-accept'));
  fireEvent.press(await screen.findByTestId('review-details-continue', {}, LONG));
}

const SAVED = '/updateBookingContactDetailsAndSsrs';

it('saves the details of who was chosen once, and tells the add-ons before they open', async () => {
  const { dispatch, state, sentTo } = await open('FAMOPN');
  await sendDetails();
  const { currentBooking, checkinJourneys } = await waitFor(() => {
    const { addons } = state();
    expect([addons.currentBooking.recordLocator, addons.loading.booking]).toEqual(['FAMOPN', false]);
    return addons;
  }, LONG);
  expect(navigation.location().pathname).toBe('/checkin/addons');

  const journeyKey = currentBooking.journeys?.[0]?.journeyKey ?? '';
  await act(async () => dispatch(fetchSeatMaps(journeyKey)));
  await waitFor(() => expect(sentTo('/seat/maps')).toHaveLength(1), LONG);
  await act(async () =>
    dispatch(syncAddonsWithBooking({ flow: 'webCheckInFlow', checkinJourneys, ssrAmountToPay: 0 })),
  );
  await waitFor(() => expect(sentTo('/checkinForBooking')).toHaveLength(1), LONG);
  expect(sentTo(SAVED)).toHaveLength(1);
});

it('says who asks for a place that is free only if a seat is left', async () => {
  const { sentTo } = await open('STNDBY');
  await sendDetails();
  await waitFor(() => expect(sentTo('/checkinForBooking')).toHaveLength(1), LONG);
  const passengers = [{ processApps: false }];
  expect(sentTo('/checkinForBooking')).toMatchObject([{ isStandBy: true, credentials: null, passengers }]);
});

it('stays with the details when they could not be saved', async () => {
  const { state } = await open('FAMOPN', (path) => (path.endsWith(SAVED) ? refusal(400) : undefined));
  await sendDetails();
  await waitFor(() => expect(state().app.errorList).toHaveLength(1), LONG);
  expect(navigation.location().pathname).toBe('/checkin/review-details');
});

it.each([
  ['once the hours for check-in are over', '"isCheckinable":true', '"isCheckinable":false', /Unable to checkin/],
  ['for whoever has parted from the booking', '"passenger1":{', '"somebody":{', /choose again who checks in/],
])('leads nobody on to buy a seat %s', async (_, before, after, message) => {
  const { state, meet } = await open('FAMOPN');
  await screen.findAllByRole('checkbox', {}, LONG);
  meet(async (path, carryOut) => {
    const response = await carryOut();
    if (!/getCurrent|retrieveBookingByPNR/.test(path)) return response;
    return answer(JSON.parse((await response.text()).replaceAll(before, after)));
  });
  await sendDetails();
  await waitFor(() => expect(navigation.location().pathname).toBe('/checkin/trip-details'), LONG);
  expect(state().app.errorList).toMatchObject([{ description: expect.stringMatching(message) }]);
});

it('does not lead on whoever has left while the details were saved', async () => {
  let save: () => void = () => undefined;
  const { state, sentTo } = await open('FAMOPN', (path, carryOut) =>
    path.endsWith(SAVED)
      ? new Promise((resolve) => {
          save = () => resolve(carryOut());
        })
      : undefined,
  );
  await sendDetails();
  await waitFor(() => expect(sentTo(SAVED)).toHaveLength(1), LONG);
  await act(async () => navigation.push('/checkin/checkinable-trips'));
  await act(async () => save());
  await waitFor(() => expect(state().checkin?.loading).toBe(false), LONG);
  expect(navigation.location().pathname).toBe('/checkin/checkinable-trips');
});

it('has ticked the only traveller', async () => {
  await open('SINGLE');
  expect(await screen.findByRole('checkbox', { name: /Priya/, checked: true }, LONG)).toBeTruthy();
});

it.each([
  ['refused', () => refusal(404)],
  ['lost', noNetwork],
])('leads to the form when the booking is %s, and says why', async (_, trouble) => {
  const { state } = await open('FAMOPN', (path) =>
    /retrieveBookingByPNR|webCheckinRules/.test(path) ? trouble() : undefined,
  );
  await waitFor(() => expect(navigation.location().pathname).toBe('/checkin'), LONG);
  expect(state().app.errorList).toHaveLength(1);
});
