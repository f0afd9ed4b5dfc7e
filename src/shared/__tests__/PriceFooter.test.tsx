/*
 * Tests the price footer inside a router and a store whose state never changes. `show` draws the
 * footer for every path and then goes to the one wanted, `openSheet` presses the amount, and
 * `sheet` looks for the title of what opened. The bookings are samples, read as they are, stripped
 * of locator and payments, or with their flights still being confirmed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Modal } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { attachRouter, navigation } from '#/platform/navigation';
import { createRouter, RouterProvider } from '#/platform/router';
import type { Booking, Journey } from '#/types/booking';
import { read, sampleOf } from '#/utils/booking/__tests__/samples';
import { storageUtils } from '#/utils/storageUtils';
import { FareBreakUpFooter } from '../PriceFooter';

const state = { app: { currentUserInfo: {} }, addons: { emptyAdjacentSeats: {} } };
/**
 * One mock serves all the tests, so a check of the last call alone is not disturbed by earlier
 * ones.
 */
const navigateTo = jest.fn();

/**
 * The locator finds the sample and is then taken out of it, together with the payments: what is
 * left reads as a booking still to be paid.
 */
const unpaid = (recordLocator: string) => read({ ...sampleOf(recordLocator), recordLocator: null, payments: [] });

/** Its flights are new, and not booked yet. */
function changing(recordLocator: string): Booking {
  const booking = read(sampleOf(recordLocator));
  // Only the segments are marked; locator and payments stay, so this is a booked trip under change
  // and not a new booking.
  const unconfirmed = ({ segments, ...journey }: Journey) => ({
    ...journey,
    segments: segments.map((segment) => ({ ...segment, isConfirming: true })),
  });
  return { ...booking, journeys: booking.journeys.map(unconfirmed) };
}

type Props = Partial<ComponentProps<typeof FareBreakUpFooter>>;

/**
 * `props` are spread last, so a test can replace any default. The router is attached before
 * `navigation.push` uses it, and the push runs inside `act` so that its updates are drawn before
 * the first expectation.
 */
async function show(currentBooking: Booking, props: Props = {}, path = '/booking') {
  const footer = <FareBreakUpFooter currentBooking={currentBooking} navigateTo={navigateTo} {...props} />;
  const router = createRouter([{ path: '*', element: footer }]);
  attachRouter(router);
  render(
    <Provider store={createStore(() => state)}>
      <RouterProvider router={router} future={{ v7_startTransition: false }} />
    </Provider>,
  );
  await act(async () => navigation.push(path));
}

const openSheet = () => act(async () => fireEvent.press(screen.getByTestId('price-footer-amount')));
const sheet = () => screen.queryByText('Fare Breakup');

test('the sheet closes with the back button, and the page stays', async () => {
  await show(unpaid('RETURN'), {}, '/booking/addons?step=2');
  await openSheet();
  expect(screen.getByText('2 Adult  (TarlaSaver Fare)')).toBeVisible();

  // React Native calls `onRequestClose` for the hardware back button on Android.
  await act(async () => screen.UNSAFE_getByType(Modal).props.onRequestClose());
  expect(sheet()).toBeNull();
  // Path and query must be untouched and the hash empty: closing the sheet may not leave the page.
  expect(navigation.location()).toMatchObject({ pathname: '/booking/addons', search: '?step=2', hash: '' });

  // The second way out is a step back in the history, which must close the sheet as well.
  await openSheet();
  await act(async () => navigation.goBack());
  expect(sheet()).toBeNull();
});

// Arriving with the hash in the address must not open the sheet.
test('a link to the sheet opens nothing', async () => {
  await show(unpaid('RETURN'), {}, '/booking#farebreakup');
  expect(sheet()).toBeNull();
});

test('a booking that is paid in full shows what was paid and that nothing is due', async () => {
  const booking = read(sampleOf('ONEWAY'));
  await show(booking);
  expect(screen.getByText('Total Amount Paid')).toBeVisible();
  expect(screen.getByText('Amount Due')).toBeVisible();
  expect(screen.getByText('₹ 0')).toBeVisible();
});

test('a held fare asks for its fee, and tells what is left', async () => {
  const booking = unpaid('ONHOLD');
  await show(booking);
  expect(screen.getByText('₹ 199')).toBeVisible();
  await openSheet();
  expect(screen.getByText('Fare Lock Amount')).toBeVisible();
  // The fee of 199 comes off the total: of 5000, '4,801' would be left. 'en' puts a comma between
  // thousands.
  const left = (booking.breakdown.totalAmount - 199).toLocaleString('en');
  expect(screen.getByText(`To complete your booking, please pay ₹ ${left} by`)).toBeVisible();
});

// The same paid booking stands here twice: on the trip's own page no payable amount shows, on its
// add-ons page one does. So the path counts, and not the booking alone.
test.each([
  ['a booked trip', '/trips/details', read(sampleOf('ONEWAY')), false],
  ['a booked trip', '/trips/details/addons', read(sampleOf('ONEWAY')), true],
  ['a new booking', '/booking', unpaid('ONEWAY'), true],
] as const)('%s on %s shows a payable amount where there is one', async (_, path, booking, isShown) => {
  await show(booking, {}, path);
  await openSheet();
  expect(screen.queryByText(/Payable Amount/) !== null).toBe(isShown);
});

test.each([
  ['a new booking', unpaid('ONEWAY')],
  ['a fare that was held first', read(sampleOf('ONHOLD'))],
])('the note on convenience fees shows for %s', async (_, booking) => {
  await show(booking);
  await openSheet();
  fireEvent.press(screen.getByText('Convenience fee may apply'));
  expect(screen.getByText('₹ 125 per passenger per sector for UPI payments.')).toBeVisible();
});

// The sample is the one used for the new booking above, but with its locator and payments left in.
test('the note on convenience fees does not show for what is bought later', async () => {
  await show(read(sampleOf('ONEWAY')));
  await openSheet();
  expect(screen.queryByText('Convenience fee may apply')).toBeNull();
});

// The flag is stored before the footer is drawn, so the first render can already find it.
test('while the flights of a booking with hidden prices are changed, its price opens nothing', async () => {
  storageUtils.storeDDFareFlag(true);
  await show(changing('ONEWAY'), { flow: 'modificationFlow' });
  await openSheet();
  expect(screen.queryByText('Payment Details')).toBeNull();
});

// The sign of the balance decides: -500 is money to give back, so `navigateTo` gets true, while
// 500 is still owed and gives false.
test.each([
  [-500, true],
  [500, false],
])('with a balance of %s the button tells of a refund: %s', async (balanceDue, isRefund) => {
  const booking = unpaid('ONEWAY');
  await show({ ...booking, breakdown: { ...booking.breakdown, balanceDue } });
  fireEvent.press(screen.getByText('Proceed'));
  expect(navigateTo).toHaveBeenLastCalledWith(isRefund);
});
