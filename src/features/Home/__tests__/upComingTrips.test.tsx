import { screen } from '@testing-library/react-native';
import { openPages } from '#/testing/openPages';
import { answer, startTestApp } from '#/testing/startTestApp';
import { read, sampleOf } from '#/utils/booking/__tests__/samples';
import { resetUserBookings } from '../model/actions';
import { homeReducer } from '../model/reducer';
import { homeSaga } from '../saga';
import UpComingTrips from '../sections/UpComingTrips';

const listed = (recordLocator: string) => ({
  recordLocator,
  bookingKey: recordLocator,
  bookingStatus: 2,
  origin: 'DEL',
  destination: 'BOM',
  flightDate: '2100-03-05T10:00:00',
  name: { first: 'Priya', last: 'Sharma' },
  journeyType: 1,
  bookingObj: read(sampleOf(recordLocator)),
});

test('a trip whose flights the airline has cancelled is none to come', async () => {
  const app = await startTestApp({ saga: homeSaga, signedOn: true });
  app.store.inject('home', homeReducer);
  const cancelled = JSON.parse(JSON.stringify(listed('SINGLE')), (key, value) =>
    key === 'legInfo' ? { ...value, status: 2 } : value,
  );
  const bare = { ...listed('RETURN'), bookingObj: undefined };
  const brief = { ...listed('FAMILY'), bookingObj: {} };
  const list = (data: object[]) => app.meet((path) => (path.endsWith('/booking/user') ? answer({ data }) : undefined));
  list([cancelled, bare, brief]);
  const { go } = await openPages(app, { '/': <UpComingTrips />, '/trips': null }, '/');
  expect(await screen.findByTestId('upcoming-trip-RETURN')).toBeVisible();
  expect(screen.getByTestId('upcoming-trip-FAMILY')).toBeVisible();
  expect(screen.queryByTestId('upcoming-trip-SINGLE')).toBeNull();

  list([cancelled]);
  await go('/trips');
  app.dispatch(resetUserBookings());
  await go('/');
  await app.until(({ home }) => home?.userBookings.length === 1);
  expect(screen.queryByText('Upcoming Trips')).toBeNull();
});
