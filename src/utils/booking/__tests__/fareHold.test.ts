/*
 * Checks how fare holds are recognised by fee code, payment and missing locator, and how
 * placeholder names are told from real ones.
 */
import { dummyPaxDetailsHWSF, isFareLockBooking, isFareLockBookingOnly } from '../fareHold';
import { bookingOf, feeOf, passengerOf, paymentOf } from './bookings';

test('a fare hold is a booking without locator whose first passenger pays for the hold', () => {
  const holding = passengerOf('anna', { fees: [feeOf('HOSF')] });
  const other = passengerOf('ben');
  // Both bookings have the same two passengers; only their order differs, and with it the answer.
  expect(isFareLockBooking(bookingOf({ passengers: [holding, other] }))).toBe(true);
  expect(isFareLockBooking(bookingOf({ passengers: [other, holding] }))).toBe(false);
  expect(isFareLockBooking(bookingOf({ passengers: [holding], recordLocator: 'ABC123' }))).toBe(false);
  expect(isFareLockBooking()).toBe(false);

  expect(isFareLockBookingOnly(bookingOf({ payments: [paymentOf('FL', 99)] }))).toBe(true);
  // One payment of another kind is enough to end the hold-only state.
  expect(isFareLockBookingOnly(bookingOf({ payments: [paymentOf('FL', 99), paymentOf('VO', 1)] }))).toBe(false);
});

test('travellers of a hold without names are placeholders until they are named', () => {
  const isPlaceholder = (first: string, fee: string) =>
    dummyPaxDetailsHWSF(
      bookingOf({ passengers: [passengerOf('anna', { name: { title: '', first, last: '' }, fees: [feeOf(fee)] })] }),
    );
  // The match ignores case and needs only the beginning, as 'tbaOne' shows. Without the HWSF fee
  // the answer is undefined, not false.
  expect(isPlaceholder('tbaOne', 'HWSF')).toBe(true);
  expect(isPlaceholder('Anna', 'HWSF')).toBe(false);
  expect(isPlaceholder('TBA', 'HOSF')).toBeUndefined();
});
