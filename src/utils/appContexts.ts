/*
 * Shares configuration through React contexts whose initial values are the defaults, so a
 * component outside any provider still reads a full configuration; the defaults are exported again
 * for direct use.
 */
import { createContext } from 'react';
import type { FeatureConfig, MealsMetaInfo, MetaInfo } from '#/types/config';
import { defaultFeatureConfig } from './config/defaultFeatureConfig';
import { defaultMealsMetaInfo } from './config/defaultMealsMetaInfo';
import { defaultMetaInfo } from './config/defaultMetaInfo';

export { defaultFeatureConfig, defaultMealsMetaInfo, defaultMetaInfo };

export const FeatureConfigContext = createContext<FeatureConfig>(defaultFeatureConfig);
export const MetaInfoContext = createContext<MetaInfo>(defaultMetaInfo);
export const MealsMetaInfoContext = createContext<MealsMetaInfo>(defaultMealsMetaInfo);
