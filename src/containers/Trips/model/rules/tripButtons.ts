/*
 * Decides which buttons a booked trip gets and whether they lead anywhere. The list is worked out
 * from the booking's flags, payment state and segments, and a separate restriction can then close
 * a button that is still listed.
 */
import type { Booking } from '#/types/booking';
import type { FeatureConfig } from '#/types/config';
import { isCancelled } from '#/utils/booking/cancelledFlights';
import { feesOf } from '#/utils/booking/charges';
import { isFareLockBookingOnly } from '#/utils/booking/classification';
import { bookingInfoStatus } from '#/utils/booking/codeLists';
import { passengerSegmentsOf, segmentsOf } from '#/utils/booking/segments';
import { isSodOrEltBooking } from '#/utils/booking/standby';
import { isCheckinOpen, isUpcomingTrip, isWhollyCancelled } from './tripState';

export type TripButton = 'checkin' | 'modify' | 'cancel' | 'infants' | 'nameCorrection' | 'help';

/** Students, children on their own and travellers of this kind take no infant along. */
const WITHOUT_INFANT: readonly (string | null)[] = ['STUD', 'UNMR', 'GEOT'];

/**
 * The length check is needed because a booking without journeys would pass the other two. One
 * cancelled journey, or one listed code on any passenger's segment, is enough to refuse.
 */
const mayTakeInfant = (booking: Booking) =>
  booking.journeys.length > 0 &&
  !booking.journeys.some(isCancelled) &&
  !passengerSegmentsOf(booking).some(({ ssrs }) => ssrs.some(({ ssrCode }) => WITHOUT_INFANT.includes(ssrCode)));

/**
 * Looks at the first fare of each segment; a single one in class G makes the booking a group fare.
 */
export const isGroupFare = (booking: Booking) =>
  segmentsOf(booking).some(({ fares: [fare] }) => fare?.classOfService === 'G');

/** Only the airline's own people may move or cancel some flights. */
export const isRestricted = ({ passengers }: Booking, button: TripButton) =>
  (button === 'modify' || button === 'cancel') && feesOf(passengers).some(({ code }) => code === 'PARF');

/** What can be done with a trip, in the order of its buttons; help is there where nothing else is. */
export function tripButtons(booking: Booking, config: FeatureConfig, now = new Date()): readonly TripButton[] {
  const { flags, info, breakdown } = booking;
  const isChangeable = flags.isBookingModifiable || flags.isBookingCancellable;
  // One of the two flags is enough to go on; a trip that is over gets help alone, whatever its
  // flags.
  if (!isUpcomingTrip(booking, now) || !isChangeable) return ['help'];

  const isHold = info.status === bookingInfoStatus.Hold;
  const isOnlyHeld = isFareLockBookingOnly(booking);
  // A balance of 500 on a confirmed booking takes away modify and cancel; the same balance on a
  // held one does not.
  const isDue = breakdown.balanceDue > 0 && info.status === bookingInfoStatus.Confirmed;
  const canMoveFlights = !isWhollyCancelled(booking) && !isDue;
  // The order here is the order on the page. A fare that is only held loses modify and infants but
  // not cancel, which depends on the paid status instead. Name correction needs at least one
  // passenger segment with lift status 0.
  const offers: readonly (readonly [button: TripButton, isOffered: boolean])[] = [
    ['checkin', isCheckinOpen(booking)],
    ['modify', flags.isBookingModifiable && canMoveFlights && !isOnlyHeld],
    ['cancel', flags.isBookingCancellable && canMoveFlights && info.paidStatus !== 0],
    ['infants', flags.isBookingModifiable && mayTakeInfant(booking) && !flags.isInternational.booking && !isOnlyHeld],
    [
      'nameCorrection',
      flags.isBookingModifiable &&
        !isGroupFare(booking) &&
        passengerSegmentsOf(booking).some(({ liftStatus }) => liftStatus === 0) &&
        !isSodOrEltBooking(booking) &&
        !isHold &&
        !config.disableNameCorrection,
    ],
  ];
  // Keeps the names of the offered pairs in order: checkin true, modify false and cancel true give
  // checkin, cancel.
  const buttons = offers.flatMap(([button, isOffered]) => (isOffered ? [button] : []));
  // Restrictions are not applied here, so a restricted booking can still list modify, while
  // isButtonOpen answers false for it.
  return buttons.length > 0 ? buttons : ['help'];
}

/** Whether a button leads on to its page. */
export const isButtonOpen = (button: TripButton) => (booking: Booking, config: FeatureConfig) =>
  tripButtons(booking, config).includes(button) && !isRestricted(booking, button);
