import type { BookingPayment } from '#/types/booking';
import type { CreditBalance, PaymentRestrictions } from '#/types/payment';
import type { ClubWalletInfo } from '#/types/user';
import { bookingOf } from '#/utils/booking/__tests__/bookings';
import { initialBenefits } from '../model/benefits/reducer';
import { redeemable, takenFrom } from '../model/benefits/rules/benefits';
import { creditRefusal } from '../model/benefits/rules/credit';
import { giftCardsOn } from '../model/benefits/rules/giftCards';
import {
  getLoyaltyPointsToBeApplied,
  pointsRefusal,
  rupeesFor,
  usageRefusal,
} from '../model/benefits/rules/loyaltyPoints';
import { allows, cardRefusal, clashOf } from '../model/benefits/rules/restrictions';
import { describeVoucher, voucherOn } from '../model/benefits/rules/vouchers';

const dueOf = (balanceDue: number, currencyCode = 'INR') => bookingOf({ currencyCode, breakdown: { balanceDue } });

const paidWith = (code: string, ...amounts: readonly number[]) => {
  const booking = dueOf(500);
  const createdDate = `${booking.info.modifiedDate}+`;
  const payments = amounts.map(
    (amount) => ({ code, amounts: { amount }, createdDate, details: {} }) as unknown as BookingPayment,
  );
  return { ...booking, payments };
};

it.each([
  ['a poor card gives all', 300, 1, 300],
  ['a rich one only what is due', 900, 1, 500],
  ['another currency is converted first', 300, 0.1, 30],
  ['and waits for its rate', 300, undefined, 0],
])('%s', (_, worth, rate, amount) => expect(redeemable(dueOf(500), worth, rate)).toBe(amount));

it('takes no more from a benefit than there is, whatever the rounding', () => {
  const rate = 0.0431;
  const booking = dueOf(500);
  expect(takenFrom(booking, 1500, redeemable(booking, 1500, rate), rate)).toBe(1500);
  expect(takenFrom(booking, 1500, 10, rate)).toBe(232.02);
  expect(takenFrom(dueOf(16.1), 1500, 16.1, 1)).toBe(16.1);
});

it('takes enough for the whole bill, where a cent of the benefit is worth more than one of the booking', () =>
  expect(takenFrom(dueOf(10_000.01), 20_000, 10_000.01, 1 / 0.29)).toBe(2900.01));

it('knows the voucher of this purchase from that of an earlier one', () => {
  const booking = paidWith('VO', 400);
  const payments = booking.payments.map((payment) => ({ ...payment, details: { accountNumber: 'TFMV100246' } }));
  expect(voucherOn({ ...booking, payments })?.code).toBe('TFMV100246');
  const info = { ...booking.info, modifiedDate: `${booking.info.modifiedDate}++` };
  expect(voucherOn({ ...booking, payments, info })).toBeUndefined();
});

it.each([
  ['TFMV', 'Free Meal Voucher worth ₹500'],
  ['AXSCMV', 'Free Meal Voucher worth ₹500'],
  ['AXSBCR', 'Velora Halcyon Black Voucher worth ₹500'],
  ['NEWKIND', 'Voucher worth ₹500'],
])('names a voucher by its kind %s', (VoucherBasisCode, name) =>
  expect(describeVoucher({ VoucherNumber: '1', VoucherBasisCode, Amount: 500, ExpiryDate: '', Status: '' })).toBe(name),
);

const wallet: ClubWalletInfo = { MemberStatus: 'Active', AllowRedemption: true, AvailableLoyaltyPoints: 4000 };

it('redeems at least 2 points, and no more than the bill needs', () => {
  const booking = dueOf(100.25);
  const most = getLoyaltyPointsToBeApplied(booking, wallet, 1);
  expect([most, 200, 151].map((points) => rupeesFor(points, booking, 1))).toEqual([100.25, 100, 75]);
  expect(pointsRefusal(1, most, wallet)?.description).toContain('minimum of 2 points');
  expect(pointsRefusal(202, most, wallet)?.description).toContain('less than or equal to 201');
  expect(pointsRefusal(most, most, wallet)).toBeUndefined();
});

