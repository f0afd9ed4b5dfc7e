import type { Middleware } from 'redux';

/** The phones' apps report through their own trackers. */
export const platformMiddleware: readonly Middleware[] = [];
