import type { FeatureConfig } from '#/types/config';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';
import { needed, type Reader, record } from './records/reading';
import { readMealsSettings, readMetaSettings } from './records/settings';

export interface SettingsAnswer<T> {
  readonly data: T & { readonly splashScreenTimeout?: number };
}

async function readSettings<T>(address: string, read: Reader<SettingsAnswer<T>['data']>): Promise<SettingsAnswer<T>> {
  const { data } = await clientApi.get<{ readonly data?: unknown }>(`${address}?t=${Date.now()}`);
  return { data: read(needed(data)) };
}

export const readFeatureConfig = () => readSettings(endpoints.fetchFeatureConfig, record<FeatureConfig>({}));
export const readMetaInfo = () => readSettings(endpoints.fetchMetaInfo, readMetaSettings);
export const readMealsMetaInfo = () => readSettings(endpoints.fetchMealsMetaInfo, readMealsSettings);
