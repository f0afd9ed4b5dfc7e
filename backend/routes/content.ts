import { readFile } from 'node:fs/promises';
import { Hono } from 'hono';
import { announcements, banners } from '../data/homeContent';
import type { Env } from '../env';
import { pictureAddress } from '../pictureAddress';

export const contentRoutes = new Hono<Env>()
  .get('/homeBanners', (c) =>
    c.json({ data: banners.map(({ picture, ...banner }) => ({ uri: pictureAddress(c, picture), ...banner })) }),
  )
  .get('/homeAnnouncements', (c) => c.json({ data: announcements }))
  .get('/pictures/:file{[a-z-]+\\.webp}', async (c) => {
    const picture = await readFile(`backend/pictures/${c.req.param('file')}`);
    return c.body(new Uint8Array(picture), 200, { 'Content-Type': 'image/webp', 'Cache-Control': 'max-age=86400' });
  });
