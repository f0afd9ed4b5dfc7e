/*
 * Runs the home saga on a test store with a stub router at '/', and checks that the banners are
 * fetched once and emptied when the network fails.
 */
import { attachRouter } from '#/platform/navigation';
import { noNetwork, startTestApp } from '#/testing/startTestApp';
import { clientApi } from '#/utils/clientApi';
import * as actions from '../model/actions';
import { homeSaga } from '../saga';

const navigate = jest.fn();

beforeEach(() => jest.useFakeTimers());

/**
 * Attaches the router before starting the app, so the saga runs with the home address in place.
 */
async function openHome() {
  attachRouter({
    state: { location: { pathname: '/', search: '', hash: '', state: null, key: '' } },
    subscribe: jest.fn(),
    navigate,
  });
  return startTestApp({ saga: homeSaga });
}

it.each([
  ['desktop', 'bannersDesktop'],
  ['web', 'banners'],
] as const)('asks only once for the banners, %s', async (os, key) => {
  clientApi.setHeaders({ os });
  const { sentTo, store, until } = await openHome();
  await until(({ home }) => home[key].length);
  // A second start finds the banners in the store, so the count must stay at one.
  store.runSaga(homeSaga);
  expect(sentTo('/homeBanners')).toHaveLength(1);
});

it('does without the banners that it cannot fetch', async () => {
  const { dispatch, meet, until } = await openHome();
  dispatch(actions.fetchBanners());
  await until(({ home }) => home.banners.length);
  meet(noNetwork);
  dispatch(actions.fetchBanners());
  // Waiting for loading to end as well makes sure that the failed fetch is over, not just under
  // way.
  await until(({ home }) => home.banners.length === 0 && !home.loading.banners);
});
