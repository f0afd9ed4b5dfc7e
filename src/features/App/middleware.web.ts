import type { Middleware } from 'redux';
import { pushToDataLayer } from '#/platform/dataLayer';

const isTracked = (action: unknown): action is { readonly type: string } =>
  typeof action === 'object' && action !== null && 'isTrackingEnabled' in action && Boolean(action.isTrackingEnabled);

/** Hands each action that asks for it to the page's tag manager. */
const analytics: Middleware = () => (next) => (action) => {
  globalThis.dataLayer ??= [];
  if (isTracked(action)) pushToDataLayer({ event: action.type, data: { ...action } });
  return next(action);
};

export const platformMiddleware: readonly Middleware[] = [analytics];
