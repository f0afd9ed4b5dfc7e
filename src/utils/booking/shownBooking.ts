import type { Booking } from '#/types/booking';
import type { ShownBooking } from '#/types/storage';
import { tripDetailsOf } from '../bookingPageQuery';
import { feesOf } from './charges';
import { isSameBooking, isSoldFor, saleOf } from './saleOf';
import { getSearchParamsfromAddons } from './searchAgain';

/** Whether other flights were chosen for a booked trip that are not booked yet. */
export const isChangingFlights = ({ recordLocator, journeys }: Booking) =>
  recordLocator !== null && journeys.some(({ segments }) => segments.some(({ isConfirming }) => isConfirming));

/** A trip that was opened anew has lost all that was chosen for it and not booked. */
export const areChoicesGone = ({ recordLocator, choices }: ShownBooking, booking: Booking) =>
  recordLocator !== null &&
  choices.length > 0 &&
  !feesOf(booking.passengers).some(({ createdDate }) => choices.includes(createdDate));

/** What a page remembers of the booking that it shows. */
export const shownBooking = (booking: Booking): ShownBooking => ({
  ...saleOf(booking),
  isChanging: isChangingFlights(booking),
  choices: feesOf(booking.passengers).flatMap(({ createdDate }) =>
    createdDate > booking.info.modifiedDate ? createdDate : [],
  ),
  wayOn: booking.recordLocator ? tripDetailsOf(booking) : getSearchParamsfromAddons(booking),
});

/** A new booking may have got its record locator since, and a change of flights may have been booked. */
export const isShown = (shown: ShownBooking, current: Booking) =>
  isSoldFor(shown, current) &&
  (isSameBooking(shown, saleOf(current)) || !(shown.isChanging || isChangingFlights(current)));
