import { daysInMonth, getClubStatusInfo } from '../clubTiers';

it.each([
  ['GOLD', 'Gold'],
  ['', 'Classic'],
  [undefined, 'Classic'],
  ['Diamond', undefined],
])('shows the tier %p as %p', (name, text) => {
  expect(getClubStatusInfo(name)?.text).toBe(text);
});

it('knows how long a month is', () => {
  expect([daysInMonth(2, 2024), daysInMonth(2, 2023), daysInMonth(12, 2023)]).toEqual([29, 28, 31]);
});
