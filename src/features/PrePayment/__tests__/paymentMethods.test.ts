import type { Booking } from '#/types/booking';
import type { MetaInfo } from '#/types/config';
import type { PaymentFlow } from '#/types/storage';
import {
  bookingOf,
  fareOf,
  feeOf,
  journeyOf,
  passengerOf,
  paymentOf,
  segmentOf,
} from '#/utils/booking/__tests__/bookings';
import { EMPTY } from '#/utils/empty';
import { takesPromoCodes } from '../model/benefits/rules/promoCodes';
import { getPaymentMethodsList } from '../model/rules/paymentMethods';
import type { Sale } from '../model/types';

const now = new Date('2024-03-05T10:00:00+05:30');

function booking(fields: Parameters<typeof bookingOf>[0] & { productClass?: string; classOfService?: string } = {}) {
  const { productClass = 'TS', classOfService = 'Y', ...rest } = fields;
  const fares = [fareOf(productClass, 3000, { classOfService })];
  const flight = segmentOf('DEL', 'BOM', '2024-03-08T18:00:00', '2024-03-08T20:10:00', { fares });
  return bookingOf({ journeys: [journeyOf([flight])], breakdown: { balanceDue: 5000 }, ...rest });
}

const onTheWay: PaymentFlow = { checkin: EMPTY, redirect: { url: '', state: {} } };
const changing: PaymentFlow = { ...onTheWay, redirect: { url: '', state: { modificationFlow: true } } };
const isPaid = (info: Booking['info']) => ({ ...info, paidStatus: 1 });

const namesFor = (sale: Partial<Sale>, savedCards: readonly unknown[] = [], metaInfo: MetaInfo = {}, at = now) =>
  getPaymentMethodsList({ booking: booking(), flow: onTheWay, ...sale }, savedCards, metaInfo, at).map(
    ({ name }) => name,
  );

const forOfficials = ['credit-debit-cards', 'net-banking', 'hold'];
const withoutHold = forOfficials.slice(0, 2);
const leave = booking({ productClass: 'LA' });

it.each<[string, Partial<Sale>, readonly string[]]>([
  ['leave travel in 80 hours can be held', { booking: leave }, forOfficials],
  ['so can a government fare', { booking: booking({ productClass: 'GE' }) }, forOfficials],
  ['nothing is held while flights change', { booking: leave, flow: changing }, withoutHold],
  [
    'nothing is held that is paid',
    { booking: { ...leave, recordLocator: 'ABC123', info: isPaid(leave.info) } },
    withoutHold,
  ],
  [
    'other currencies leave cards and benefits',
    { booking: booking({ currencyCode: 'USD' }) },
    ['credit-debit-cards', 'credit-shell', 'gift-card', 'loyalty-points', 'voucher'],
  ],
  [
    'a fare lock takes money alone',
    { booking: booking({ passengers: [passengerOf('anna', { fees: [feeOf('HWSF')] })] }) },
    ['credit-debit-cards', 'net-banking', 'upi', 'wallet'],
  ],
])('%s', (_, sale, names) => expect(namesFor(sale)).toEqual(names));

it('holds nothing in the last 72 hours', () => {
  expect(namesFor({ booking: leave }, [], {}, new Date('2024-03-05T18:30:00+05:30'))).toEqual(withoutHold);
});

it.each([
  [899, false],
  [900, true],
  [40_000, true],
  [40_001, false],
])('lends %s rupees: %s', (balanceDue, isOffered) => {
  expect(namesFor({ booking: booking({ breakdown: { balanceDue } }) }).includes('paylater')).toBe(isOffered);
});

it('puts saved cards first, and in front of them what the settings have no place for', () => {
  expect(namesFor({}, ['a card'])[0]).toBe('saved-cards');
  expect(namesFor({}, ['a card'], { paymentSortKeyArray: ['saved-cards', 'upi'] }).slice(-2)).toEqual([
    'saved-cards',
    'upi',
  ]);
});

it.each<[string, Booking, boolean]>([
  ['an ordinary fare', booking(), true],
  ['a government fare', booking({ productClass: 'GE' }), false],
  ['what is bought for a paid trip', booking({ payments: [paymentOf('JP', 4000)] }), true],
  ['a group', booking({ classOfService: 'G' }), false],
  ['a code that stands alone', booking({ typeOfSale: { promotionCode: 'ALONE' } }), false],
  ['a company fare with a code', booking({ productClass: 'CP', typeOfSale: { promotionCode: 'ANY' } }), false],
  ['a company fare without one', booking({ productClass: 'CP' }), true],
])('offers promo codes for %s: %s', (_, sold, isOffered) => {
  const rules = { blockNewPromoApplication: ['ALONE'], corporateProductClass: ['CP'] };
  expect(takesPromoCodes(sold, rules)).toBe(isOffered);
});
