import { authenticateToken } from '#/containers/App/model/actions';
import type { AppState } from '#/containers/App/model/appState';
import { configureStore } from '#/containers/App/store';
import { attachRouter } from '#/platform/navigation';
import { createBackend } from '../../../../backend';
import * as actions from '../model/actions';
import { homeSaga } from '../saga';

const navigate = jest.fn();

beforeEach(() => jest.useFakeTimers());

/** The store with the home's workers, signed on to a stand-in backend of its own. */
async function openHome() {
  const backend = createBackend();
  const fetching = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (address, init) => backend.fetch(new Request(String(address), init)));
  attachRouter({ state: { location: { pathname: '/', search: '', hash: '', state: null, key: '' } }, navigate });

  const store = configureStore();
  store.runSaga(homeSaga);
  await new Promise<void>((resolve) => store.dispatch(authenticateToken({ resolve: () => resolve() })));

  const until = <T>(read: (state: AppState) => T | undefined | false) =>
    new Promise<T>((resolve) => {
      const check = () => {
        const value = read(store.getState());
        if (value) resolve(value);
      };
      store.subscribe(check);
      check();
    });
  return { dispatch: store.dispatch, until, fetching };
}

const firstNotice = ({ app }: AppState) => app.errorList[0]?.description;

describe('looking a booking up for check-in', () => {
  it('opens its trip', async () => {
    const { dispatch, until } = await openHome();
    dispatch(actions.fetchBookingByPNRDetails({ pnr: 'ONEWAY', email: 'priya.sharma@example.com' }));
    await until(({ home }) => !home.showLoader);
    expect(navigate).toHaveBeenCalledWith('/checkin/trip-details?pnr=ONEWAY&email=priya.sharma@example.com', {});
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

it.each([
  ['ONEWAY', 'Email sent successfully'],
  ['NOSUCH', 'Email not sent,please try again'],
])('tells what became of the invoice e-mail for %s', async (PNR, notice) => {
  const { dispatch, until } = await openHome();
  const request = { RequestType: 'EmailInvoices', PNR, GSTMailNumber: '', InvoiceNumber: '1', Email: '' } as const;
  dispatch(actions.fetchGSTEmailByPNR(request));
  expect(await until(firstNotice)).toBe(notice);
});

it('does without the banners that it cannot fetch', async () => {
  const { dispatch, until, fetching } = await openHome();
  dispatch(actions.fetchBanners());
  await until(({ home }) => home.banners.length);
  fetching.mockRejectedValue(new TypeError('Network request failed'));
  dispatch(actions.fetchBanners());
  await until(({ home }) => home.banners.length === 0 && !home.loadingBanners);
});
