import { type Context, Hono } from 'hono';
import { getCookie } from 'hono/cookie';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/settings';
import { defaultMealsMetaInfo } from '#/utils/config/defaultMealsMetaInfo';
import { featureConfig, situations } from '../data/featureConfig';
import { mealCategories, mealSettings } from '../data/meals';
import { fareNotices, metaInfo } from '../data/metaInfo';
import type { Env } from '../env';
import { pictureAddress, picturesUrl } from '../pictureAddress';

const mealsMetaInfo = {
  ...defaultMealsMetaInfo,
  meals: mealCategories,
  mealsSetting: { meals: mealSettings },
};

const situationOf = (c: Context) => situations[getCookie(c, 'situation') ?? ''];

export const configRoutes = new Hono<Env>()
  .get('/featureconfig/getAllFeatureConfig', (c) =>
    c.json<Answer<typeof api.readFeatureConfig>>({ data: { ...featureConfig, ...situationOf(c)?.features } }),
  )
  .get('/metaInfo/getAllMetaInfo', (c) => {
    const paymentOptions = metaInfo.paymentOptions.map((method) => ({
      ...method,
      icon: pictureAddress(c, `images/payment/method-${method.name}`),
    }));
    const DealsHomeOptions = metaInfo.DealsHomeOptions.map((deal) => ({
      ...deal,
      icons: pictureAddress(c, deal.icons),
    }));
    // A whole address, for phones know no origin.
    const tarlaClubUrl = process.env.EXPO_PUBLIC_CLUB_URL ?? new URL('/club', c.req.url).href;
    return c.json<Answer<typeof api.readMetaInfo>>({
      data: {
        ...metaInfo,
        ...fareNotices(c.var.now),
        tarlaClubUrl,
        assetsBaseUrl: picturesUrl(c),
        DealsHomeOptions,
        paymentOptions,
        ...situationOf(c)?.meta,
      },
    });
  })
  .get('/mealsMetaInfo/getAllMealsInfo', (c) => c.json<Answer<typeof api.readMealsMetaInfo>>({ data: mealsMetaInfo }));
