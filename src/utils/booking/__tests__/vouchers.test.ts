import { clubDiscountInfo, extractTarlaMaxJourneys, getRedeemableAmount } from '../clubBenefits';
import {
  canVoucherPaymentBeModified,
  filterActiveVouchers,
  filterExpiredVouchers,
  getGiftCardCtaActiveStatusAndLabel,
  isStandardCode,
} from '../vouchers';
import {
  bookingOf,
  chargeOf,
  fareOf,
  feeOf,
  journeyOf,
  passengerOf,
  paymentOf,
  seatOf,
  segmentOf,
  ssrOf,
} from './bookings';

test.each([
  ['15/03/2024', '', true, false],
  ['16/03/2024', '', false, true],
  ['16/03/2024', 'Redeemed', false, false],
  ['soon', '', true, false],
])(
  'on 15 March a voucher until "%s" with the status "%s" is expired: %s, active: %s',
  (ExpiryDate, Status, isExpired, isActive) => {
    const voucher = { VoucherNumber: '1', VoucherBasisCode: 'TFMV', Amount: 300, ExpiryDate, Status };
    const now = new Date(2024, 2, 15, 14);
    expect(filterExpiredVouchers(voucher, now)).toBe(isExpired);
    expect(filterActiveVouchers(voucher, now)).toBe(isActive);
  },
);

test('up to three gift cards pay for what is due', () => {
  const button = (cards: number, balanceDue = 1000) =>
    getGiftCardCtaActiveStatusAndLabel(
      bookingOf({ payments: Array.from({ length: cards }, () => paymentOf('GC', 100)), breakdown: { balanceDue } }),
    );
  expect([button(0), button(2, 0)]).toEqual(Array(2).fill({ isGiftCardCtaActive: false, giftCardCtaLabel: '' }));
  expect(button(2)).toEqual({ isGiftCardCtaActive: true, giftCardCtaLabel: '' });
  expect(button(3)).toEqual({ isGiftCardCtaActive: false, giftCardCtaLabel: 'Max cards limit reached' });
});

test('a voucher that paid for a committed booking stays', () => {
  const booking = bookingOf({ recordLocator: 'ABC123', payments: [paymentOf('VO', 300)] });
  expect(canVoucherPaymentBeModified(booking)).toBe(false);
  expect(canVoucherPaymentBeModified(booking, { referenceCode: 'NEW' })).toBe(true);
  expect(canVoucherPaymentBeModified(bookingOf({ payments: [paymentOf('VO', 300)] }))).toBe(true);
});

describe('a loyalty voucher', () => {
  const mealFee = (flightReference: string, ssrNumber: number, amount: number) =>
    feeOf('VGML', {
      passengerFeeKey: `meal-${ssrNumber}`,
      ssrNumber,
      flightReference,
      serviceCharges: [chargeOf(6, amount, 'VGML'), chargeOf(1, 50, 'CLUB')],
    });
  const seatFee = feeOf('SFBO', {
    flightReference: '20240315 ZV 123 DELBOM',
    serviceCharges: [chargeOf(6, 900, 'SFBO'), chargeOf(5, 45, 'GST')],
  });
  const out = segmentOf('DEL', 'BOM', '2024-03-15T06:00:00', '2024-03-15T08:00:00', {
    held: { anna: { ssrs: [{ ...ssrOf('VGML'), ssrNumber: 1 }], seats: [seatOf('1A', 'TRUE')] } },
  });
  const back = segmentOf('BOM', 'DEL', '2024-04-20T06:00:00', '2024-04-20T08:00:00', {
    held: { anna: { ssrs: [{ ...ssrOf('VGML'), ssrNumber: 2 }] } },
  });
  const trip = bookingOf({
    journeys: [journeyOf([out]), journeyOf([back])],
    passengers: [
      passengerOf('anna', {
        fees: [mealFee(out.flightReference, 1, 300), mealFee(back.flightReference, 2, 400), seatFee],
      }),
      passengerOf('ben'),
    ],
    breakdown: { balanceDue: 5000 },
  });
  const paidTrip = { ...trip, payments: [paymentOf('CC', 9000)] };
  const user = { details: { dateOfBirth: '1990-03-15T00:00:00' } };

  const redeem = (
    configurationCode: string,
    { booking = trip, passenger = 'anna', member = user, value = 2000, isModifyFlow = true } = {},
  ) =>
    getRedeemableAmount(
      booking,
      { configurationCode, redeemableAmount: value },
      passenger,
      member,
      isModifyFlow,
      new Date(2024, 2, 10),
    );

  test.each([
    ['the dearest meal', 'TFMV', {}, 350],
    ['no more than its value', 'TFMV', { value: 300 }, 300],
    ["the meal on the holder's birthday", 'TBMV', {}, 250],
    ['a TarlaMax seat', 'TFSV', {}, 945],
    ['a flight whose way back is far off', 'TFFV', {}, 2000],
    ['a change of a paid booking', 'TCFV', { booking: paidTrip }, 2000],
    ["any balance, as a card's voucher", 'AXMSCV', { value: 9000 }, 5000],
  ])('pays for %s', (_, code, options, rAmount) => {
    expect(redeem(code, options)).toEqual({ rAmount });
  });

  const oneWay = bookingOf({ journeys: [journeyOf([out])] });
  test.each([
    ['SPINFD', {}, 'Cannot apply flight vouchers. Please visit website'],
    ['TFMV', { passenger: 'ben' }, 'To apply voucher please add meal for member against whom voucher was issued.'],
    ['TFSV', { passenger: 'ben' }, 'To apply voucher please add TarlaMax for member against whom voucher was issued.'],
    ['TBMV', { member: { details: { dateOfBirth: '1990-03-16' } } }, 'Please use this voucher on your birthday'],
    ['TFFV', { booking: paidTrip }, "Voucher can't be applied while modifying the booking"],
    ['TFFV', { booking: oneWay }, "Voucher can't be applied for departure date less than 30 days"],
    ['TCFV', {}, 'Voucher can be applied only to modify/cancel booking'],
  ])('of the code %s is refused with a reason', (code, options, message) => {
    expect(redeem(code, options).error).toEqual({ client: { message } });
  });

  test('shows the discount that the club gave on the last meal', () => {
    expect(clubDiscountInfo(trip, 'anna', 'meals')).toEqual({
      mealDiscountAppliedFeeKey: 'meal-2',
      mealDiscountActualAmount: 400,
    });
  });

  test('knows TarlaMax journeys by their fare and by their legroom', () => {
    const max = journeyOf([{ ...back, fares: [fareOf('TC')] }]);
    const booking = bookingOf({ journeys: [journeyOf([out]), max], passengers: [passengerOf('anna')] });
    expect(extractTarlaMaxJourneys(booking)).toEqual({
      tarlaMaxJournerys: ['journey-DEL-BOM', 'journey-BOM-DEL'],
      tarlaMaxFareJournerys: ['journey-BOM-DEL'],
      allTarlaMaxJourneys: ['journey-DEL-BOM', 'journey-BOM-DEL', 'journey-BOM-DEL'],
    });
  });
});

test('only codes of the benefit table are standard', () => {
  expect(['AXSCSV', 'SPINFD', 'toString'].map(isStandardCode)).toEqual([true, false, false]);
});
