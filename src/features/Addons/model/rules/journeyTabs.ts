import { marketOf } from '#/utils/booking/segments';
import type { PaxStripEntry, PaxStripSegment } from '../paxStrip';
import type { AddonsFlow, LoadedAddons } from '../types';
import { type PassengerOnBoard, passengersOnBoard } from './passengersOnBoard';

/** What the passenger has of the add-on. */
type Choice = Pick<PaxStripEntry, 'label' | 'amount'>;

/**
 * The tabs of an add-on that holds for whole journeys: each has the key of its first flight, where the add-on is read.
 */
export function journeyTabs(
  addons: LoadedAddons,
  addonsFlow: AddonsFlow,
  readChoice: (passenger: PassengerOnBoard) => Choice,
): readonly PaxStripSegment[] {
  const { journeys, passengers } = addons.currentBooking;
  const onBoard = passengersOnBoard(addons, addonsFlow).filter(
    ({ journey, segment }) => segment === journey.segments[0],
  );

  return journeys
    .map((journey) => ({
      name: marketOf(journey, ' - '),
      currentJourneyKey: journey.journeyKey,
      currentSegmentKey: journey.segments[0]?.segmentKey ?? '',
      data: onBoard
        .filter(({ journeyKey }) => journeyKey === journey.journeyKey)
        .map((passenger): PaxStripEntry => {
          const { name = null, passengerTypeCode = '', infant } = passengers[passenger.passengerKey] ?? {};
          return { key: passenger.passengerKey, name, type: passengerTypeCode, infant, ...readChoice(passenger) };
        }),
    }))
    .filter(({ data }) => data.length > 0);
}
