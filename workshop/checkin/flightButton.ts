/*
 * Decides whether the button of a single flight is enabled and where pressing it leads. Both
 * navigate functions turn picks into a selection and end in goOn, which opens the boarding passes
 * for a flight that is checked in and otherwise hands the selection over before the add-ons page.
 */
import { boardingPassPage } from '#/features/WebCheckIn/model/boardingPassPage';
import type { Picks } from '#/features/WebCheckIn/model/types';
import { navigation } from '#/platform/navigation';
import type { Booking, Segment } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import { handOverCheckin } from '#/utils/booking/checkinHandover';
import { selectionBySegment } from './picks';

// Check-in flight by flight: each has a button of its own.

interface FlightState {
  readonly isPartialBoardingPassModalOpen: boolean;
  readonly isCheckinable: boolean;
  readonly isBoardingPassGenerated: boolean;
  readonly selectedPassengerKeys?: readonly string[];
  readonly hasMultiplePassengers: boolean;
  readonly isSegmentAutoCheckedIn: boolean;
}

export function getButtonType(flight: FlightState) {
  // This test comes first, so an open modal or an automatic check-in disables the button even when
  // a boarding pass exists.
  if (flight.isPartialBoardingPassModalOpen || flight.isSegmentAutoCheckedIn) return 'disabled';
  if (flight.isBoardingPassGenerated) return 'default';
  // A missing list and an empty one both count as no choice. With two passengers and [] the button
  // is disabled; a lone passenger needs no tick.
  const needsChoice = flight.hasMultiplePassengers && !flight.selectedPassengerKeys?.length;
  return flight.isCheckinable && !needsChoice ? 'default' : 'disabled';
}

const everybodyOn = (booking: Booking, { segmentKey }: Segment): Picks => ({
  [segmentKey]: Object.keys(booking.passengers),
});

/**
 * every is true for an empty record, so a segment without passenger entries counts as checked in.
 */
const isCheckedIn = ({ passengerSegment }: Segment) =>
  Object.values(passengerSegment).every(({ liftStatus }) => liftStatus === 1);

async function goOn(booking: Booking, segment: Segment, selection: readonly CheckinSelection[]) {
  if (isCheckedIn(segment)) {
    // The passes are opened for everybody in the booking on this flight; the selection passed in
    // plays no part here.
    navigation.push(boardingPassPage(booking, selectionBySegment(booking, everybodyOn(booking, segment))));
    return;
  }
  // Awaited so that the add-ons page opens after the handover is done; if it rejects, no
  // navigation follows.
  await handOverCheckin(booking, selection);
  navigation.push('/checkin/addons');
}

/** Goes on with everybody who is ticked on any flight. */
export const navigateFromCTA = (booking: Booking, segment: Segment, picks: Picks) =>
  goOn(booking, segment, selectionBySegment(booking, picks));

/** Goes on with the one flight alone: with who is ticked on it, or else with everybody. */
export function navigateFromCTAA(booking: Booking, segment: Segment, picks: Picks) {
  const own = picks[segment.segmentKey];
  const chosen = own?.length ? { [segment.segmentKey]: own } : everybodyOn(booking, segment);
  return goOn(booking, segment, selectionBySegment(booking, chosen));
}
