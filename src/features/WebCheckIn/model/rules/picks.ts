import type { Booking, Journey, Segment } from '#/types/booking';
import type { CheckinSelection } from '#/types/checkin';
import { EMPTY } from '#/utils/empty';
import { setSelectedPassengerKeys, setSelectedPassengerKeysJourneyLevel } from '../actions';
import type { JourneyTick, Picks, SegmentTick } from '../types';

type Tick = Exclude<JourneyTick | SegmentTick, { readonly isReset: true }>;

/** Ticking all once more takes all ticks away. */
function tick(picked: readonly string[] = [], change: Tick) {
  if ('multiplePaxKey' in change) {
    return picked.length === change.multiplePaxKey.length ? [] : change.multiplePaxKey;
  }
  const { paxKey } = change;
  return picked.includes(paxKey) ? picked.filter((key) => key !== paxKey) : [...picked, paxKey];
}

/** "Select all" on one segment leaves no ticks on the others. */
export function tickOnSegment(picks: Picks, change: SegmentTick): Picks {
  if ('isReset' in change) return EMPTY;
  const { segmentKey } = change;
  const others = 'multiplePaxKey' in change ? EMPTY : picks;
  return { ...others, [segmentKey]: tick(picks[segmentKey], change) };
}

export function tickOnJourney(picks: Picks, change: JourneyTick): Picks {
  if ('isReset' in change) return EMPTY;
  const { journeyKey } = change;
  return { ...picks, [journeyKey]: tick(picks[journeyKey], change) };
}

/** One tap ticks a passenger in both maps. */
export const tickPassenger = ({ journeyKey, segments: [first] }: Journey, paxKey: string) => [
  ...(first ? [setSelectedPassengerKeys({ segmentKey: first.segmentKey, paxKey })] : []),
  setSelectedPassengerKeysJourneyLevel({ journeyKey, paxKey }),
];

export const isAnyPicked = (picks: Picks) => Object.values(picks).some(({ length }) => length > 0);

type PickedOn = (segment: Segment, journey: Journey) => readonly string[] | undefined;

/** In the booking's order, whoever was ticked first: their seats are chosen one after another in it. */
export const select = ({ journeys, passengers: all }: Booking, pickedOn: PickedOn): readonly CheckinSelection[] =>
  journeys
    .map((journey) => ({
      journeyKey: journey.journeyKey,
      segments: journey.segments
        .map((segment) => ({
          segmentKey: segment.segmentKey,
          passengers: Object.keys(all).filter((key) => pickedOn(segment, journey)?.includes(key)),
        }))
        .filter(({ passengers }) => passengers.length > 0),
    }))
    .filter(({ segments }) => segments.length > 0);

/** Who was ticked, on all flights of each journey. */
export const selectionOf = (booking: Booking, picks: Picks) =>
  select(booking, (_, { journeyKey }) => picks[journeyKey]);
