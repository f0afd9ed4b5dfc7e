/*
 * Publishes page data in a global object and then tells the tag tracker which event took place.
 * The data has to be in place before the event, because the tracker's rules read the global object
 * and an event without one is dropped. Each update replaces the whole object, so nothing carries
 * over from an earlier page.
 */
import { Platform } from 'react-native';
import type { TarlaMaxSeats } from '#/types/addons';
import type { Booking } from '#/types/booking';
import { buildDigitalData, type DigitalData, type DigitalDataParams } from './digitalData';
import { quietly } from './quietly';

declare global {
  /** What the tag tracker knows of the page. */
  var digitalData: DigitalData | undefined;
  /** The tag tracker, where one is loaded. */
  var _satellite: { readonly track: (event: string) => void } | undefined;
}

interface PageEvent {
  readonly adobeEvent: string;
  readonly pgPgInfoPageName?: string;
  readonly trpBkngRouteFlow?: string;
  readonly currentBooking?: Booking | null;
  readonly tarlaMaxSeats?: TarlaMaxSeats;
  readonly data?: DigitalDataParams;
}

const updateDigitalData = (params: DigitalDataParams) =>
  quietly(() => {
    globalThis.digitalData = buildDigitalData(params);
  });

const trackEvent = (event: string) =>
  quietly(() => {
    if (!globalThis.digitalData) return;
    globalThis.digitalData.events = event;
    globalThis._satellite?.track(event);
  });

/** Reading a booking takes code that the first page does without. */
async function readBooking(booking: Booking, tarlaMaxSeats?: TarlaMaxSeats): Promise<DigitalDataParams> {
  // A failed import or an unreadable booking yields no parameters, so the event still goes out
  // with the page's own data.
  try {
    const { getDigitalDataFromBooking } = await import('./bookingData');
    return getDigitalDataFromBooking(booking, tarlaMaxSeats);
  } catch {
    return {};
  }
}

/**
 * Later spreads win: data overrides the page fields, and those override what the booking says.
 * Without a booking nothing is awaited, so the event is out before the call returns.
 */
async function updateDigitalDataWithParams({ currentBooking, tarlaMaxSeats, adobeEvent, data, ...page }: PageEvent) {
  const booking = currentBooking ? await readBooking(currentBooking, tarlaMaxSeats) : {};
  updateDigitalData({ ...booking, ...page, ...data });
  trackEvent(adobeEvent);
}

function updateDigitalDataWithEventAndData(adobeEvent: string, data: DigitalDataParams) {
  // The promise can be left alone because the steps behind it catch their own errors.
  if (Platform.OS === 'web') updateDigitalDataWithParams({ adobeEvent, data });
}

export const trackAdobeEvent = {
  updateDigitalData,
  trackEvent,
  updateDigitalDataWithParams,
  updateDigitalDataWithEventAndData,
};
