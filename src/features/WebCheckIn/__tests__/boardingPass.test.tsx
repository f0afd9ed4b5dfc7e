import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { checkIn, checkOut, writePassDocuments } from '#/api/checkin';
import { retrieveBooking } from '#/api/openBooking';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { answer, noNetwork, refusal, startTestApp } from '#/testing/startTestApp';
import WebCheckIn from '..';
import { boardingPassPage } from '../model/boardingPassPage';
import { checkinRequest } from '../model/checkinRequest';
import { selectionOf } from '../model/rules/picks';

const PASSES = '/boardingPassWithJourneyKey';

const pages = { '/checkin/*': <WebCheckIn /> };

test('whoever is checked in one way has that pass, although the way back is missing', async () => {
  const app = await startTestApp({ signedOn: true });
  const booking = await retrieveBooking({ pnr: 'FAMOPN', lastName: 'Sharma' });
  const selections = selectionOf(
    booking,
    Object.fromEntries(booking.journeys.map(({ journeyKey }) => [journeyKey, ['passenger2']])),
  );
  const [there] = selections;
  if (!there) throw new Error('Nobody flies');
  await checkIn(checkinRequest(booking, there));

  await openPages(app, pages, boardingPassPage(booking, selections));
  expect(await screen.findAllByText('Mr. Dev Sharma')).toHaveLength(2);
  expect(screen.queryByText(/could not be completed/)).toBeNull();
  expect(screen.getByText(/^Not checked in for COK - BOM, BOM - JAI/)).toBeVisible();

  const order = { ...checkinRequest(booking, there), type: 2, format: 1, isDesktop: false } as const;
  const documents = await writePassDocuments(order);
  const answers = await Promise.all(documents.map((address) => fetch(address)));
  expect(answers.map(({ status }) => status)).toEqual([200, 200]);
});

test('the pass for one of two connecting flights opens', async () => {
  const app = await startTestApp({ signedOn: true });
  const booking = await retrieveBooking({ pnr: 'CHKTWO', lastName: 'Sharma' });
  const [first] = booking.journeys[0]?.segments ?? [];
  await checkOut(booking, {
    segmentKey: first?.segmentKey ?? '',
    passengers: ['passenger1', 'passenger2'].map((passengerKey) => ({ passengerKey })),
  });
  await openPages(app, pages, '/checkin/trip-details?pnr=CHKTWO&last=Sharma');
  fireEvent.press(await screen.findByTestId('trip-details-boarding-pass'));
  fireEvent.press(screen.getByLabelText(/Dev.*JAI - COK/));
  fireEvent.press(screen.getByText('View'));
  expect(await screen.findAllByText('Mr. Dev Sharma')).toHaveLength(1);
});

test('nobody has a pass while money is due', async () => {
  const app = await startTestApp({ signedOn: true });
  const booking = await retrieveBooking({ pnr: 'CHCKIN', lastName: 'Sharma' });
  app.meet((path) => {
    const owing = { ...booking, breakdown: { ...booking.breakdown, balanceDue: 500 } };
    return path.endsWith('/retrieveBookingByPNR') ? answer({ data: owing }) : undefined;
  });
  await openPages(app, pages, await passOf('CHCKIN'));
  await waitFor(() => expect(navigation.location().pathname).toBe('/checkin'));
  expect(app.state().app.errorList).toMatchObject([{ description: 'Payment is due for this booking.' }]);
  expect(app.sentTo(PASSES)).toEqual([]);
});

/** The page of one passenger's pass. */
async function passOf(pnr: string) {
  const booking = await retrieveBooking({ pnr, lastName: 'Sharma' });
  const picks = Object.fromEntries(booking.journeys.map(({ journeyKey }) => [journeyKey, ['passenger1']]));
  return boardingPassPage(booking, selectionOf(booking, picks));
}

test.each([
  ['the button', () => fireEvent.press(screen.getByText('Go Back To Home'))],
  ["the browser's Back", () => navigation.goBack()],
])('%s leads home for good', async (_, leave) => {
  const app = await startTestApp({ signedOn: true });
  await openPages(app, { '/': <></>, ...pages }, '/');
  const page = await passOf('CHCKIN');
  await act(async () => navigation.push('/checkin'));
  await act(async () => navigation.push(page));
  await screen.findByText('Go Back To Home');

  await act(async () => leave());
  await waitFor(() => expect(navigation.location().pathname).toBe('/'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(navigation.location().pathname).toBe('/');
});

test('without a line, the pass that was seen is there again, and no other', async () => {
  const app = await startTestApp({ signedOn: true });
  const page = await passOf('CHCKIN');
  const other = await passOf('CHKTWO');
  const { go } = await openPages(app, pages, page);
  await screen.findByText('Go Back To Home');
  await go('/');

  app.meet(noNetwork);
  await go(page);
  await waitFor(() => expect(app.state().app.errorList).toMatchObject([{ title: 'Network Error' }]));
  expect(screen.getByText('CHCKIN')).toBeVisible();
  await go(other);
  expect(await screen.findByText('Retry')).toBeVisible();
  expect(screen.queryByText('CHCKIN')).toBeNull();
});

test('a new pass is mailed once, be it at the second attempt and after others were seen', async () => {
  const app = await startTestApp({ signedOn: true });
  const page = await passOf('CHCKIN');
  const { go } = await openPages(app, pages, page);
  await screen.findByText('Go Back To Home');
  await go('/');

  app.meet((path) => (path.endsWith(PASSES) ? refusal(500) : undefined));
  await act(async () => navigation.push(page, { isNewBoardingPass: true }));
  const retry = await screen.findByText('Retry');
  app.meet(() => undefined);
  fireEvent.press(retry);
  await waitFor(() => expect(navigation.location().state).toBeNull());
  const mailedTo = app.sentTo(PASSES).map((order) => (order as { emailAddress: string | null }).emailAddress);
  expect(mailedTo).toEqual([null, 'priya.sharma@example.com', 'priya.sharma@example.com']);
});

test.each([
  ['whose flights were cancelled leads to what is left of the trip', 'CANCEL', '/checkin/trip-details'],
  ['that has nothing left leads to the form', 'NOTHNG', '/checkin'],
])('the kept pass of a trip %s', async (_, pnr, leadsTo) => {
  const app = await startTestApp({ signedOn: true });
  await openPages(app, pages, (await passOf('CHCKIN')).replace('CHCKIN', pnr));
  await waitFor(() => expect(navigation.location().pathname).toBe(leadsTo));
});

test('without a booking in its address the page leads to the form', async () => {
  const app = await startTestApp({ signedOn: true });
  await openPages(app, pages, '/checkin/boarding-pass');
  expect(await screen.findByText('Fetch Booking')).toBeVisible();
});
