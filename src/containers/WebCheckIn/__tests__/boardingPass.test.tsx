import { screen } from '@testing-library/react-native';
import { retrieveBooking } from '#/api/bookings';
import { checkIn } from '#/api/checkin';
import { openPages } from '#/testing/openPages';
import { startTestApp } from '#/testing/startTestApp';
import WebCheckIn from '..';
import { boardingPassPage } from '../model/boardingPassPage';
import { checkinRequest } from '../model/checkinRequest';
import { selectionOf } from '../model/rules/picks';

const pages = { '/checkin/*': <WebCheckIn /> };

test('whoever is checked in one way has that pass, although the way back is missing', async () => {
  const app = await startTestApp({ signedOn: true });
  const { data: booking } = await retrieveBooking({ pnr: 'FAMOPN', lastName: 'Sharma' });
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
});

test('without a booking in its address the page leads to the form', async () => {
  const app = await startTestApp({ signedOn: true });
  await openPages(app, pages, '/checkin/boarding-pass');
  expect(await screen.findByText('Fetch Booking')).toBeVisible();
});
