/*
 * Opens booking pages with answers altered on their way to the app, and checks that the pages cope
 * or offer to load again. A trip is first retrieved unaltered, as `app.meet` is set only
 * afterwards. From then on real answers pass through a `JSON.parse` reviver, which visits every
 * key at every depth. `lead` then hands the trip over and goes to the page.
 */
import { screen } from '@testing-library/react-native';
import { handOverConfirmed, retrieveBooking } from '#/api/openBooking';
import { openPages } from '#/testing/openPages';
import { answer, startTestApp, type TestApp } from '#/testing/startTestApp';
import type { Booking } from '#/types/booking';
import { AppRoutes } from '../AppRoutes';

type Reviver = (key: string, value: unknown) => unknown;

const MAY_BE_MISSING = [
  ...['payments', 'hold', 'comments', 'stationsFullName', 'stationCodeTimeZoneOffsets', 'currencyConversionData'],
  ...['fees', 'seats', 'ssrs', 'travelDocuments', 'addresses', 'address', 'phoneNumbers', 'cards'],
];
/**
 * Matches by name alone, wherever the key occurs, and leaves null in its place instead of removing
 * it.
 */
const leaveOut: Reviver = (key, value) => (MAY_BE_MISSING.includes(key) ? null : value);

/**
 * Carries several kinds of key at once, so that one object can join both the fees and the
 * services.
 */
const UNKNOWN = { code: 'ZZZZ', ssrCode: 'ZZZZ', ssrKey: 'ZZZZ', passengerFeeKey: 'ZZZZ' };
const addUnknown: Reviver = (key, value) => {
  // The unknown entry comes after the real ones, which stay as they are.
  if (Array.isArray(value) && (key === 'fees' || key === 'ssrs')) return [...value, UNKNOWN];
  return key === 'info' ? { ...(value as object), status: 99 } : value;
};

const pages = [
  ['/trips/details?pnr=EXTRAS&last=Sharma', 'EXTRAS', 'Total Fare'],
  ['/checkin/trip-details?pnr=OPENED&first=Priya&last=Sharma', 'OPENED', 'Travellers'],
  ['/booking/confirmation', 'EXTRAS', 'Tickets have been booked!'],
  ['/booking/prepayment', 'ONHOLD', 'Pay'],
  ['/booking', 'NONAME', 'Passenger Information'],
] as const;

/** From a page whose press has just booked the trip. */
async function lead(app: TestApp, trip: Booking, address: string) {
  // Starts on an address that isn't under test, because the trip must be handed over before its
  // page opens.
  const { go } = await openPages(app, { '/*': <AppRoutes /> }, '/nowhere');
  handOverConfirmed(trip);
  await go(address);
}

describe.each([
  ['without all that may be missing', leaveOut],
  ['with a fee, a status and a service that are not known', addUnknown],
])('a booking %s', (_, change) => {
  test.each(pages)('opens on %s', async (address, pnr, text) => {
    const app = await startTestApp({ signedOn: true });
    const trip = await retrieveBooking({ pnr, lastName: 'Sharma' });
    app.meet(async (path, carryOut) => {
      if (!/\/(booking|payment)\//.test(path)) return undefined;
      // Carries the request out first, so the altered answer keeps its real content and status.
      const real = await carryOut();
      return answer(JSON.parse(await real.text(), change), real.status);
    });
    await lead(app, trip, address);
    expect((await screen.findAllByText(text, undefined, { timeout: 20_000 }))[0]).toBeVisible();
  });
});

/** Check-in asks for another booking instead. */
const pagesThatWait = pages.filter(([address]) => !address.startsWith('/checkin'));

test.each(pagesThatWait)('a booking that lacks what is due is not shown on %s', async (address, pnr, text) => {
  const app = await startTestApp({ signedOn: true });
  const trip = await retrieveBooking({ pnr, lastName: 'Sharma' });
  app.meet(async (path, carryOut) => {
    if (!path.includes('/booking/')) return undefined;
    const leaveOutDue: Reviver = (key, value) => (key === 'balanceDue' ? null : value);
    return answer(JSON.parse(await (await carryOut()).text(), leaveOutDue));
  });
  await lead(app, trip, address);
  // Waits for the offer to load again before looking for the text; otherwise the text could be
  // missing just because the page was still loading.
  await screen.findByText('Load Again');
  expect(screen.queryByText(text)).toBeNull();
});
