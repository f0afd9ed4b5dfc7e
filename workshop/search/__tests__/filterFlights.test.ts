/*
 * Takes search results through the filtering reducer in the order of a visit: the flights are set,
 * one with a stop is chosen, then the direct filter is applied. The list and the choice have to
 * change together.
 */
import { setFlights, storeOnwardFlightKeys } from '#/features/SearchPage/model/actions';
import { formatSearchResults } from '#/features/SearchPage/model/rules/formatSearchResults';
import { defaultMetaInfo } from '#/utils/config/defaultMetaInfo';
import { findFlights } from '../../../backend/domain/availability';
import { filteringReducer, setFilter } from '../filterFlights';

const order = {
  originStationCode: 'DEL',
  destinationStationCode: 'COK',
  onWardDate: '2024-03-20',
  currency: 'INR',
  pax: { adult: 1, child: 0, infant: 0, srCitizen: 0 },
};

it('forgets a chosen connection when only direct flights are asked for', () => {
  const results = formatSearchResults(findFlights(order, new Date('2024-03-05T06:00:00Z')), defaultMetaInfo);
  const shown = filteringReducer(undefined, setFlights(results));
  const connection = results.trips[0]?.journeysAvailable.find(({ stops }) => stops > 0);
  const chosen = filteringReducer(
    shown,
    storeOnwardFlightKeys({ journeyKey: connection?.journeyKey ?? '', fareAvailabilityKey: 'any' }),
  );
  // The fare key is arbitrary here, because the filter looks at the journey key alone when it
  // decides whether a choice stays.
  const value = 'app/Search/FILTER_DIRECT_FLIGHTS';
  const { flightsList, onwardFlightKeys } = filteringReducer(chosen, setFilter({ tripIndex: 0, value }));
  // The filter goes by the number of stops, so the outcome is read from another field of the
  // journey.
  expect(flightsList.trips?.[0]?.journeysAvailable.every(({ flightType }) => flightType === 1)).toBe(true);
  expect(onwardFlightKeys).toEqual({});
});
