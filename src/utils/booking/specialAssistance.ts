import type { AvailableSsrTable, SelectedSsr, SelectedSsrTable } from '#/types/addons';
import type { Booking } from '#/types/booking';
import type { MetaInfo, WheelChairReason } from '#/types/config';
import { mapValues } from '#/utils/mapValues';
import { passengerSegmentsOf } from './segments';
import {
  SPECAIL_ASSIST_SSR_BLND_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_DEAF_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_MUTE_KEY_BACKEND,
  WHEEL_CHAIR_SSR_CODES,
  WHEEL_CHAIR_SSR_KEY,
} from './ssrCodes';

const ASSISTED_SEAT_CODES = [
  SPECAIL_ASSIST_SSR_BLND_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_MUTE_KEY_BACKEND,
  SPECAIL_ASSIST_SSR_DEAF_KEY_BACKEND,
  ...WHEEL_CHAIR_SSR_CODES,
];

const someoneHolds = (booking: Booking, codes: readonly string[]) =>
  passengerSegmentsOf(booking).some(({ ssrs }) => ssrs.some(({ ssrCode }) => codes.includes(ssrCode)));

/** Whether someone travels who must have a seat of their choice. */
export const getSpecailAssistSSRKeys = (booking: Booking) => someoneHolds(booking, ASSISTED_SEAT_CODES);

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
