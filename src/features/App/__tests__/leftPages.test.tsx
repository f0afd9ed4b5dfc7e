/*
 * Checks that an answer arriving after the user has left a page doesn't take them elsewhere. Each
 * case opens an earlier page and then the one under test, presses a button while the answers are
 * held back, and steps back. Then the answers are let go, and once requests have ceased the
 * address must be unchanged.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createPath } from 'react-router';
import { retrieveBooking } from '#/api/openBooking';
import { authenticateToken } from '#/features/App/model/actions';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { startTestApp, type TestApp } from '#/testing/startTestApp';
import { typeCard } from '#/testing/typeCard';
import { bookFare, SDK } from '../../PrePayment/__tests__/openPayment';
import { AppRoutes } from '../AppRoutes';

const tripAt = (page: string, pnr: string) => `${page}?pnr=${pnr}&last=Sharma`;

/**
 * Returns a function, since the booking can be retrieved only after the test has started its app.
 */
const open = (pnr: string) => () => retrieveBooking({ pnr, lastName: 'Sharma' });
const book = () => bookFare();

/**
 * Turns the action's `resolve` callback into a promise, so that `prepare` can wait for the
 * sign-in.
 */
const signIn = ({ dispatch }: TestApp) =>
  new Promise<void>((resolve) =>
    dispatch(authenticateToken({ username: '919876543210', password: 'Velora@123', resolve: () => resolve() })),
  );

function typeMember() {
  fireEvent.changeText(screen.getByLabelText('Mobile Number'), '9876543210');
  fireEvent.changeText(screen.getByLabelText('Password'), 'Velora@123');
}

interface Press {
  readonly button: string;
  readonly page: string;
  /** Where the step back leads: a page of the same feature, whose workers go on. */
  readonly before: string;
  /**
   * Runs before the first page is opened, for what the page needs to find there.
   */
  readonly prepare?: (app: TestApp) => Promise<unknown>;
  /**
   * Runs on the open page just before the press, to fill in a form or make a choice.
   */
  readonly enter?: () => void;
}

/** Each leads to another page as soon as it has its answer. */
const presses: readonly Press[] = [
  { button: 'Fetch Booking', page: tripAt('/trips', 'ONEWAY'), before: '/trips/upcoming' },
  { button: 'Fetch Booking', page: tripAt('/checkin', 'OPENED'), before: '/checkin/checkinable-trips' },
  { button: 'Check-in', page: '/checkin/checkinable-trips', before: '/checkin', prepare: signIn },
  { button: 'Pay', page: tripAt('/trips/details', 'ONHOLD'), before: '/trips' },
  {
    button: 'Continue',
    page: tripAt('/trips/details/addremoveinfant', 'FAMILY'),
    before: tripAt('/trips/details', 'FAMILY'),
    enter: () => fireEvent.press(screen.getByText('Remove Infant')),
  },
  { button: 'Review & Pay', page: '/trips/details/addons', before: '/trips', prepare: open('EXTRAS') },
  { button: 'Done', page: '/booking/editTraveller?passengerKey=passenger1', before: '/booking', prepare: book },
  { button: 'Continue', page: '/booking', before: '/booking/addTraveller', prepare: book },
  { button: 'Pay', page: '/booking/prepayment', before: '/booking', prepare: open('ONHOLD'), enter: () => typeCard() },
  { button: 'Log In', page: '/profile/sign-in', before: '/profile', enter: typeMember },
];

/**
 * Includes the query, so a move to another trip on the same page would count as well.
 */
const address = () => createPath(navigation.location());

test.each(presses)('a late answer to "$button" on $page moves nobody who has left', async (press) => {
  const app = await startTestApp({ signedOn: true });
  await press.prepare?.(app);
  const { go } = await openPages(app, { '/*': <AppRoutes /> }, press.before);
  await go(press.page);
  const buttons = await screen.findAllByText(press.button, {}, { timeout: 20_000 });
  press.enter?.();

  // Replaced at once, because a promise runs its executor synchronously.
  let answer = () => {};
  const late = new Promise<void>((resolve) => {
    answer = resolve;
  });
  let latest = 0;
  app.meet(async () => {
    // Noted for each request, including those that follow after the release, so the wait below
    // starts anew with every one.
    latest = Date.now();
    await late;
    return undefined;
  });
  // Several elements may bear the text, and the last is pressed. `findAllByText` rejects when it
  // finds none, so the fallback merely satisfies the types.
  fireEvent.press(buttons.at(-1) ?? screen.root);
  // The request must be on its way before the step back; otherwise no late answer would be tested.
  await waitFor(() => expect(latest).toBeGreaterThan(0));
  act(() => navigation.goBack());
  const left = address();
  await act(async () => answer());
  // More than half a second without a new request leaves time for follow-up requests and a late
  // change of page.
  await waitFor(() => expect(Date.now() - latest).toBeGreaterThan(500), { timeout: 20_000 });
  expect(address()).toBe(left);
  // Nor may the late answer start a payment.
  expect(app.sentTo(SDK)).toEqual([]);
});
