import type { SearchParams } from '#/types/search';
import { ErrorItem } from '#/utils/errorItem';
import * as actions from '../model/actions';
import type { AppAction } from '../model/appAction';
import { initialState } from '../model/initialState';
import { appReducer } from '../model/reducer';

const after = (...taken: readonly AppAction[]) => taken.reduce(appReducer, initialState);

test('one notice shows for each status, the newest, and removal goes by id', () => {
  const errors = [
    new ErrorItem({ id: 'a', status: 400, description: 'No flights' }),
    new ErrorItem({ id: 'b', status: 400, description: 'The price has changed' }),
    new ErrorItem({ id: 'c', status: 400, description: 'The price has changed' }),
    new ErrorItem({ id: 'd' }),
  ];
  const shown = after(...errors.map((error) => actions.addError(error, error.id === 'd')));
  expect(shown.errorList.map(({ id }) => id)).toEqual(['c', 'd']);
  expect(shown.wrapErrorInModal).toBe(true);

  const left = appReducer(shown, actions.deleteErrorItem(new ErrorItem({ id: 'c', status: 1 })));
  expect(left.errorList.map(({ id }) => id)).toEqual(['d']);
  expect(left.wrapErrorInModal).toBe(false);
});

test('a notice that is told again begins anew, and its time with it', () => {
  const notice = new ErrorItem({ status: 400, description: 'No flights' });
  const first = after(actions.addError(notice));
  const [again] = appReducer(first, actions.addError(notice)).errorList;
  expect(again).toEqual(notice);
  expect(again).not.toBe(first.errorList[0]);
});

test('the five newest different searches are remembered, the latest in front', () => {
  const onWardDate = new Date(2026, 4, 1, 9);
  const to = (stationCode: string, change: Partial<SearchParams> = {}): SearchParams => ({
    ...initialState.searchParams,
    destination: { stationCode, fullName: stationCode },
    onWardDate,
    ...change,
  });
  const searches = [
    to('AAA'),
    to('BOM'),
    to('BLR'),
    to('PNQ'),
    to('BOM', { tripType: '2', returnDate: new Date(2026, 4, 3) }),
    to('GOI'),
    to('BOM', { onWardDate: new Date(2026, 4, 1, 22) }),
  ];
  const { recentSearch } = after(...searches.map(actions.storeRecentSearch));
  expect(recentSearch.map(({ destination, tripType }) => destination.stationCode + tripType)).toEqual([
    'BOM1',
    'GOI1',
    'BOM2',
    'PNQ1',
    'BLR1',
  ]);
});

test.each([
  [{ specialCategory: 'F' }, true],
  [{ specialCategory: 'STUDIS' }, false],
  [{ specialCategory: 'F', pax: { adult: 1, child: 0, infant: 0, srCitizen: 1 } }, false],
])('the accepted terms of a special fare hold for a search with %o: %s', (change, isAgreed) => {
  const search = (specialCategory: string) =>
    actions.setSearchParams({ ...initialState.searchParams, specialCategory });
  const accepted = [search('F'), actions.setSpecialCatTnCAgreementStatus(true)];
  const next = actions.setSearchParams({ ...initialState.searchParams, ...change });
  expect(after(...accepted, next).isSpecialCatTnCAgreed).toBe(isAgreed);
});

test.each([
  ['STUDIS', 'AE', ''],
  ['STUDIS', 'IN', 'STUDIS'],
  ['F', 'AE', 'F'],
])('with the special fare %s an origin in %s leaves "%s"', (fare, countryCode, left) => {
  const origin = { stationCode: 'XXX', fullName: 'X', locationDetails: { countryCode } };
  const { searchParams } = after(actions.updateSpecialCat(fare), actions.setTripSource({ origin }));
  expect(searchParams.specialCategory).toBe(left);
});

test('the markets of an origin are stations, or none while the answer is empty', () => {
  const station = (stationCode: string) => ({ stationCode, fullName: stationCode });
  const others = [station('BOM'), station('GOI')];
  const start = [actions.setStations([station('DEL'), ...others]), actions.setTripSource({ origin: station('DEL') })];
  expect(after(...start, actions.setMarkets(['GOI', 'BOM'])).markets).toEqual(others);
  expect(after(...start, actions.setMarkets([]))).toMatchObject({ markets: [], loading: { markets: false } });
});
