import type { ClaimPnrPassenger } from '#/types/club';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { listBookings } from '../domain/bookingList';
import { claimPoints, listClaimPassengers } from '../domain/claims';
import { nameBooking, PENDING, redeemVoucher, spendPoints } from '../domain/clubAccount';
import { checkNewMember, createMember, findMember } from '../domain/members';
import { sendCode, spendCode, verifyCode } from '../domain/oneTimeCodes';
import { setContact } from '../domain/travellers';
import { Refusal } from '../refusal';
import { Visitors } from '../visitors';

const now = new Date('2024-03-05T06:00:00Z');
const priya = '919876543210';

const visit = () => new Visitors().open(now).visitor;

const claim = (visitor: ReturnType<typeof visit>, pnr: string, Mobile: string) => {
  const [first] = listClaimPassengers(visitor, pnr) ?? [];
  return claimPoints(visitor, { ...first, Mobile } as ClaimPnrPassenger, now);
};

test('a code is good for its purpose and number, once it is verified, and only once', () => {
  const visitor = visit();
  sendCode(visitor, 'FORGOT', priya);
  expect(spendCode(visitor, 'FORGOT', priya)).toBe(false);
  expect(verifyCode(visitor, 'REGISTER', priya, '246810')).toBe(false);
  expect(verifyCode(visitor, 'FORGOT', '919812345678', '246810')).toBe(false);
  expect(verifyCode(visitor, 'FORGOT', `+${priya}`, '246810')).toBe(true);
  expect([spendCode(visitor, 'FORGOT', priya), spendCode(visitor, 'FORGOT', priya)]).toEqual([true, false]);
});

test('a trip stays in the list of its member when somebody else is written to', () => {
  const visitor = visit();
  visitor.signedIn = findMember(visitor.members, priya)?.info.customerNumber;
  const trip = visitor.reservations.get('ONEWAY');
  const contact = trip?.contact;
  if (!trip || !contact) throw new Error('The trip is missing');
  const listed = () => listBookings(visitor, now).some(({ recordLocator }) => recordLocator === 'ONEWAY');
  expect(listed()).toBe(true);
  visitor.reservations.set('ONEWAY', setContact(trip, { ...contact, emailAddress: 'dev@example.com' }));
  expect(listed()).toBe(true);
});

test.each([
  ['FLOWN1', priya, { code: 5 }, { code: 1 }],
  ['FLOWN2', priya, { code: 5, isAddPNRCalled: true, status: '2' }, { isAddPNRCalled: true, status: '1' }],
  ['FLOWN3', priya, { code: 6 }, { code: 6 }],
  ['ONHOLD', priya, { code: 8, status: '' }, { code: 8 }],
  ['FLOWN1', '919812345678', { code: 8, status: 'Not a member' }, { code: 8 }],
  ['FLOWN1', '919000000001', { code: 3, emptyFFId: true }, { code: 3 }],
  ['ONEWAY', priya, { code: 0, status: 'Points can be claimed after the flight' }, { code: 0 }],
])('the points of %s are claimed for %s', (pnr, mobile, first, second) => {
  const visitor = visit();
  expect(claim(visitor, pnr, mobile)).toMatchObject(first);
  expect(claim(visitor, pnr, mobile)).toMatchObject(second);
});

test("a claim is credited, and somebody else's refused", () => {
  const visitor = visit();
  const [, dev] = listClaimPassengers(visitor, 'FLOWN1') ?? [];
  expect(claimPoints(visitor, { ...dev, Mobile: priya } as ClaimPnrPassenger, now).code).toBe(2);
  const before = findMember(visitor.members, priya)?.info.clubInfo?.clubWalletInfo?.AvailableLoyaltyPoints ?? 0;
  claim(visitor, 'FLOWN1', priya);
  const member = findMember(visitor.members, priya);
  const earned = member?.transactions.at(-1)?.LoyaltyPoints ?? 0;
  expect(earned).toBeGreaterThan(250);
  expect(member?.info.clubInfo?.clubWalletInfo?.AvailableLoyaltyPoints).toBe(before + earned);
  expect(member?.claims).toEqual([expect.objectContaining({ PNR: 'FLOWN1', Origin: 'Delhi to Hyderabad' })]);
});

test('points and vouchers are spent once', () => {
  const member = findMember(visit().members, priya);
  if (!member) throw new Error('Priya is missing');
  const flight = { departure: '2027-03-20T06:00:00', remarks: 'Flight' };
  const poorer = spendPoints(member, { ...flight, points: 4000, pnr: PENDING });
  expect(nameBooking(poorer, 'NEWONE').transactions.at(-1)).toMatchObject({
    PNR: 'NEWONE',
    TransactionDate: flight.departure,
  });
  expect(poorer.info.clubInfo?.clubWalletInfo).toMatchObject({ AvailableLoyaltyPoints: 250, UsedLoyaltyPoints: 9550 });
  expect(() => spendPoints(poorer, { ...flight, points: 251, pnr: 'ONEWAY' })).toThrow(Refusal);
  const [voucher] = redeemVoucher(member, 'TFFV100245', 'ONEWAY', now).info.clubInfo?.clubUserInfo?.Vouchers ?? [];
  expect(voucher).toMatchObject({ Status: 'Redeemed', PNR: 'ONEWAY' });
});

test('a new member is known by number and address, without regard to capitals', () => {
  const { members } = visit();
  const email = 'Nisha.Rao@example.com';
  expect(checkNewMember(members, '+919700000001', email)).toBe('Both new');
  const person = {
    name: { title: 'MS', first: 'Nisha', middle: '', last: 'Rao' },
    emailAddresses: [{ type: 'P', email, default: true }],
    phoneNumbers: [{ type: 'Home', number: '9700000001', countryDetails: defaultCountryInfo, default: true }],
    details: { dateOfBirth: '1990-01-01T00:00:00.000Z' },
  } as unknown as Parameters<typeof createMember>[0];
  const known = [...members, createMember(person, 'Velora@123', now)];
  expect(checkNewMember(known, '+919700000001', email)).toBe('Both');
});
