import type { Middleware } from 'redux';

declare global {
  var dataLayer: unknown[] | undefined;
}

const isTracked = (action: unknown): action is { readonly type: string } =>
  typeof action === 'object' && action !== null && 'isTrackingEnabled' in action && Boolean(action.isTrackingEnabled);

/** Hands each action that asks for it to the page's tag manager. */
const analytics: Middleware = () => (next) => (action) => {
  globalThis.dataLayer ??= [];
  if (isTracked(action)) globalThis.dataLayer.push({ event: action.type, data: { ...action } });
  return next(action);
};

export const platformMiddleware: readonly Middleware[] = [analytics];
