import type { SearchParams } from '#/types/search';
import { searchParamsUtils } from '#/utils/searchParamsUtils';

const { errorMsg, isSearchParamsCorrect, parseURL } = searchParamsUtils;

const station = (stationCode: string) => ({ stationCode, fullName: stationCode });
const pax = (counts: Partial<SearchParams['pax']>) => ({ adult: 0, child: 0, infant: 0, srCitizen: 0, ...counts });
const now = new Date(2026, 2, 10, 0, 5);
const search = {
  onWardDate: new Date(2026, 2, 10),
  origin: station('DEL'),
  destination: station('BOM'),
  tripType: '1',
  returnDate: '',
  specialCategory: '',
  pax: pax({ adult: 1 }),
} as const;

const tooFew = errorMsg.familyAndFriendsInsufficientPax(2);

it.each<[string, Partial<SearchParams>, string | undefined]>([
  ['a complete search', {}, undefined],
  ['no stations', { origin: station(''), destination: station('') }, errorMsg.noOrigin],
  ['no destination', { destination: station('') }, errorMsg.noDestination],
  ['one station twice', { destination: station('DEL') }, errorMsg.sameCities],
  ['a departure yesterday', { onWardDate: new Date(2026, 2, 9, 23, 55) }, errorMsg.pastDate],
  ['no return date', { tripType: '2' }, errorMsg.noReturnDate],
  ['a friend and an infant', { specialCategory: 'F', pax: pax({ adult: 1, infant: 1 }) }, tooFew],
  ['two friends', { specialCategory: 'F', pax: pax({ adult: 1, srCitizen: 1 }) }, undefined],
  ['one friend who never returns', { specialCategory: 'F', tripType: '2' }, errorMsg.noReturnDate],
])('checks a search with %s', (_, fields, description) => {
  const { isCorrect, error } = isSearchParamsCorrect({ ...search, ...fields }, now);
  expect(isCorrect).toBe(description === undefined);
  expect(error?.description).toBe(description);
});

it('reads the raw values of an address', () => {
  expect(parseURL('/?from=DEL&note=a%20b+c=d&to=&from=BOM#top=1')).toEqual({ from: 'BOM', note: 'a%20b+c=d', to: '' });
});
