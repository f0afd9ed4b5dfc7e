/*
 * Checks, in zones behind and ahead of UTC, that refuseDay lets the flight out leave up to and
 * including the day of return and refuses the day after.
 */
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
    // JavaScript reads a bare date as midnight UTC but one with a time as local midnight. In New
    // York the bare form would fall on the evening before, so both must give the same answer.
    for (const text of [day, `${day}T00:00:00`]) expect(Boolean(refuseDay(text, search, 0, {}))).toBe(isRefused);
  });
});
