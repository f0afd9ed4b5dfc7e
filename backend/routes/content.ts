import { readFile } from 'node:fs/promises';
import { Hono } from 'hono';
import type { Answer } from '#/api/answer';
import type { readCheckinRules } from '#/api/checkin';
import type * as api from '#/api/content';
import { checkinRules } from '../data/checkinRules';
import { announcements, banners } from '../data/homeContent';
import { writePdf } from '../domain/pdf';
import type { Env } from '../env';
import { pictureAddress } from '../pictureAddress';
import { Refusal } from '../refusal';

const pictureTypes: Readonly<Record<string, string | undefined>> = {
  png: 'image/png',
  webp: 'image/webp',
  svg: 'image/svg+xml',
};

const bagLabel = ['Baggage label', 'Name:', 'PNR:', 'Flight:', 'From:', 'To:', 'Mobile number:', 'Address:'];

export const contentRoutes = new Hono<Env>()
  .get('/homeBanners', (c) =>
    c.json<Answer<typeof api.listBanners>>({
      data: banners.map(({ picture, ...banner }) => ({ uri: pictureAddress(c, picture), ...banner })),
    }),
  )
  .get('/homeAnnouncements', (c) => c.json<Answer<typeof api.listAnnouncements>>({ data: announcements }))
  .get('/webCheckinRules', (c) => c.json<Answer<typeof readCheckinRules>>({ data: checkinRules }))
  .get('/pictures/ZVBaggageDetailsLabel.pdf', () => {
    return new Response(writePdf(bagLabel), { headers: { 'Content-Type': 'application/pdf' } });
  })
  .get('/pictures/:file{[\\w/-]+\\.(png|webp|svg)}', async (c) => {
    const file = c.req.param('file');
    const picture = await readFile(`backend/pictures/${file}`).catch(() => {
      throw new Refusal(404, `No picture ${file}`);
    });
    const type = pictureTypes[file.slice(file.lastIndexOf('.') + 1)] ?? '';
    return c.body(new Uint8Array(picture), 200, { 'Content-Type': type, 'Cache-Control': 'max-age=86400' });
  });
