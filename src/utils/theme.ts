/**
 * Fixed here, whereas theme.web.ts first looks in the browser's storage.
 */
export const theme: string = 'ZV';
