import type { FeatureConfig, MealsMetaInfo, MetaInfo } from '#/types/config';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

export interface SettingsAnswer<T> {
  readonly data: T & { readonly splashScreenTimeout?: number };
}

const readSettings = <T>(address: string) => clientApi.get<SettingsAnswer<T>>(`${address}?t=${Date.now()}`);

export const readFeatureConfig = () => readSettings<FeatureConfig>(endpoints.fetchFeatureConfig);
export const readMetaInfo = () => readSettings<MetaInfo>(endpoints.fetchMetaInfo);
export const readMealsMetaInfo = () => readSettings<MealsMetaInfo>(endpoints.fetchMealsMetaInfo);
