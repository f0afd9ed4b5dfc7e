import type { AvailableSsrTable, SelectedSsr, SelectedSsrTable } from '#/types/addons';
import type { Booking } from '#/types/booking';
import type { MetaInfo, WheelChairReason } from '#/types/config';
import { mapValues } from '#/utils/mapValues';
import { passengerSegmentsOf } from './segments';
import {
  SPECAIL_ASSIST_SSR_BLND_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_DEAF_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_MUTE_KEY_BACKEND,
  SPECIAL_ASSISTANCE_REASON_IDS,
  SPECIAL_ASSISTANCE_SSR_CODES,
  WHEEL_CHAIR_SSR_CODES,
  WHEEL_CHAIR_SSR_KEY,
} from './ssrCodes';

const REASON_IN_OWN_WORDS = 4;

const ASSISTED_SEAT_CODES = [
  SPECAIL_ASSIST_SSR_BLND_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_MUTE_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_DEAF_KEY_BACKEND,
  ...WHEEL_CHAIR_SSR_CODES,
];

export interface ExistingSpecialAssistance {
  readonly ssrType: string;
  /** The reason, with the id by which the form knows it. */
  readonly text: string | null;
  readonly noteId: number;
}

const someoneHolds = (booking: Booking, codes: readonly string[]) =>
  passengerSegmentsOf(booking).some(({ ssrs }) => ssrs.some(({ ssrCode }) => codes.includes(ssrCode)));

/** Whether someone travels who must have a seat of their choice. */
export const getSpecailAssistSSRKeys = (booking: Booking) => someoneHolds(booking, ASSISTED_SEAT_CODES);

/** The wheelchairs of each passenger: the journeys they are booked for, and the first one's reason. */
export function getExistingSpecialAssistanceSsrs(booking: Booking) {
  const existingSpecialAssistanceJourneys: Record<string, readonly string[]> = {};
  const existingSpecialAssistanceInfo: Record<string, ExistingSpecialAssistance> = {};

  for (const passengerKey of Object.keys(booking.passengers)) {
    const wheelchairs = booking.journeys.flatMap(({ journeyKey, segments: [first] }) =>
      (first?.passengerSegment[passengerKey]?.ssrs ?? [])
        .filter(({ ssrCode }) => SPECIAL_ASSISTANCE_SSR_CODES.includes(ssrCode))
        .map(({ ssrCode, note }) => ({ journeyKey, ssrCode, note })),
    );
    existingSpecialAssistanceJourneys[passengerKey] = wheelchairs.map(({ journeyKey }) => journeyKey);

    const [first] = wheelchairs;
    if (first) {
      existingSpecialAssistanceInfo[passengerKey] = {
        ssrType: first.ssrCode,
        text: first.note,
        noteId: SPECIAL_ASSISTANCE_REASON_IDS[first.note ?? ''] ?? REASON_IN_OWN_WORDS,
      };
    }
  }
  return { existingSpecialAssistanceJourneys, existingSpecialAssistanceInfo };
}

/** A note is the name of a reason, followed by ";" and the traveller's comments where there are any. */
function readNote(note: string, reasons: readonly WheelChairReason[]) {
  const [name, ...comments] = note.split(';');
  const reason = reasons.find((candidate) => candidate.name === name);
  return comments.length === 0 ? { reason } : { reason, comments: comments.join(';') };
}

/** Completes the chosen wheelchairs with what is offered, and reads the reason and the comments from their notes. */
export const addWheelChairData = (
  selectedSsrs: SelectedSsrTable,
  { wheelChair = {} }: AvailableSsrTable,
  { reasonsForWheelChair = [] }: Pick<MetaInfo, 'reasonsForWheelChair'>,
): SelectedSsrTable =>
  mapValues(selectedSsrs, (segments, journeyKey) => {
    const offers = wheelChair[journeyKey]?.ssrs ?? [];
    if (offers.length === 0) return segments;
    const complete = (chosen: SelectedSsr): SelectedSsr => ({
      ...chosen,
      ...(chosen.note ? readNote(chosen.note, reasonsForWheelChair) : {}),
      ...offers.find(({ ssrCode }) => ssrCode === chosen.ssrCode),
    });
    return mapValues(segments, (passengers) =>
      mapValues(passengers, (ssrs) => ({
        ...ssrs,
        [WHEEL_CHAIR_SSR_KEY]: (ssrs[WHEEL_CHAIR_SSR_KEY] ?? []).map(complete),
      })),
    );
  });
