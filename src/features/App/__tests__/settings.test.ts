/*
 * Starts a test app under fake timers and follows which settings the store holds: the built-in
 * ones, the device's copy or the backend's answer. Before each test a copy is saved on the device,
 * and `app.meet` decides how requests are answered. The timers move only when a test advances
 * them, so retries and the splash screen's limit can be passed without real waiting.
 */
import { attachRouter } from '#/platform/navigation';
import { createRouter } from '#/platform/router';
import { noNetwork, startTestApp } from '#/testing/startTestApp';
import { defaultFeatureConfig } from '#/utils/config/defaultFeatureConfig';
import { storage } from '#/utils/storage';
import { FEATURE_CONFIG_STORAGE_CONSTANT } from '#/utils/storageKeys';
import * as actions from '../model/actions';
import { startUp } from '../startUp';

/**
 * Differs from the backend's answer, which the first test knows by `disableServerDown`: that is
 * how it tells the two stages apart.
 */
const lastCopy = { disableWallets: true };

beforeEach(async () => {
  jest.useFakeTimers();
  await storage.save({ key: FEATURE_CONFIG_STORAGE_CONSTANT, data: lastCopy });
});

test("the device's copy of the settings shows until the backend's arrives, which replaces it", async () => {
  const app = await startTestApp();
  app.dispatch(actions.fetchFeatureConfig());
  await app.until(({ app: { featureConfig } }) => featureConfig.disableWallets === true);
  await app.until(({ app: { featureConfig } }) => featureConfig.disableServerDown === true);
  const { featureConfig, loading } = app.state().app;
  expect(loading.featureConfig).toBe(false);
  await expect(storage.load(FEATURE_CONFIG_STORAGE_CONSTANT)).resolves.toEqual(featureConfig);
});

test('the built-in settings hold until the backend can be reached, and the device keeps its copy for the next start', async () => {
  const app = await startTestApp();
  app.meet(noNetwork);
  // A promise hands its resolving function first, so `reject` here ends the wait: the test goes on
  // once the fetch reports its failure.
  await new Promise<void>((reject) => app.dispatch(actions.fetchFeatureConfig({ reject })));
  expect(app.state().app.featureConfig).toEqual(defaultFeatureConfig);
  await expect(storage.load(FEATURE_CONFIG_STORAGE_CONSTANT)).resolves.toEqual(lastCopy);

  // Nothing is dispatched again: the request already running must try anew by itself within these
  // two seconds.
  app.meet(() => undefined);
  await jest.advanceTimersByTimeAsync(2_000);
  await app.until(({ app: { featureConfig } }) => featureConfig !== defaultFeatureConfig);
});

test('the first page waits five seconds for the settings, which hold once they come', async () => {
  attachRouter(createRouter([{ path: '*', element: null }]));
  await storage.remove(FEATURE_CONFIG_STORAGE_CONSTANT);
  const app = await startTestApp();
  let answerNow = () => {};
  const isAnswered = new Promise<undefined>((resolve) => {
    answerNow = () => resolve(undefined);
  });
  app.meet((path) => (path.endsWith('/getAllFeatureConfig') ? isAnswered : undefined));
  startUp(app.store);
  // 4,900 ms lies just before the limit and 5,100 ms just after it, while the settings' answer is
  // still held back.
  await jest.advanceTimersByTimeAsync(4_900);
  expect(app.state().app.showSplashScreen).toBe(true);
  await jest.advanceTimersByTimeAsync(200);
  expect(app.state().app.showSplashScreen).toBe(false);
  answerNow();
  await app.until(({ app: { featureConfig } }) => featureConfig !== defaultFeatureConfig);
});
