import type { AvailabilityResult, CreateBookingAnswer, FlightKeys } from '#/types/availability';
import type { Backend } from '..';

/** A visitor with a session of their own. Those of one airline share their trips. */
export async function visit(backend: Backend, airline?: string) {
  const cookies: Record<string, string> = airline ? { Cookie: `airline=${airline}` } : {};
  let token = 'null';
  const request = async <T>(method: string, path: string, body: unknown = {}, headers = {}): Promise<T> => {
    const answer = await backend.fetch(
      new Request(`http://velora.example${path}`, {
        method,
        headers: { Authorization: token, ...cookies, ...headers },
        body: method === 'GET' ? undefined : JSON.stringify(body),
      }),
    );
    return answer.json();
  };
  const signIn = async (credentials?: object) => {
    const { data } = await request<{ data: { token: string; newUserDetails?: object } }>('POST', '/api/v1/token', {
      credentials,
    });
    token = data.token;
    return data.newUserDetails;
  };
  const signOut = async () => {
    token = (await request<{ data: { token: string } }>('DELETE', '/api/v1/token/logout')).data.token;
  };
  await signIn();
  return { request, signIn, signOut };
}

export type Visitor = Awaited<ReturnType<typeof visit>>;

export const search = ({ request }: Visitor, changes = {}) =>
  request<{ data: AvailabilityResult }>('POST', '/api/v3/search/availability', {
    originStationCode: 'DEL',
    destinationStationCode: 'BOM',
    onWardDate: '2024-03-20',
    currency: 'INR',
    pax: { adult: 2, child: 1, infant: 1, srCitizen: 0 },
    ...changes,
  });

export const book = ({ request }: Visitor, keys: readonly (FlightKeys | undefined)[], infantCount = 1, more = {}) =>
  request<CreateBookingAnswer>('POST', '/api/v1/booking/create', {
    passengers: {
      types: [
        { count: 2, type: 'ADT' },
        { count: 1, type: 'CHD' },
      ],
    },
    keys,
    currencyCode: 'INR',
    infantCount,
    ...more,
  });

/** The first departure comes first. */
export const choices = ({ trips }: AvailabilityResult, trip = 0) =>
  [...(trips[trip]?.journeysAvailable ?? [])]
    .sort((one, other) => one.designator.departure.localeCompare(other.designator.departure))
    .map(({ journeyKey, fares }) => ({ journeyKey, fareAvailabilityKey: Object.keys(fares)[0] ?? '' }));

/** Agrees on the bank's page, and gives the address that it leads on to. `shown` is the page as it was read earlier. */
export async function approve(backend: Backend, orderId: string, shown?: string) {
  const address = 'http://velora.example/payment-gateway/bank';
  const page = shown ?? (await readBankPage(backend, orderId));
  const [, amount = ''] = page.match(/name="amount" value="([^"]*)"/) ?? [];
  const body = String(new URLSearchParams({ order_id: orderId, amount, choice: 'approve' }));
  const headers = { 'Content-Type': 'application/x-www-form-urlencoded' };
  return (await backend.fetch(new Request(address, { method: 'POST', body, headers }))).headers.get('Location');
}

export const readBankPage = async (backend: Backend, orderId: string) =>
  (await backend.fetch(new Request(`http://velora.example/payment-gateway/bank?order_id=${orderId}`))).text();
