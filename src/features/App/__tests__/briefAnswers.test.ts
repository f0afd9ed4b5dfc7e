/*
 * Checks how the API readers take answers that are empty, not JSON or full of gaps. Each test
 * starts the test app, replaces the server's answers through `app.meet` and then calls a reader.
 * Where a booking is needed, it is retrieved before `meet`, while the ordinary answers are still
 * in place. An unusable entry should cost no more than itself.
 */
import { readAllSeatMaps, readAvailableSsrs, settleZeroCancellation } from '#/api/addons';
import { listBookings, readCancelFees } from '#/api/bookings';
import { findOpenBooking, retrieveBooking } from '#/api/openBooking';
import { readMetaInfo } from '#/api/settings';
import { listStations } from '#/api/stations';
import { answer, startTestApp } from '#/testing/startTestApp';

const trip = { pnr: 'ONEWAY', lastName: 'Sharma' };

test('an empty answer tells neither of trips nor of fees, but is enough for a change', async () => {
  const app = await startTestApp({ signedOn: true });
  const open = await retrieveBooking(trip);
  // One empty body for four calls: the first two need data and must fail, whereas the settlement
  // takes it as done and the search for an open booking as none found.
  app.meet(() => new Response(''));
  await expect(listBookings()).rejects.toBeInstanceOf(Error);
  await expect(readCancelFees(open)).rejects.toBeInstanceOf(Error);
  await expect(settleZeroCancellation(open)).resolves.toEqual({});
  await expect(findOpenBooking(open)).resolves.toBeNull();

  // `Response` defaults to status 200, so a Wi-Fi sign-in page looks like a success by its status.
  // Only the body tells it apart from the empty answer accepted above.
  app.meet(() => new Response('<!DOCTYPE html><title>Free Wi-Fi</title>'));
  await expect(settleZeroCancellation(open)).rejects.toBeInstanceOf(Error);
});

test('a cabin whose seats are listed one after another has rows and columns', async () => {
  const app = await startTestApp({ signedOn: true });
  const open = await retrieveBooking(trip);
  // The row and the column have to come from the designator, as `rows` is null below: '1A' is row
  // 1, column A, and '2C' is row 2, column C.
  const [window, aisle] = ['1A', '2C'].map((designator) => ({ unitKey: designator, designator, group: 1 }));
  const decks = { 1: { compartments: { Y: { units: [window, { group: 0 }, aisle] } } } };
  app.meet(() => answer({ data: [{ rows: null, seatMap: { decks } }] }));
  // The unit of group 0 in the list makes no column of its own. Gaps fill the places without a
  // seat instead: C in row 1 and A in row 2.
  const gap = { group: 0 };
  expect((await readAllSeatMaps(open)).data).toMatchObject([
    { columns: ['A', 'C'], rows: { 1: [window, gap], 2: [gap, aisle] } },
  ]);
});

test('a journey without help takes no other offers with it', async () => {
  const app = await startTestApp({ signedOn: true });
  const open = await retrieveBooking(trip);
  // The null stands where another journey's entry would be; the one that remains is filed under
  // its `journeyKey`.
  app.meet(() => answer({ wheelChair: [null, { journeyKey: 'back', ssrs: [] }] }));
  expect((await readAvailableSsrs(open)).wheelChair).toEqual({ back: { journeyKey: 'back', ssrs: [] } });
});

test('settings with gaps offer nothing without a price or a limit', async () => {
  const app = await startTestApp();
  // The currencies are null, and the barred classes and the days for international trips are
  // absent.
  const fareLockMeta = { allowedProductClasses: ['RS'], supportedCurrency: null, farelockDaysDomestic: 7 };
  const domestic = { insurancePrice: 249 };
  const international = { insurancePrice: { onwardTrip: { below_60: 549 }, roundTrip: null } };
  app.meet(() => answer({ data: { fareLockMeta, travelInsurance: { domestic, international }, srpSaleLabel: null } }));
  // Missing lists become empty and the missing number of days becomes the largest safe integer,
  // while the domestic 7 stays. International insurance goes as a whole because its round trip has
  // no price. `toEqual` ignores undefined properties, so the null sale label may be absent or
  // undefined.
  expect((await readMetaInfo()).data).toEqual({
    fareLockMeta: {
      ...fareLockMeta,
      supportedCurrency: [],
      unAllowedClassOfServices: [],
      farelockDaysInternational: Number.MAX_SAFE_INTEGER,
    },
    travelInsurance: { domestic },
  });
});

test('a round trip abroad is insured by its slabs alone', async () => {
  const app = await startTestApp();
  const slabs = [{ validity: 2, below_60: 449, below_70: 699 }];
  const roundTrip = { slabs, extraDayBelow60: 60, extraDayBelow70: 90 };
  const international = { insurancePrice: { onwardTrip: { below_60: 549, below_70: 849 }, roundTrip } };
  app.meet(() => answer({ data: { travelInsurance: { international } } }));
  const { travelInsurance } = (await readMetaInfo()).data;
  // The round trip has no `below_60` of its own, so 449 must come from its slab and not from the
  // 549 of the onward trip.
  expect(travelInsurance?.international?.insurancePrice.roundTrip).toMatchObject({ ...roundTrip, below_60: 449 });
});

test('a station without a code takes no other one with it', async () => {
  const app = await startTestApp();
  const delhi = { stationCode: 'DEL', fullName: 'Delhi' };
  app.meet(() => answer({ data: { stations: [{ stationCode: null, fullName: 'Nowhere' }, delhi] } }));
  expect((await listStations()).data.stations).toEqual([delhi]);
  // A list without a single station counts as a failure, and the error must carry a `status`.
  app.meet(() => answer({ data: { stations: [] } }));
  await expect(listStations()).rejects.toHaveProperty('status');
});
