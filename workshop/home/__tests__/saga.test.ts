/*
 * Runs homeExtrasSaga with its reducer in a test app, and checks the notices, the navigation and
 * the state that dispatched actions lead to. Each test starts from openExtras, which attaches a
 * router with a mocked navigate, starts the app and injects the reducer. The tests then dispatch
 * an action and await a condition on the state before they compare results.
 */
import type { AppState } from '#/features/App/model/appState';
import { attachRouter } from '#/platform/navigation';
import { startTestApp } from '#/testing/startTestApp';
import { homeExtrasSaga } from '../saga';
import * as actions from '../state';
import { homeExtrasReducer, selectHomeExtras } from '../state';

const navigate = jest.fn();

beforeEach(() => jest.useFakeTimers());

/**
 * Without the injected reducer selectHomeExtras would keep giving its initial state, and no action
 * could be seen to change it.
 */
async function openExtras() {
  attachRouter({
    state: { location: { pathname: '/', search: '', hash: '', state: null, key: '' } },
    subscribe: jest.fn(),
    navigate,
  });
  const app = await startTestApp({ saga: homeExtrasSaga });
  app.store.inject('homeExtras', homeExtrasReducer);
  return app;
}

/**
 * Gives undefined while the list is empty, so it can serve as the condition to wait for as well as
 * the text to compare.
 */
const firstNotice = ({ app }: AppState) => app.errorList[0]?.description;

describe('looking a booking up for check-in', () => {
  it('opens its trip, and withdraws what was said of an earlier attempt', async () => {
    const { dispatch, state, until } = await openExtras();
    // This lookup is meant to fail: it leaves a notice that the second one has to withdraw, as the
    // empty list below shows.
    dispatch(actions.fetchBookingByPNRDetails({ pnr: 'NOSUCH', email: 'priya.sharma@example.com' }));
    await until(firstNotice);
    dispatch(actions.fetchBookingByPNRDetails({ pnr: 'ONEWAY', email: 'priya.sharma@example.com' }));
    await until((state) => !selectHomeExtras(state).loading.booking);
    expect(state().app.errorList).toEqual([]);
    // The @ of the e-mail has to arrive in the query as %40.
    expect(navigate).toHaveBeenCalledWith('/checkin/trip-details?pnr=ONEWAY&email=priya.sharma%40example.com', {});
  });

  it.each([
    ['NOTHNG', 'This booking has been cancelled.'],
    ['NOSUCH', 'Unable to fetch your booking'],
  ])('tells why %s does not open', async (pnr, notice) => {
    const { dispatch, until } = await openExtras();
    dispatch(actions.fetchBookingByPNRDetails({ pnr, lastName: 'Sharma' }));
    expect(await until(firstNotice)).toContain(notice);
  });
});

it('sends each invoice by e-mail and names those that failed', async () => {
  const { dispatch, state, until } = await openExtras();
  const request = { RequestType: 'EmailInvoices', GSTMailNumber: '', Email: '' } as const;
  const mail = (PNR: string, InvoiceNumber: string) => ({ ...request, PNR, InvoiceNumber });
  // Only the middle request fails, so the message has to end in ': 2' and name neither 1 nor 3.
  dispatch(actions.fetchGSTEmailByPNR([mail('RETURN', '1'), mail('NOSUCH', '2'), mail('ONEWAY', '3')]));
  expect(await until(firstNotice)).toBe('Email not sent,please try again');
  expect(selectHomeExtras(state()).gstEmailbypnr).toMatch(/: 2$/);
  // A later batch without failures has to replace the message that named invoice 2.
  dispatch(actions.fetchGSTEmailByPNR([mail('ONEWAY', '3')]));
  await until((state) => selectHomeExtras(state).gstEmailbypnr === 'Email sent successfull');
});
