/*
 * Finds the wheelchairs a booking already holds and lists them by passenger, in the shape of the
 * choices in tripExtras, which fall back on them.
 */
import type { Booking } from '#/types/booking';
import { SPECIAL_ASSISTANCE_REASON_IDS, SPECIAL_ASSISTANCE_SSR_CODES } from '#/utils/booking/ssrCodes';

/**
 * Used for a reason that is not listed in SPECIAL_ASSISTANCE_REASON_IDS, and for a missing one.
 */
const REASON_IN_OWN_WORDS = 4;

export interface ExistingSpecialAssistance {
  readonly ssrType: string;
  /** The reason, with the id by which the form knows it. */
  readonly text: string | null;
  readonly noteId: number;
}

/** The wheelchairs of each passenger: the journeys they are booked for, and the first one's reason. */
export function getExistingSpecialAssistanceSsrs(booking: Booking) {
  const existingSpecialAssistanceJourneys: Record<string, readonly string[]> = {};
  const existingSpecialAssistanceInfo: Record<string, ExistingSpecialAssistance> = {};

  for (const passengerKey of Object.keys(booking.passengers)) {
    // Only the first segment of a journey is read, so a wheelchair held on both legs of a
    // connection gives the journey key once. A journey without segments, or without an entry for
    // the passenger, adds nothing.
    const wheelchairs = booking.journeys.flatMap(({ journeyKey, segments: [first] }) =>
      (first?.passengerSegment[passengerKey]?.ssrs ?? [])
        .filter(({ ssrCode }) => SPECIAL_ASSISTANCE_SSR_CODES.includes(ssrCode))
        .map(({ ssrCode, note }) => ({ journeyKey, ssrCode, note })),
    );
    existingSpecialAssistanceJourneys[passengerKey] = wheelchairs.map(({ journeyKey }) => journeyKey);

    const [first] = wheelchairs;
    // The journey list is set for each passenger, if need be empty, but the info only where a
    // wheelchair is booked, so its lookup can give undefined.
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
