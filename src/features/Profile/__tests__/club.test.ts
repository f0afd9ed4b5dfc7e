/*
 * Checks the rules behind the member's pages and the claim form as plain functions, without store,
 * pages or backend. Small builders make a whole record and let each case change the fields it is
 * about. Rules that depend on the day get a fixed moment handed in, so the results don't move with
 * the clock.
 */
import { claimantsOf, claimRequest, findWrongNumber, isAccepted, resultText } from '#/shared/ClaimPnr/claim';
import type { ClaimPnrPassenger, ClaimResult, LoyaltyTransaction } from '#/types/club';
import type { ClubVoucher } from '#/types/user';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { claimsByMonth } from '../model/rules/claimHistory';
import { clubStanding, profileTabs } from '../model/rules/profileTabs';
import { tierProgress } from '../model/rules/tiers';
import { pointsRows, usedVoucherRows } from '../model/rules/transactionRows';

/**
 * This moment is the fifth of March from UTC-6 to UTC+14; the expected days and expiry notes below
 * are built around it.
 */
const now = new Date('2024-03-05T06:00:00Z');

// Flights or spending alone can earn the next tier, and progress follows the better of the two.
// With 3 of 5 flights (0.6) and 5,000 of 20,000 rupees (0.25) it is 0.6; with 7 flights it is 1
// although the spending is still short. The tier's name counts in whatever case it comes, and at
// the top the way runs from gold to platinum.
it.each([
  ['Classic', 3, 5_000, { to: 'silver', flightsNeeded: 2, spendNeeded: 15_000, progress: 0.6 }],
  ['classic', 7, 5_000, { to: 'silver', flightsNeeded: 0, progress: 1 }],
  ['SILVER', 5, 70_000, { to: 'gold', flightsNeeded: 10, spendNeeded: 0 }],
  ['Platinum', 40, 200_000, { from: 'gold', to: 'platinum', isTop: true, progress: 1 }],
])('a %s member with %d flights and %d rupees', (Current_Tier, TierFlightsCount, TotalBookingAmountCharged, way) => {
  expect(tierProgress({ Current_Tier, TierFlightsCount, TotalBookingAmountCharged })).toMatchObject(way);
});

const transaction = (changes: Partial<LoyaltyTransaction>): LoyaltyTransaction => ({
  TransactionID: '1',
  TransactionDate: '2024-03-01T10:00:00',
  TransactionTypeITC: 'Accrual',
  LoyaltyPoints: 250,
  PNR: 'ABC123',
  ...changes,
});

// Four transactions give three rows, as the one with the cash remark is left out. A day stands on
// the first row of its group: the redemption of 12:00 carries it and the accrual of 10:00 doesn't.
// The row dated on the day of `now` has no day at all, and an empty PNR turns the subtitle into
// the incentive.
it('lists the points newest first, each day once, without the money account', () => {
  const rows = pointsRows(
    [
      transaction({ TransactionDate: '2024-03-01T10:00:00' }),
      transaction({ TransactionDate: '2024-03-01T12:00:00', TransactionTypeITC: 'Redemption', LoyaltyPoints: 90 }),
      transaction({ TransactionDate: '2024-03-05T01:00:00', PNR: '' }),
      transaction({ Remarks: 'TARLA Cash top-up' }),
    ],
    now,
  );
  expect(rows.map(({ day, amount, subtitle }) => [day, amount, subtitle])).toEqual([
    [undefined, '+ 250', 'TarlaCash Incentive'],
    ['01 March 2024', '- 90', 'PNR: ABC123'],
    [undefined, '+ 250', 'PNR: ABC123'],
  ]);
});

// Expiry dates are day/month/year. B ends on the day of `now` and already counts as expired, while
// A has one more day and is left out. C is both redeemed and past its date: use wins, and its note
// takes the day from ModifiedDate.
it('lists the vouchers that are used or past their last day', () => {
  const voucher = (VoucherNumber: string, ExpiryDate: string, Status = ''): ClubVoucher => ({
    VoucherNumber,
    VoucherBasisCode: 'TFFV',
    Amount: 500,
    ExpiryDate,
    Status,
    CreatedDate: '2024-01-02T00:00:00',
    ModifiedDate: '2024-02-03T00:00:00',
  });
  const vouchers = [voucher('A', '06/03/2024'), voucher('B', '05/03/2024'), voucher('C', '01/03/2024', 'Redeemed')];
  expect(usedVoucherRows(vouchers, now).map(({ key, note }) => [key, note])).toEqual([
    ['B', 'Expired on 05 March 2024'],
    ['C', 'Used on 03 February 2024'],
  ]);
});

