import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { passPhraseCipher } from '#/utils/passPhraseEncryption';
import { settings } from '#/utils/settings';
import type { Env } from '../env';
import { memberOf } from '../visitors';

/** Where the app itself has what a page of the club's site would show. */
const appPages: Readonly<Record<string, { readonly path: string; readonly title: string }>> = {
  dashboard: { path: '/profile/tarlaClub', title: 'My Account' },
  mytrip: { path: '/trips/upcoming', title: 'My Trips' },
  myprofile: { path: '/profile/edit', title: 'My Profile' },
  signup: { path: '/profile/sign-up', title: 'Sign Up' },
};
const home = { path: '/', title: 'TarlaClub' };

const text = (bytes: Uint8Array) => new TextDecoder().decode(bytes);

/** The session token in what the app encrypts for the club; nothing when it can't be read. */
function tokenIn(userTokenKey: string) {
  try {
    // A plus sign in an address stands for a blank.
    const message = Uint8Array.from(atob(userTokenKey.replaceAll(' ', '+')), (letter) => letter.charCodeAt(0));
    const cipher = passPhraseCipher(settings.userTokenKey, message.slice(8, 16));
    const { authToken } = JSON.parse(text(cipher.decrypt(message.slice(16))));
    return typeof authToken === 'string' ? authToken : undefined;
  } catch {
    return undefined;
  }
}

function page(c: Context<Env>) {
  const { path, title } = appPages[c.req.path.split('/').pop()?.toLowerCase() ?? ''] ?? home;
  const visitor = c.var.visitors.find(tokenIn(c.req.query('userTokenKey') ?? ''));
  const firstName = visitor && memberOf(visitor)?.info.name?.first;
  return c.html(html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width" />
        <title>${title} | TarlaClub</title>
        <style>
          body { margin: 0; padding: 48px 24px; font: 16px/1.5 sans-serif; text-align: center; }
          a { display: inline-block; margin-top: 16px; padding: 10px 24px; border-radius: 4px; color: #000; background: #f7941d; }
          small { display: block; margin-top: 48px; color: #666; }
        </style>
      </head>
      <body>
        <h1>${firstName ? `Hello ${firstName}` : 'Welcome to TarlaClub'}</h1>
        <p>You will find this in the Velora app:</p>
        <a href="${path}" target="_top">${title}</a>
        <small>This page stands in for the site of the loyalty club.</small>
      </body>
    </html>`);
}

/** The loyalty club's own site, to which the app leads its members. */
export const clubSiteRoutes = new Hono<Env>().get('/', page).get('/*', page);
