/*
 * Checks that a page left in the middle of a request doesn't come back with its loader still
 * showing. The form is sent, its answer withheld, and the page left and opened again.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import Trips from '#/features/Trips';
import WebCheckIn from '#/features/WebCheckIn';
import { openPages } from '#/testing/openPages';
import { noAnswer, startTestApp } from '#/testing/startTestApp';

beforeEach(() => jest.useFakeTimers());

const wait = () => act(async () => jest.advanceTimersByTime(1000));

test.each([
  ['/trips', <Trips key="trips" />],
  ['/checkin', <WebCheckIn key="checkin" />],
])('the form on %s that was left while it looked for a booking can be used again', async (address, page) => {
  const app = await startTestApp({ signedOn: true });
  const { go } = await openPages(app, { [`${address}/*`]: page }, `${address}?pnr=ONEWAY&last=Sharma`);
  // Other requests get undefined here and so their ordinary answers.
  app.meet((path) => (path.endsWith('/retrieveBookingByPNR') ? noAnswer() : undefined));
  fireEvent.press(screen.getByText('Fetch Booking'));
  await wait();
  expect(screen.getByTestId('app-loader')).toBeVisible();

  await go('/');
  await go(address);
  await wait();
  expect(screen.queryByTestId('app-loader')).toBeNull();
});
