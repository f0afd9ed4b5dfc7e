import { readFile } from 'node:fs/promises';
import { Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type * as api from '#/api/content';
import { announcements, banners } from '../data/homeContent';
import type { Env } from '../env';
import { pictureAddress } from '../pictureAddress';
import { Refusal } from '../refusal';

export const contentRoutes = new Hono<Env>()
  .get('/homeBanners', (c) =>
    c.json<Answer<typeof api.listBanners>>({
      data: banners.map(({ picture, ...banner }) => ({ uri: pictureAddress(c, picture), ...banner })),
    }),
  )
  .get('/homeAnnouncements', (c) => c.json<Answer<typeof api.listAnnouncements>>({ data: announcements }))
  .get('/pictures/:file{[\\w/-]+\\.(png|webp)}', async (c) => {
    const file = c.req.param('file');
    const picture = await readFile(`backend/pictures/${file}`).catch(() => {
      throw new Refusal(404, `No picture ${file}`);
    });
    const type = file.endsWith('png') ? 'image/png' : 'image/webp';
    return c.body(new Uint8Array(picture), 200, { 'Content-Type': type, 'Cache-Control': 'max-age=86400' });
  });
