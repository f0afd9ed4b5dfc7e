import type { Booking } from '#/types/booking';
import { isGroupBooking } from '#/utils/booking/productClasses';
import { getSpecailAssistSSRKeys } from '#/utils/booking/specialAssistance';
import { bookingPageQuery, tripDetailsOf } from '#/utils/bookingPageQuery';
import { isAfterSale } from './rules/flow';
import type { AddonsFlow } from './types';

/** A group shares one e-mail address, so that each of its passengers is found by name. */
function checkinDetailsOf(booking: Booking, [journey]: AddonsFlow['checkinJourneys']) {
  const [passengerKey = ''] = journey?.segments[0]?.passengers ?? [];
  const lastName = isGroupBooking(booking) ? booking.passengers[passengerKey]?.name?.last : undefined;
  const email = lastName ? undefined : booking.contacts.P?.emailAddress;
  return `/checkin/trip-details?${bookingPageQuery({ pnr: booking.recordLocator ?? '', lastName, email })}`;
}

interface Page {
  readonly listPath: string;
  /** Below the list; empty on the list itself. */
  readonly path: string;
  /** The page that led to the add-ons. */
  readonly redirectTo?: string;
}

/** Where the arrow leads. The list would lead whoever needs help on board to the seat map again. */
export function backTarget(booking: Booking, road: AddonsFlow, { listPath, path, redirectTo }: Page) {
  if (path === 'seatmap' && !isAfterSale(road) && getSpecailAssistSSRKeys(booking)) return '/booking';
  if (path) return listPath;
  if (road.flow === 'webCheckInFlow') return checkinDetailsOf(booking, road.checkinJourneys);
  return redirectTo ?? (listPath.startsWith('/trips') ? tripDetailsOf(booking) : '/booking');
}
