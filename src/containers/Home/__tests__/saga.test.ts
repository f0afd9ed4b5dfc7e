/*
 * Runs homeSaga in a test app and checks it from outside, by the state of the store, the
 * navigations and the requests sent. openHome attaches a router stub that stands at the home page
 * and starts the app; the tests then dispatch actions and wait with until for a certain state. The
 * booking codes decide the outcome: NOSUCH fails, for instance, while ONEWAY succeeds.
 */
import type { AppState } from '#/containers/App/model/appState';
import { attachRouter } from '#/platform/navigation';
import { noNetwork, startTestApp } from '#/testing/startTestApp';
import { clientApi } from '#/utils/clientApi';
import * as actions from '../model/actions';
import { homeSaga } from '../saga';

const navigate = jest.fn();

beforeEach(() => jest.useFakeTimers());

async function openHome() {
  attachRouter({
    state: { location: { pathname: '/', search: '', hash: '', state: null, key: '' } },
    subscribe: jest.fn(),
    navigate,
  });
  return startTestApp({ saga: homeSaga });
}

/**
 * Undefined as long as there is no error, so until keeps waiting and then yields the text of the
 * first one.
 */
const firstNotice = ({ app }: AppState) => app.errorList[0]?.description;

describe('looking a booking up for check-in', () => {
  it('opens its trip, and withdraws what was said of an earlier attempt', async () => {
    const { dispatch, state, until } = await openHome();
    dispatch(actions.fetchBookingByPNRDetails({ pnr: 'NOSUCH', email: 'priya.sharma@example.com' }));
    // The first attempt must have left its error before the second one starts; otherwise the empty
    // list at the end would prove nothing.
    await until(firstNotice);
    dispatch(actions.fetchBookingByPNRDetails({ pnr: 'ONEWAY', email: 'priya.sharma@example.com' }));
    await until(({ home }) => !home.loading.booking);
    expect(state().app.errorList).toEqual([]);
    // The address has to arrive encoded, with %40 for the at sign, since it is part of a query
    // string.
    expect(navigate).toHaveBeenCalledWith('/checkin/trip-details?pnr=ONEWAY&email=priya.sharma%40example.com', {});
  });

  it.each([
    ['NOTHNG', 'This booking has been cancelled.'],
    ['NOSUCH', 'Unable to fetch your booking'],
  ])('tells why %s does not open', async (pnr, notice) => {
    const { dispatch, until } = await openHome();
    dispatch(actions.fetchBookingByPNRDetails({ pnr, lastName: 'Sharma' }));
    expect(await until(firstNotice)).toContain(notice);
  });
});

it('sends each invoice by e-mail and names those that failed', async () => {
  const { dispatch, state, until } = await openHome();
  const request = { RequestType: 'EmailInvoices', GSTMailNumber: '', Email: '' } as const;
  const mail = (PNR: string, InvoiceNumber: string) => ({ ...request, PNR, InvoiceNumber });
  // The failing invoice stands in the middle, so the batch has to go on after a failure and not
  // just stop there.
  dispatch(actions.fetchGSTEmailByPNR([mail('RETURN', '1'), mail('NOSUCH', '2'), mail('ONEWAY', '3')]));
  expect(await until(firstNotice)).toBe('Email not sent,please try again');
  // Nothing but 2 may stand between the colon and the end, so a text that also named invoice 1 or
  // 3 would not match.
  expect(state().home.gstEmailbypnr).toMatch(/: 2$/);
  // A batch without a failure has to replace the text that named the failed invoice.
  dispatch(actions.fetchGSTEmailByPNR([mail('ONEWAY', '3')]));
  await until(({ home }) => home.gstEmailbypnr === 'Email sent successfull');
});

it.each([
  ['desktop', 'bannersDesktop'],
  ['web', 'banners'],
] as const)('asks only once for the banners, %s', async (os, key) => {
  // Set before the app starts, because the saga fetches the banners on its own, with no action
  // dispatched. The os decides which of the two lists is filled.
  clientApi.setHeaders({ os });
  const { sentTo, store, until } = await openHome();
  await until(({ home }) => home[key].length);
  // Runs the saga a second time with the banners already in the store; the count of one request
  // shows that it does not ask again.
  store.runSaga(homeSaga);
  expect(sentTo('/homeBanners')).toHaveLength(1);
});

it('does without the banners that it cannot fetch', async () => {
  const { dispatch, meet, until } = await openHome();
  dispatch(actions.fetchBanners());
  // Banners must be there first, so that the empty list later on comes from the failed fetch and
  // not from the initial state.
  await until(({ home }) => home.banners.length);
  meet(noNetwork);
  dispatch(actions.fetchBanners());
  // Waits for both: the old banners are gone, and the loading flag is off although the request
  // failed.
  await until(({ home }) => home.banners.length === 0 && !home.loading.banners);
});
