import { act, screen, waitFor } from '@testing-library/react-native';
import { retrieveBooking } from '#/api/openBooking';
import { navigation } from '#/platform/navigation';
import { checkedInPage } from '#/sagas/checkPassengersIn';
import { openPages } from '#/testing/openPages';
import { startTestApp } from '#/testing/startTestApp';
import { createBackend } from '../../../../backend';
import WebCheckIn from '..';
import { selectionOf } from '../model/rules/picks';

test('the page after an automatic check-in, and no address alone, tells when the boarding passes come', async () => {
  const app = await startTestApp({ backend: createBackend({ now: () => new Date() }), signedOn: true });
  await openPages(app, { '/checkin/*': <WebCheckIn /> }, '/checkin/checked-in-sucess');
  await waitFor(() => expect(navigation.location().pathname).toBe('/checkin'));

  const booking = await retrieveBooking({ pnr: 'OPENED', lastName: 'Sharma' });
  const everybody = Object.keys(booking.passengers);
  const { url, state } = checkedInPage(
    booking,
    selectionOf(booking, Object.fromEntries(booking.journeys.map(({ journeyKey }) => [journeyKey, everybody]))),
  );
  await act(async () => navigation.push(url, state));
  expect(await screen.findByText(/12 hours before your flight departure/)).toBeVisible();
  await act(async () => navigation.replace(url, {}));
  expect(await screen.findByText(/will be emailed .* soon/)).toBeVisible();
});
