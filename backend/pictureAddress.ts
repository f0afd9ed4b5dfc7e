import type { Context } from 'hono';

/** A whole address, for phones know no origin. */
export const pictureAddress = (c: Context, name: string) =>
  new URL(`/api/v1/content/pictures/${name}.webp`, c.req.url).href;
