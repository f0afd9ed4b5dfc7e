import type { Booking } from '#/types/booking';
import { bookingInfoStatus } from './codeLists';

/** A fare that was held and never paid for in time: its flights are gone. */
export const isHoldOver = ({ info, hold }: Booking, now = new Date()) =>
  info.status === bookingInfoStatus.HoldCanceled ||
  (info.status === bookingInfoStatus.Hold && !!hold.expiration && new Date(hold.expiration) <= now);