// Months come newest first, and so do the claims inside a month: B and C go in by date and come
// out as C, B.
it('groups the claims by month', () => {
  const claim = (PNR: string, CreatedDate: string) => ({
    TransactionID: PNR,
    Origin: '',
    PNR,
    LoyaltyStatus: '',
    CreatedDate,
  });
  const months = claimsByMonth([
    claim('A', '2024-02-05T00:00:00'),
    claim('B', '2024-03-02T00:00:00'),
    claim('C', '2024-03-20T00:00:00'),
  ]);
  expect(months.map(({ name, claims }) => [name, ...claims.map(({ PNR }) => PNR)])).toEqual([
    ['March 2024', 'C', 'B'],
    ['February 2024', 'A'],
  ]);
});

// The second argument cuts a member's five tabs down to one. A wallet without points still shows
// "0 Points" if its tier is known; without a tier just the number remains, and an unknown tier or
// an empty club record gives no standing.
it('shows a guest the club alone, and a member without a known tier no points', () => {
  expect(profileTabs(false)).toHaveLength(1);
  expect([profileTabs(true).length, profileTabs(true, true).length]).toEqual([5, 1]);
  const memberOf = (Current_Tier: string) => ({
    clubInfo: { clubUserInfo: { MobileNumber: '919' }, clubWalletInfo: { Current_Tier } },
  });
  expect(clubStanding(memberOf('GOLD'))).toMatchObject({ text: 'Gold:919', balance: { points: '0 Points' } });
  expect(clubStanding({ clubInfo: { clubUserInfo: { MobileNumber: '919' }, clubWalletInfo: {} } })).toEqual({
    text: '919',
  });
  expect([clubStanding(memberOf('Bronze')), clubStanding({ clubInfo: {} })]).toEqual([undefined, undefined]);
});

describe('a claim', () => {
  const passenger = (PassengerID: string, FirstName: string, changes: Partial<ClaimPnrPassenger> = {}) => ({
    PNR: 'FLOWN1',
    PassengerID,
    JourneyNumber: '1',
    CustomerNumber: '',
    FirstName,
    LastName: 'Sharma',
    Mobile: null,
    ...changes,
  });
  const priya = passenger('1', 'Priya');
  const dev = passenger('2', 'Dev', { Mobile: '919812345678' });
  // The one entry is keyed for Priya, so Dev's stored number goes into the request unchanged.
  const typed = (number: string, country = defaultCountryInfo) => ({ 'FLOWN1 1': { country, number } });

  // The same passenger on a second journey is one claimant, and the record met first is kept.
  it('names everybody once', () => {
    expect(claimantsOf([priya, { ...priya, JourneyNumber: '2' }, dev])).toEqual([priya, dev]);
  });

  // A passenger without a number is left out of the request as long as it is made for others. A
  // typed 9876543210 gets the country's 91 in front. Five digits are wrong, and so is a missing
  // number when nobody else is there to claim for.
  it('is made for those with a number, with the digits of its country', () => {
    const numbers = ({ passengerList }: ReturnType<typeof claimRequest>) => passengerList.map(({ Mobile }) => Mobile);
    expect(numbers(claimRequest([priya, dev], {}))).toEqual(['919812345678']);
    expect(numbers(claimRequest([priya, dev], typed('9876543210')))).toEqual(['919876543210', '919812345678']);
    expect(findWrongNumber([priya, dev], typed('98765'))).toBe(priya);
    expect(findWrongNumber([priya], {})).toBe(priya);
  });

  const unable = 'We are unable to process your request at this moment.\nPlease try again after some time...';

  // Code 5 alone means success, but once isAddPNRCalled is set the status decides: "1" is accepted
  // as a repeat, "0" is not. Code 0 passes the status on as the text, code 8 replaces it, and an
  // unknown code falls back to the general regret.
  it.each<[Partial<ClaimResult>, string, boolean]>([
    [{ code: 5 }, 'Request for this PNR is Submitted successfully', true],
    [{ code: 5, isAddPNRCalled: true, status: '1' }, 'Request for this PNR is already Submitted.', true],
    [{ code: 5, isAddPNRCalled: true, status: '0' }, unable, false],
    [{ code: 6 }, 'Out of claim period (180 days)', false],
    [{ code: 8, status: 'Not a member' }, 'Passenger not registered as TarlaClub Member', false],
    [{ code: 0, status: 'Not flown yet' }, 'Not flown yet', false],
    [{ code: 99 }, unable, false],
  ])('with the result %j says "%s"; accepted: %s', (changes, text, accepted) => {
    const result = { ...priya, code: 0, status: '', isAddPNRCalled: false, emptyFFId: true, ...changes };
    expect([resultText(result), isAccepted(result)]).toEqual([text, accepted]);
  });
});
