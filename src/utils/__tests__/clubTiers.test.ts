import { getClubStatusInfo } from '../clubTiers';

it.each([
  ['GOLD', 'Gold'],
  ['', 'Classic'],
  [undefined, 'Classic'],
  ['Diamond', undefined],
])('shows the tier %p as %p', (name, text) => {
  expect(getClubStatusInfo(name)?.text).toBe(text);
});
