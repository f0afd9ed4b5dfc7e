import { act, fireEvent, screen } from '@testing-library/react-native';
import { retrieveBooking } from '#/api/openBooking';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { refusal, startTestApp } from '#/testing/startTestApp';
import { read, sampleOf } from '../../../utils/booking/__tests__/samples';
import BookingPage from '..';
import { summarizePassengers } from '../model/rules/passengerSummary';
import { startBooking } from './startBooking';

beforeEach(() => jest.useFakeTimers());

async function confirm(pnr: string, heading = 'Tickets have been booked!') {
  const app = await startTestApp({ signedOn: true });
  await retrieveBooking({ pnr, lastName: 'Sharma' });
  await openPages(app, { '/booking/*': <BookingPage /> }, '/booking/confirmation');
  await screen.findByText(heading);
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
  const app = await startTestApp({ signedOn: true });
  await retrieveBooking({ pnr: 'CANCEL', lastName: 'Sharma' });
  await openPages(app, { '/booking/*': <BookingPage /> }, '/booking/confirmation');
  fireEvent.press(await screen.findByText('View Trip'));
  expect(navigation.location().pathname).toBe('/trips/details');
});

it('says that no booking is open to whoever comes by the address alone', async () => {
  const app = await startTestApp({ signedOn: true });
  await openPages(app, { '/booking/*': <BookingPage /> }, '/booking/confirmation');
  await act(() => app.until(({ app: { errorList } }) => errorList.length > 0));
  expect(app.state().app.errorList).toMatchObject([{ title: 'No booking is open' }]);
  expect(navigation.location().pathname).toBe('/');
});

it('keeps a booking that could not be read within reach', async () => {
  const app = await startTestApp({ signedOn: true });
  await retrieveBooking({ pnr: 'NONAME', lastName: 'Sharma' });
  app.meet((path) => (path.endsWith('/getCurrent') ? refusal(500) : undefined));
  await openPages(app, { '/booking/*': <BookingPage /> }, '/booking');
  const again = await screen.findByText('Load Again');
  app.meet(() => undefined);
  fireEvent.press(again);
  expect(await screen.findByText('Passenger Information')).toBeVisible();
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

it('confirms nothing that is not booked, and leads on with the booking', async () => {
  await openPages(await startBooking(), { '/booking/*': <BookingPage /> }, '/booking/confirmation');
  fireEvent.press(await screen.findByText('Continue Booking'));
  expect(screen.queryByText('Tickets have been booked!')).toBeNull();
  expect(navigation.location().pathname).toBe('/booking');
});
