import { version } from '../../package.json';

export const appVersion: string = version;

/** The web site replaces `os` when the window takes or leaves the desktop layout. */
export const requestHeaders: Readonly<Record<string, string>> = { os: 'web' };
