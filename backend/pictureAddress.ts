import type { Context } from 'hono';

/** Where all pictures lie. A whole address, for phones know no origin. */
export const picturesUrl = (c: Context) => new URL('/api/v1/content/pictures', c.req.url).href;

export const pictureAddress = (c: Context, name: string) => `${picturesUrl(c)}/${name}.webp`;
