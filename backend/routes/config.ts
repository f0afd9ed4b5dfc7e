import { Hono } from 'hono';
import type { Env } from '../http';

export const configRoutes = new Hono<Env>()
  .get('/featureconfig/getAllFeatureConfig', (c) =>
    c.json({ data: { disableServerDown: true, disableServerUpgrade: true, disableSplashScreen: true } }),
  )
  .get('/metaInfo/getAllMetaInfo', (c) => c.json({ data: {} }))
  .get('/mealsMetaInfo/getAllMealsInfo', (c) => c.json({ data: {} }));
