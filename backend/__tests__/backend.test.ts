import type { Booking } from '#/types/booking';
import type { ErrorRecord } from '#/types/errorRecord';
import type { UserInfo } from '#/types/user';
import { getAddonsFromBookingsInAddonsPage, getAddonsLeglevelFromBookings } from '#/utils/booking/soldAddons';
import { getSeatDataFromBookingObject } from '#/utils/booking/soldSeats';
import { getSplitData } from '#/utils/booking/splitData';
import { createBackend } from '..';
import { book, choices, search, visit } from './visit';

const now = () => new Date('2024-03-05T06:00:00Z');
const password = btoa('Velora@123');

/** What the app makes of the fares, seats, services and fees, without the backend's totals. */
const addUp = (booking: Booking) =>
  getSplitData(booking, {
    selectedSeats: getSeatDataFromBookingObject(booking),
    selectedSSRs: getAddonsFromBookingsInAddonsPage(booking),
    selectedSSRsHotMeals: getAddonsLeglevelFromBookings(booking, { meals: {} }),
  });

describe('the stand-in backend', () => {
  test.each(['ONEWAY', 'RETURN', 'CHANGE', 'FAMILY', 'ABROAD', 'EXTRAS', 'CHCKIN', 'ONHOLD'])(
    'opens the booking %s, whose breakdown adds up',
    async (recordLocator) => {
      const { request } = await visit(createBackend({ now }));
      const query = `recordLocator=${recordLocator}&lastName=sharma`;
      const { data } = await request<{ data: Booking }>('GET', `/api/v1/booking/retrieveBookingByPNR?${query}`);
      const { totalAmount, amountToPay } = addUp(data);
      expect(data.breakdown).toMatchObject({ totalAmount, balanceDue: amountToPay });
    },
  );

  it('makes a booking whose breakdown adds up, also in another currency', async () => {
    const visitor = await visit(createBackend({ now }));
    const { data: found } = await search(visitor, { currency: 'USD', returnDate: '2024-03-27' });
    const { data } = await book(visitor, [choices(found, 1)[0], choices(found)[0]]);
    expect(data?.journeys.map(({ designator }) => designator.origin)).toEqual(['DEL', 'BOM']);
    expect(data && addUp(data).totalAmount).toBe(data?.breakdown.totalAmount);
  });

  it('tells why flights cannot be booked together', async () => {
    const visitor = await visit(createBackend({ now }));
    const { data: found } = await search(visitor, { returnDate: '2024-03-20' });
    const [first] = choices(found);
    const [firstBack] = choices(found, 1);
    expect((await book(visitor, [first, first])).errors).toEqual([{ code: 'Duplicate Booking' }]);
    expect((await book(visitor, [first, firstBack])).errors).toEqual([{ code: 'nsk-server:JourneysOverlap' }]);
    expect((await book(visitor, [first], 10)).errors).toEqual([{ code: 'nsk:Trip:SellInfantsUnavailable' }]);
  });

  it('keeps visitors apart', async () => {
    const backend = createBackend({ now });
    const [one, other] = [await visit(backend), await visit(backend)];
    const { data: found } = await search(one);
    await book(one, choices(found).slice(0, 1));
    expect(await one.request('GET', '/api/v1/booking/getCurrent')).toHaveProperty('data.recordLocator', null);
    expect(await other.request('GET', '/api/v1/booking/getCurrent')).toHaveProperty('status', 404);
  });

  it('knows a member who comes back with the stored details, until the log-out', async () => {
    const backend = createBackend({ now });
    const member = await visit(backend);
    const existingUserDetails = await member.signIn({ username: '919876543210', password });

    const returning = await visit(backend);
    await returning.signIn({ existingUserDetails });
    const { data } = await returning.request<{ data: UserInfo }>('GET', '/api/v1/profile/currentUserInfo');
    expect(data.name?.first).toBe('Priya');

    await returning.request('DELETE', '/api/v1/token/logout');
    const answer = await returning.request('POST', '/api/v1/token', { credentials: { existingUserDetails } });
    expect(answer).toHaveProperty('status', 401);
  });

  test.each<[string, ErrorRecord, { path: string; method?: string; body?: object; headers?: object }]>([
    [
      'a session that is over',
      { status: 440, statusText: 'The session has expired' },
      { path: '/api/v1/booking/getCurrent', headers: { Authorization: 'old' } },
    ],
    [
      'a wrong password',
      { status: 401, statusText: 'nsk-server:AgentAuthentication' },
      { method: 'POST', path: '/api/v1/token', body: { credentials: { username: '919876543210', password: '' } } },
    ],
    [
      'a name that is not on the booking',
      { status: 404, statusText: 'nsk-server:BookingNotFound' },
      { path: '/api/v1/booking/retrieveBookingByPNR?recordLocator=ONEWAY&lastName=Gupta' },
    ],
    [
      'whatever a test asks it to refuse',
      { status: 503, statusText: 'Not now' },
      {
        path: '/api/v1/search/markets?stationCode=DEL',
        headers: { Cookie: `refuse=${encodeURIComponent('503 /search/markets Not now')}` },
      },
    ],
  ])('refuses %s with an error record', async (_, record, { method = 'GET', path, body, headers }) => {
    const { request } = await visit(createBackend({ now }));
    expect(await request(method, path, body, headers)).toEqual(record);
  });

  test('carries a request out that a test asks it not to answer', async () => {
    const { request } = await visit(createBackend({ now }));
    const answered = jest.fn();
    const address = '/api/v1/booking/retrieveBookingByPNR?recordLocator=ONEWAY&lastName=Sharma';
    request('GET', address, undefined, { Cookie: 'refuse=000%20/retrieveBooking' }).then(answered);
    await new Promise(setImmediate);
    expect(await request('GET', '/api/v1/booking/getCurrent')).toMatchObject({ data: { recordLocator: 'ONEWAY' } });
    expect(answered).not.toHaveBeenCalled();
  });
});
