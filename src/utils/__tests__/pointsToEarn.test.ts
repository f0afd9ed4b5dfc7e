import type { UserInfo } from '#/types/user';
import { estimateClubPoints } from '../pointsToEarn';

const member = (tier: string) => ({ clubInfo: { clubWalletInfo: { Current_Tier: tier } } });

test.each<[string, number, string, UserInfo, number, number?]>([
  ['under a hundred rupees', 99, 'INR', {}, 0],
  ['a guest', 543.5, 'INR', {}, 20],
  ['a platinum member', 12345, 'INR', member('Platinum'), 1230],
  ['a tier that has no rate', 100, 'INR', member('Copper'), 4],
  ['another currency', 120.4, 'USD', {}, 396],
  ['a currency whose rate is not known yet', 1740, 'AED', {}, 0, 0],
  ['a refund', -500, 'INR', {}, 0],
])('the club points of %s', (_, amount, currencyCode, user, points, exchangeRate = 83) => {
  expect(estimateClubPoints(amount, currencyCode, { exchangeRate }, user)).toBe(points);
});
