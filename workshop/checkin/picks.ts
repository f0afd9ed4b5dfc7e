import { select } from '#/features/WebCheckIn/model/rules/picks';
import type { Picks } from '#/features/WebCheckIn/model/types';
import type { Booking } from '#/types/booking';

/** Who was ticked flight by flight. */
export const selectionBySegment = (booking: Booking, picks: Picks) =>
  select(booking, ({ segmentKey }) => picks[segmentKey]);
