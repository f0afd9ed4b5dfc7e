export { version as appVersion } from '../../package.json';

/** The web site replaces `os` when the window takes or leaves the desktop layout. */
export const requestHeaders: Readonly<Record<string, string>> = { os: 'web' };
