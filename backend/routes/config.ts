import { type Context, Hono } from 'hono';
import { getCookie } from 'hono/cookie';
import { defaultMealsMetaInfo } from '#/utils/config/defaultMealsMetaInfo';
import { featureConfig, situations } from '../data/featureConfig';
import { mealCategories, mealSettings } from '../data/meals';
import { metaInfo } from '../data/metaInfo';
import type { Env } from '../env';

const mealsMetaInfo = {
  ...defaultMealsMetaInfo,
  meals: mealCategories,
  mealsSetting: { meals: mealSettings },
};

const situationOf = (c: Context) => situations[getCookie(c, 'situation') ?? ''];

export const configRoutes = new Hono<Env>()
  .get('/featureconfig/getAllFeatureConfig', (c) => c.json({ data: { ...featureConfig, ...situationOf(c)?.features } }))
  .get('/metaInfo/getAllMetaInfo', (c) => c.json({ data: { ...metaInfo, ...situationOf(c)?.meta } }))
  .get('/mealsMetaInfo/getAllMealsInfo', (c) => c.json({ data: mealsMetaInfo }));
