/*
 * Checks which days refuseDay turns down: a flight out after the day of return, in several time
 * zones, and a day on which a special fare is no longer sold. The searches are read from query
 * strings, as readSearch gives them.
 */
import { defaultMetaInfo } from '#/utils/appContexts';
import { setDeviceZone } from '../../../utils/__tests__/deviceZone';
import { refuseDay } from '../model/rules/refuseDay';
import { readSearch } from '../model/searchFromUrl';

describe.each(['America/New_York', 'Asia/Kolkata', 'Pacific/Auckland'])('in %s', (zone) => {
  setDeviceZone(zone);
  it.each([
    ['2024-03-22', false],
    ['2024-03-23', true],
  ])('the flight out may leave until the day of return: %s', (day, isRefused) => {
    const search = readSearch('from=DEL&to=BOM&tripType=2&departure=2024-03-20&return=2024-03-22&adult=1');
    if (!search) throw new Error('No search');
    // JavaScript reads a bare date as midnight UTC but a date with a time as local. West of UTC
    // the bare form could slip to the day before, so both forms must give the same verdict.
    for (const text of [day, `${day}T00:00:00`])
      expect(Boolean(refuseDay(text, search, 0, {}, defaultMetaInfo))).toBe(isRefused);
  });
});

it('a day on which the special fare is not sold is refused with the airline’s reason', () => {
  const search = readSearch('from=DEL&to=BOM&tripType=1&departure=2021-09-29&adult=1&specialCategory=WMSFDISC');
  if (!search) throw new Error('No search');
  const refusalOf = (day: string) => refuseDay(day, search, 0, {}, defaultMetaInfo)?.description;
  expect(refusalOf('2021-09-30')).toBeUndefined();
  expect(refusalOf('2021-10-01')).toBe(defaultMetaInfo.displayWomenSpecialFareTillDate.msg);
});
