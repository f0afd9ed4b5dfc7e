import type { Booking } from '#/types/booking';
import { hasFee } from './classification';
import { bookingInfoStatus } from './codeLists';
import { FARE_HOLD_FEE_CODES } from './feeCodes';

/** A fare held with the travellers' names. */
export const isHOSFAvailable = (passengers: Booking['passengers']) => hasFee(passengers, 'HOSF');

/** A fare held without names: the travellers are called "TBA" for the time being. */
export const isHWSFAvailable = (passengers: Booking['passengers']) => hasFee(passengers, 'HWSF');

/** Undefined unless the fare is held without names. */
export function dummyPaxDetailsHWSF({ passengers }: Booking) {
  if (!isHWSFAvailable(passengers)) return undefined;
  return Object.values(passengers).some(({ name }) => name?.first.toUpperCase().startsWith('TBA'));
}

/** A fare hold that is being bought; once paid it has a record locator. */
export function isFareLockBooking(booking?: Booking) {
  if (booking?.recordLocator !== null) return false;
  const [firstPassenger] = Object.values(booking.passengers);
  return firstPassenger?.fees.some(({ code }) => code && FARE_HOLD_FEE_CODES.includes(code)) ?? false;
}

/** A hold that is being bought without names: they are asked for when the fare is paid in full. */
export const isHeldWithoutNames = ({ recordLocator, passengers }: Booking) =>
  recordLocator === null && isHWSFAvailable(passengers);

/** A hold goes from its travellers to its payment, without add-ons. Its fee may be another traveller's than the first one's. */
export const skipsAddons = (booking: Booking) => isFareLockBooking(booking) || isHeldWithoutNames(booking);

/** A booking whose fare is still to be paid. */
export const isOnHold = ({ info }: Booking) => info.status === bookingInfoStatus.Hold;

/** A booked hold whose names are final, though its fare is still to be paid. */
export const isHeldWithNames = (booking: Booking) => isOnHold(booking) && !isHWSFAvailable(booking.passengers);

type Payment = Booking['payments'][number];

const isForHold = ({ code }: Payment) => code === 'FL';

/** The hold itself is still to be paid, and nothing else for now. */
export const isHoldUnpaid = ({ recordLocator, passengers, payments }: Booking) =>
  recordLocator === null && FARE_HOLD_FEE_CODES.some((code) => hasFee(passengers, code)) && !payments.some(isForHold);

/** The hold is paid for, the fare itself is not. */
export const isFareLockBookingOnly = ({ payments }: Booking) => payments.length === 1 && payments.every(isForHold);

/** A fare that was held and never paid for in time: its flights are gone. */
export const isHoldOver = (booking: Booking, now = new Date()) =>
  booking.info.status === bookingInfoStatus.HoldCanceled ||
  (isOnHold(booking) && !!booking.hold.expiration && new Date(booking.hold.expiration) <= now);
