import { Hono } from 'hono';
import { announcements, banners } from '../data/homeContent';
import type { Env } from '../env';
import { pictureAddress } from '../pictureAddress';

export const contentRoutes = new Hono<Env>()
  .get('/homeBanners', (c) =>
    c.json({ data: banners.map(({ picture, ...banner }) => ({ uri: pictureAddress(c, picture), ...banner })) }),
  )
  .get('/homeAnnouncements', (c) => c.json({ data: announcements }));
