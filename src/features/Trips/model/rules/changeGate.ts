import type { Booking } from '#/types/booking';
import type { BookingChange } from '#/types/club';
import { OWN_ORGANIZATIONS } from '#/utils/booking/classification';
import type { AcceptedCode } from '../types';

/** Sold by an agent, or by somebody unknown. To change such a flight takes a one-time code. */
export function isSoldElsewhere({ payments: [payment] }: Booking) {
  const seller = payment?.sourcePointOfSale?.organizationCode;
  return seller === undefined || !OWN_ORGANIZATIONS.includes(seller);
}

export const needsCode = (booking: Booking, purpose: BookingChange, accepted: readonly AcceptedCode[]) =>
  isSoldElsewhere(booking) &&
  !accepted.some((code) => code.recordLocator === booking.recordLocator && code.purpose === purpose);

/** The screen for each change; "otp-modal-cancel" asks for the code of "cancel". */
export const changeScreens = { CHANGEBOOKING: 'modify', CANCELBOOKING: 'cancel' } as const;
