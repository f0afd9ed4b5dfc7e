import type { Booking } from '#/types/booking';
import { isFareLockBookingOnly } from '#/utils/booking/fareHold';
import { adultsOf } from '#/utils/booking/passengers';
import { isFamilyAndFriendsFareBooking } from '#/utils/booking/productClasses';
import { searchParamsUtils } from '#/utils/searchParamsUtils';
import { hasFlightsAhead } from '../model/rules/tripState';

export const PNR_UNKNOWN = 'It did not reach us. Please find it among your trips, or call us.';

export const canBeSplit = (booking: Booking, now = new Date()) =>
  hasFlightsAhead(booking, now) &&
  booking.flags.isBookingModifiable &&
  adultsOf(booking).length > 1 &&
  !isFareLockBookingOnly(booking);

/** Nobody travels without a grown-up. */
export function hasAdultOnEachSide(booking: Booking, movedKeys: readonly string[]) {
  const moved = adultsOf(booking).filter(({ passengerKey }) => movedKeys.includes(passengerKey));
  return moved.length > 0 && moved.length < adultsOf(booking).length;
}

/** Each side of a booking for family and friends must still be one. */
export function isFareKept(booking: Booking, movedKeys: readonly string[]) {
  const sides = [movedKeys.length, Object.keys(booking.passengers).length - movedKeys.length];
  return !isFamilyAndFriendsFareBooking(booking) || Math.min(...sides) >= searchParamsUtils.getPaxMinLimitForFnF();
}
