import type { AvailabilityResult, CreateBookingAnswer, FlightKeys } from '#/types/availability';
import type { Backend } from '..';

/** A visitor with a session of their own. */
export async function visit(backend: Backend) {
  let token = 'null';
  const request = async <T>(method: string, path: string, body: unknown = {}, headers = {}): Promise<T> => {
    const answer = await backend.fetch(
      new Request(`http://velora.example${path}`, {
        method,
        headers: { Authorization: token, ...headers },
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
  await signIn();
  return { request, signIn };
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
