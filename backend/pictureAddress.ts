import type { Context } from 'hono';

/** The web site serves the pictures from the same origin; phones need the whole address. */
export const pictureAddress = (c: Context, path: string) => new URL(path, c.req.url).href;
