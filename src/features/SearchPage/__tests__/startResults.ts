import { startTestApp } from '#/testing/startTestApp';
import { createBackend } from '../../../../backend';
import { searchReducer } from '../model/reducer';
import type { FlightSearch } from '../model/types';
import { searchSaga } from '../saga';

/** Every search here is made on the fifth of March. */
export const NOW = new Date('2024-03-05T06:00:00Z');

export const oneWay: FlightSearch = {
  origin: { stationCode: 'DEL' },
  destination: { stationCode: 'BOM' },
  tripType: '1',
  onWardDateString: '2024-03-20',
  pax: { adult: 1, child: 0, infant: 0, srCitizen: 0 },
  currency: 'INR',
};
export const roundTrip: FlightSearch = { ...oneWay, tripType: '2', returnDateString: '2024-03-22' };

/** The app's store, signed on to a stand-in backend. */
export const startStore = () => startTestApp({ backend: createBackend({ now: () => NOW }), signedOn: true });

/** The same with the results page's workers. */
export async function startResults() {
  const results = await startStore();
  results.store.inject('search', searchReducer);
  results.store.runSaga(searchSaga);
  return results;
}
