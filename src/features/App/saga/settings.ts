import { call, delay, put, race, take } from 'typed-redux-saga';
import { readFeatureConfig, readMealsMetaInfo, readMetaInfo, type SettingsAnswer } from '#/api/settings';
import { defaultFeatureConfig } from '#/utils/config/defaultFeatureConfig';
import { defaultMetaInfo } from '#/utils/config/defaultMetaInfo';
import { startWrite } from '#/utils/startWrite';
import { storage } from '#/utils/storage';
import {
  FEATURE_CONFIG_STORAGE_CONSTANT,
  type KeyOf,
  MEALS_META_INFO_STORAGE_CONSTANT,
  META_INFO_STORAGE_CONSTANT,
} from '#/utils/storageKeys';
import * as actions from '../model/actions';
import type { AppAction } from '../model/appAction';
import { AUTHENTICATE_TOKEN_SUCCESS } from '../model/constants';

type SettingsRequest = ReturnType<
  typeof actions.fetchFeatureConfig | typeof actions.fetchMetaInfo | typeof actions.fetchMealsMetaInfo
>;

interface Settings<T> {
  /** Where the device keeps the last copy. */
  readonly key: KeyOf<'record'>;
  readonly read: () => Promise<SettingsAnswer<T>>;
  readonly update: (record: T) => AppAction;
  readonly builtIn: T;
}

const FIRST_PAUSE = 2_000;

/**
 * Shows the device's copy at once, then the backend's, or the built-in one until the backend can be reached: that one
 * knows no meals and no special fares.
 */
const settingsWorker = <T>({ key, read, update, builtIn }: Settings<T>) =>
  function* ({ data: { resolve, reject } }: SettingsRequest) {
    const stored = yield* call(() => storage.loadInTime<T>(key).catch(() => null));
    if (stored) yield* put(update(stored));
    // The pauses grow without an end, for each request would keep an idle session alive.
    for (let pause = FIRST_PAUSE; ; pause *= 2) {
      try {
        const { data } = yield* call(read);
        resolve?.(data.splashScreenTimeout);
        yield* put(update(data));
        startWrite(storage.save({ key, data }));
        return;
      } catch {
        reject?.();
        yield* put(update(builtIn));
      }
      yield* race([delay(pause), take(AUTHENTICATE_TOKEN_SUCCESS)]);
    }
  };

export const fetchFeatureConfig = settingsWorker({
  key: FEATURE_CONFIG_STORAGE_CONSTANT,
  read: readFeatureConfig,
  update: actions.updateFeatureConfig,
  builtIn: defaultFeatureConfig,
});

export const fetchMetaInfo = settingsWorker({
  key: META_INFO_STORAGE_CONSTANT,
  read: readMetaInfo,
  update: actions.updateMetaInfo,
  builtIn: defaultMetaInfo,
});

export const fetchMealsMetaInfo = settingsWorker({
  key: MEALS_META_INFO_STORAGE_CONSTANT,
  read: readMealsMetaInfo,
  update: actions.updateMealsMetaInfo,
  builtIn: defaultMetaInfo,
});
