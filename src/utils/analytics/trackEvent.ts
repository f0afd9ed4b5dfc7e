import { pushToDataLayer } from '#/platform/dataLayer';
import { quietly } from './quietly';

/** Tells the web page's tag manager what the visitor does. */
export const trackEvent = (event: string, data: Readonly<Record<string, unknown>> = {}) =>
  quietly(() => pushToDataLayer({ event, ...data }));

/** Where the phone screens report to; no tracker listens there. */
export const trackFirebaseEvent = (_name: string, _parameters?: Readonly<Record<string, unknown>>) => {};
