import { act, fireEvent, screen } from '@testing-library/react-native';
import { handOverConfirmed, retrieveBooking } from '#/api/openBooking';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { refusal, startTestApp } from '#/testing/startTestApp';
import { shownBooking } from '#/utils/booking/shownBooking';
import { shownInHistory } from '#/utils/booking/shownInHistory';
import { read, sampleOf } from '../../../utils/booking/__tests__/samples';
import BookingPage from '..';
import { summarizePassengers } from '../model/rules/passengerSummary';

beforeEach(() => jest.useFakeTimers());

/** A page whose press has just booked the trip. */
async function lead(pnr: string) {
  const app = await startTestApp({ signedOn: true });
  const { go } = await openPages(app, { '/booking/*': <BookingPage /> }, '/');
  handOverConfirmed(await retrieveBooking({ pnr, lastName: 'Sharma' }));
  return { ...app, go };
}

async function confirm(pnr: string, text = 'Tickets have been booked!') {
  const app = await lead(pnr);
  await app.go('/booking/confirmation');
  await screen.findByText(text);
  return app;
}

it.each([
  ['FAMILY', '2 Adults, 1 Child, 1 Infant'],
  ['ONEWAY', '1 Adult'],
  ['CHANGE', '1 Adult, 1 Sr.Citizen'],
])('sums up who travels on %s', (pnr, text) => expect(summarizePassengers(read(sampleOf(pnr)))).toBe(text));

it.each([
  ['sent', undefined, 'Email sent successfully'],
  ['not sent', refusal(500), 'Mail delivery failed'],
])('tells that the ticket was %s', async (_, trouble, notice) => {
  const { meet, until } = await confirm('FAMILY');
  meet((path) => (path.endsWith('/emailItinerary') ? trouble : undefined));
  fireEvent.press(screen.getByTestId('email-ticket'));
  await act(() => until(({ app }) => app.errorList.some(({ description }) => description === notice)));
});

it('promises no ticket for a fare that is only held', async () => {
  await confirm('ONHOLD', 'Your booking is on hold');
  expect(screen.getByText(/^To complete your booking, please pay/)).toBeVisible();
  expect(screen.queryByText(/e-ticket has been sent/)).toBeNull();
});

it('confirms only what is flown', async () => {
  await confirm('LATEFL');
  expect(screen.getByText('Delhi (DEL) - Goa (GOI)')).toBeVisible();
  expect(screen.queryByText('Goa (GOI) - Delhi (DEL)')).toBeNull();
  expect(screen.getAllByText(/^Flight: /)).toHaveLength(1);
});

it('leads from a booking that was cancelled to its trip', async () => {
  await confirm('CANCEL', 'This booking has been cancelled.');
  fireEvent.press(screen.getByText('View Trip'));
  expect(navigation.location().pathname).toBe('/trips/details');
});

it('shows the same booking after another one was opened, and none by its address alone', async () => {
  const { go } = await confirm('ONEWAY');
  await go('/');
  await retrieveBooking({ pnr: 'RETURN', lastName: 'Sharma' });
  await act(async () => navigation.goBack());
  expect(await screen.findByText('PNR: ONEWAY')).toBeVisible();

  await go('/trips');
  await go('/booking/confirmation');
  expect(navigation.location().pathname).toBe('/');
});

it('shows once more what an earlier version of the app has confirmed', async () => {
  const { go } = await confirm('ONEWAY');
  const trip = await retrieveBooking({ pnr: 'ONEWAY', lastName: 'Sharma' });
  shownInHistory.keep(shownBooking(trip)); // as that version has noted it
  await go('/');
  await act(async () => navigation.goBack());
  expect(await screen.findByText('PNR: ONEWAY')).toBeVisible();
});

it.each([
  ['/booking', 'NONAME', 'Passenger Information'],
  ['/booking/confirmation', 'ONEWAY', 'Tickets have been booked!'],
])('keeps a booking that could not be read within reach of %s', async (address, pnr, text) => {
  const { go, meet } = await lead(pnr);
  meet((path) => (path.endsWith('/getCurrent') ? refusal(500) : undefined));
  await go(address);
  const again = await screen.findByText('Load Again');
  meet(() => undefined);
  fireEvent.press(again);
  expect(await screen.findByText(text)).toBeVisible();
});

it('leads whoever can check in there, in the name of the first passenger', async () => {
  await confirm('OPENED');
  await act(() => jest.advanceTimersByTimeAsync(300));
  fireEvent.press(screen.getAllByText('Web Check-in').at(-1));
  const { pathname, search } = navigation.location();
  expect(pathname + search).toBe('/checkin/trip-details?pnr=OPENED&first=Priya&last=Sharma');
});

it('urges to check in once, not after each look at the fare rules', async () => {
  await confirm('OPENED');
  const wait = () => act(() => jest.advanceTimersByTimeAsync(300));
  await wait();
  fireEvent.press(screen.getByText('Later'));
  await act(async () => navigation.push('/booking/confirmation/farerules'));
  await wait();
  expect(screen.getByText('Cancellation Policy')).toBeTruthy();
  await act(async () => navigation.goBack());
  await wait();
  expect(screen.getByText('Tickets have been booked!')).toBeTruthy();
  expect(screen.queryByText('Later')).toBeNull();
});
