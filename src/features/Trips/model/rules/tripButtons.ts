import { nameStatusOf } from '#/features/NameCorrection/model/rules/nameStatus';
import type { Booking } from '#/types/booking';
import type { FeatureConfig } from '#/types/config';
import { feesOf } from '#/utils/booking/charges';
import { isBookingInternational } from '#/utils/booking/classification';
import { bookingInfoStatus } from '#/utils/booking/codeLists';
import { isFareLockBookingOnly } from '#/utils/booking/fareHold';
import { flightsLeft } from '#/utils/booking/flightsLeft';
import { isValidForAddRemoveInfant } from '#/utils/booking/passengers';
import { passengerSegmentsOf, segmentsOf } from '#/utils/booking/segments';
import { hasFlightsAhead, isCheckinOpen } from './tripState';

export type TripButton = 'checkin' | 'modify' | 'cancel' | 'infants' | 'nameCorrection' | 'help';

/** Students, children on their own and travellers of this kind take no infant along. */
const WITHOUT_INFANT: readonly (string | null)[] = ['STUD', 'UNMR', 'GEOT'];

const mayTakeInfant = (booking: Booking, now: Date) =>
  isValidForAddRemoveInfant(booking, isBookingInternational(booking), now) &&
  flightsLeft(segmentsOf(booking)) === 'all' &&
  !passengerSegmentsOf(booking).some(({ ssrs }) => ssrs.some(({ ssrCode }) => WITHOUT_INFANT.includes(ssrCode)));

/** Whether a name can be corrected, or has been: its page shows both. */
const hasOpenName = (booking: Booking, now: Date) =>
  Object.values(booking.passengers).some((passenger) => nameStatusOf(booking, passenger, now) !== 'final');

/** Only the airline's own people may move or cancel some flights. */
export const isRestricted = ({ passengers }: Booking, button: TripButton) =>
  (button === 'modify' || button === 'cancel') && feesOf(passengers).some(({ code }) => code === 'PARF');

/** What can be done with a trip, in the order of its buttons; help is there where nothing else is. */
export function tripButtons(booking: Booking, config: FeatureConfig, now = new Date()): readonly TripButton[] {
  const { flags, info, breakdown } = booking;
  const isChangeable = flags.isBookingModifiable || flags.isBookingCancellable;
  if (!hasFlightsAhead(booking, now) || !isChangeable) return ['help'];

  const isOnlyHeld = isFareLockBookingOnly(booking);
  const isDue = breakdown.balanceDue > 0 && info.status === bookingInfoStatus.Confirmed;
  const offers: readonly (readonly [button: TripButton, isOffered: boolean])[] = [
    ['checkin', isCheckinOpen(booking)],
    ['modify', flags.isBookingModifiable && !isDue && !isOnlyHeld],
    ['cancel', flags.isBookingCancellable && !isDue && info.paidStatus !== 0],
    [
      'infants',
      flags.isBookingModifiable && mayTakeInfant(booking, now) && !flags.isInternational.booking && !isOnlyHeld,
    ],
    ['nameCorrection', flags.isBookingModifiable && hasOpenName(booking, now) && !config.disableNameCorrection],
  ];
  const buttons = offers.flatMap(([button, isOffered]) => (isOffered ? [button] : []));
  return buttons.length > 0 ? buttons : ['help'];
}

/** Whether a button leads on to its page. */
export const isButtonOpen = (button: TripButton) => (booking: Booking, config: FeatureConfig) =>
  tripButtons(booking, config).includes(button) && !isRestricted(booking, button);
