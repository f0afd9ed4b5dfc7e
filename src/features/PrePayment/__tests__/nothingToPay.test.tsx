import { fireEvent, screen } from '@testing-library/react-native';
import { deleteSsr } from '#/api/addons';
import { retrieveBooking } from '#/api/openBooking';
import { openPages } from '#/testing/openPages';
import { refusal, startTestApp } from '#/testing/startTestApp';
import { segmentsOf } from '#/utils/booking/segments';
import { DAY } from '#/utils/durations';
import PrePayment from '..';
import { buySeat, isAt } from './openPayment';

async function open(pnr: string) {
  jest.useFakeTimers();
  const app = await startTestApp({ signedOn: true });
  const data = await retrieveBooking({ pnr, lastName: 'Sharma' });
  return {
    ...app,
    data,
    openPayment: () => openPages(app, { '/booking/prepayment': <PrePayment /> }, '/booking/prepayment'),
  };
}

it('tells whoever gets money back for a change, and shows the trip then', async () => {
  const { data, openPayment } = await open('EXTRAS');
  const [bag] = segmentsOf(data).flatMap(({ passengerSegment }) =>
    Object.values(passengerSegment).flatMap(({ ssrs }) => ssrs),
  );
  await deleteSsr(data, { ssrKey: bag?.ssrKey ?? '', ssrCode: bag?.ssrCode ?? '' });

  await openPayment();
  await screen.findByText(/The amount will be refunded/);
  expect(screen.queryByText('Pay')).toBeNull();
  fireEvent.press(screen.getByText('Open Booking'));
  await isAt('/trips/details');
});

it.each([
  ['CANCEL', 'cancelled', 0],
  ['ONHOLD', 'not paid in time', 3],
  ['NONAME', 'not named in time', 3],
])('leads back to %s, which was %s', async (pnr, _, days) => {
  const { openPayment } = await open(pnr);
  jest.setSystemTime(Date.now() + days * DAY);
  await openPayment();
  await isAt('/trips/details');
});

it('asks for what was added meanwhile, in place of confirming it unpaid', async () => {
  const { data, meet, openPayment } = await open('ONEWAY');
  meet((path) => (path.endsWith('/commit/update') ? refusal(500) : undefined));
  await openPayment();
  const again = await screen.findByText('View Details');
  meet(() => undefined);
  await buySeat(data, 3);
  fireEvent.press(again);
  await screen.findByText('Pay');
  await isAt('/booking/prepayment');
});
