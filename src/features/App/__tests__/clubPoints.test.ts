/*
 * Checks the estimate of club points, which counts whole hundreds of rupees at the rate of the
 * member's tier.
 */
import { estimateClubPoints } from '../model/rules/clubPoints';

const member = (tier: string) => ({ clubInfo: { clubWalletInfo: { Current_Tier: tier } } });

// 120.4 USD × 83 = 9993.2 rupees, so 99 hundreds × 4 = 396.
test.each([
  ['under a hundred rupees', 99, 'INR', {}, 0],
  ['a guest', 543.5, 'INR', {}, 20],
  ['a platinum member', 12345, 'INR', member('Platinum'), 1230],
  ['a tier that has no rate', 100, 'INR', member('Copper'), 4],
  ['another currency', 120.4, 'USD', {}, 396],
  ['a refund', -500, 'INR', {}, 0],
])('the club points of %s', (_, amount, currencyCode, user, points) => {
  expect(estimateClubPoints(amount, currencyCode, { exchangeRate: 83 }, user)).toBe(points);
});
