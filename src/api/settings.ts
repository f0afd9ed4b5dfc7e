import type { FeatureConfig, MealsMetaInfo, MetaInfo } from '#/types/config';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';
import { withoutNulls } from './records/reading';

export interface SettingsAnswer<T> {
  readonly data: T & { readonly splashScreenTimeout?: number };
}

/** A setting that is null is none. */
const readSettings = <T>(address: string) =>
  clientApi.get(`${address}?t=${Date.now()}`).then((answer) => withoutNulls(answer) as SettingsAnswer<T>);

export const readFeatureConfig = () => readSettings<FeatureConfig>(endpoints.fetchFeatureConfig);
export const readMetaInfo = () => readSettings<MetaInfo>(endpoints.fetchMetaInfo);
export const readMealsMetaInfo = () => readSettings<MealsMetaInfo>(endpoints.fetchMealsMetaInfo);
