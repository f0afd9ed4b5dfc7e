/*
 * Checks how three sources of the settings take turns: the built-in defaults, the copy in device
 * storage and the backend's answer. Each test begins with a copy already saved, starts the app on
 * it and asks for the settings through the store.
 */
import { noNetwork, startTestApp } from '#/testing/startTestApp';
import { defaultFeatureConfig } from '#/utils/config/defaultFeatureConfig';
import { storage } from '#/utils/storage';
import * as actions from '../model/actions';
import { FEATURE_CONFIG_STORAGE_CONSTANT } from '../model/constants';

const lastCopy = { disableWallets: true };

beforeEach(async () => {
  jest.useFakeTimers();
  // Saved before the app starts, so that the copy is there to be read.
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

test('without the backend the built-in settings hold, and the device keeps its copy for the next start', async () => {
  const app = await startTestApp();
  app.meet(noNetwork);
  // The promise's own resolver is passed as `reject`, so the wait ends when the request fails.
  await new Promise<void>((reject) => app.dispatch(actions.fetchFeatureConfig({ reject })));
  expect(app.state().app.featureConfig).toEqual(defaultFeatureConfig);
  await expect(storage.load(FEATURE_CONFIG_STORAGE_CONSTANT)).resolves.toEqual(lastCopy);
});
