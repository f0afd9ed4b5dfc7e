/*
 * Lets the station list and the nearest airport load while a choice is made, and checks that a
 * guess never overrides that choice. `read` reduces the search to origin, destination and
 * currency, so each case is one short list.
 */
import { searchCurrency } from '#/features/SearchPage/model/rules/searchCurrency';
import { startTestApp } from '#/testing/startTestApp';
import type { SearchParams } from '#/types/search';
import * as actions from '../model/actions';

const inMumbai = { latitude: 19.1, longitude: 72.9 };
const inDubai = { latitude: 25.2, longitude: 55.3 };
const station = (stationCode: string) => ({ stationCode, fullName: stationCode });

const read = (search: SearchParams) => [
  search.origin.stationCode,
  search.destination.stationCode,
  searchCurrency(search),
];

// The origin starts as the guess DEL. With nothing chosen it becomes DXB, and the currency AED; a
// chosen PNQ stays. With BOM as destination the origin remains DEL, and after a turn the empty
// origin is not filled.
test.each([
  ['nothing is chosen', inDubai, [], ['DXB', '', 'AED']],
  ['the origin is chosen', inMumbai, [actions.setTripSource({ origin: station('PNQ') })], ['PNQ', '', 'INR']],
  [
    'the destination is chosen',
    inMumbai,
    [actions.setTripDestination({ destination: station('BOM') })],
    ['DEL', 'BOM', 'INR'],
  ],
  ['the trip is turned round', inMumbai, [actions.flipSearchStations()], ['', 'DEL', 'INR']],
])('the nearest airport is found while %s', async (_, coords, meanwhile, expected) => {
  const app = await startTestApp();
  app.dispatch(actions.fetchStations());
  app.dispatch(actions.fetchNearestAirport({ coords }));
  for (const action of meanwhile) app.dispatch(action);
  // Both answers are awaited, as either may come first and the search is settled only after both.
  await app.until(({ app: { stations, nearestAirports } }) => stations.length > 0 && nearestAirports.stationCode);
  expect(read(app.state().app.searchParams)).toEqual(expected);
});

test('an address that names the origin empties a destination that is the same', async () => {
  const app = await startTestApp();
  app.dispatch(actions.setTripDestination({ destination: station('BLR') }));
  app.dispatch(actions.fetchStations({ searchParams: { origin: 'BLR' } }));
  await app.until(({ app: { stations } }) => stations.length > 0);
  expect(read(app.state().app.searchParams)).toEqual(['BLR', '', 'INR']);
});