it.each([
  ['suspended', dueOf(500), { ...wallet, MemberStatus: 'Suspended' }],
  ['date of birth', dueOf(500), { ...wallet, AllowRedemption: false }],
  ['No payment amount due', dueOf(0), wallet],
  ['already redeemed', paidWith('TL', 100), wallet],
])('says that points cannot be used: %s', (reason, booking, member) =>
  expect(usageRefusal(booking, member)?.description).toContain(reason),
);

const credit = (amount: number, exchangeRate = 1): CreditBalance => ({
  amount,
  currencyCode: 'AED',
  currencyConversionData: { exchangeRate },
});

it.each([
  ['0', 800, credit(500), 'valid amount'],
  ['600', 800, credit(500), 'available credit. Please enter a value less than or equal to 500'],
  ['600', 500, credit(800), 'payable amount. Please enter a value less than or equal to 500'],
  ['600', 500, credit(500), 'available credit. Please enter a value less than or equal to 500'],
  ['600', 800, credit(25, 20), 'available credit. Please enter a value less than or equal to 500'],
  ['450', 800, credit(25, 20), undefined],
])('takes %s of a credit when %d is due, unless it is too much', (entry, due, balance, text) => {
  const description = creditRefusal(entry, dueOf(due), balance)?.description;
  if (text) expect(description).toContain(text);
  else expect(description).toBeUndefined();
});

it('shows gift cards as redeemed only with a payment of the booking, also those of another device', () => {
  const known = [200, 300].map((paid) => ({ cardNumber: `card ${paid}`, Amount: 1000, paid }));
  expect(giftCardsOn(paidWith('GC', 300, 50), known)).toEqual([
    { paid: 300, card: known[1] },
    { paid: 50, card: undefined },
  ]);
});

const promoFor = (promoRestrictions: PaymentRestrictions) => ({ ...initialBenefits, promoRestrictions });
const withCode = bookingOf({ typeOfSale: { promotionCode: 'HDFC500' } });
const ways = ['saved-cards', 'credit-debit-cards', 'net-banking', 'wallet', 'upi', 'gift-card', 'hold'] as const;

it.each([
  ['CARD', ['saved-cards', 'credit-debit-cards']],
  ['NB', ['net-banking']],
  ['WALLET', ['wallet']],
  ['UPI', ['upi']],
  ['CASH', ways],
])('a code for %s leaves its ways of paying', (paymentMethodType, left) => {
  const restrictions = promoFor({ paymentMethodType });
  expect(ways.filter((name) => allows(withCode, restrictions, name))).toEqual(left);
  expect(ways.filter((name) => allows(bookingOf({}), restrictions, name))).toEqual(ways);
});

it('says what to take off where a code and a voucher leave no way of paying', () => {
  const booking = { ...withCode, payments: paidWith('VO', 400).payments };
  const clash = (paymentMethodType: string) =>
    clashOf(booking, { ...promoFor({ paymentMethodType: 'NB' }), voucherRestrictions: { paymentMethodType } });
  expect(clash('CARD')).toContain('remove the voucher');
  expect(clash('NB')).toBeUndefined();
});

const visa = { bank: 'HDFC', card_brand: 'VISA', card_type: 'CREDIT', card_isin: '411111' };

it.each<[string, PaymentRestrictions, string | undefined]>([
  ['any card', {}, undefined],
  ['its bank and type', { paymentCardIssuer: 'HDFC', paymentCardType: 'CREDIT' }, undefined],
  ['its series', { paymentBinSeries: ['411111'] }, undefined],
  ['another bank', { paymentCardIssuer: 'SBI' }, 'invalid_card_kind'],
  ['another brand', { paymentMethod: 'visa' }, 'invalid_card_kind'],
  ['another series', { paymentBinSeries: ['555555'] }, 'invalid_card_isin'],
])('judges a card by a code for %s', (_, rule, id) => expect(cardRefusal(withCode, promoFor(rule), visa)?.id).toBe(id));
