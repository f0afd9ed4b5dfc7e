import { select } from '#/containers/WebCheckIn/model/rules/picks';
import type { Picks } from '#/containers/WebCheckIn/model/types';
import type { Booking } from '#/types/booking';

/** Who was ticked flight by flight. */
export const selectionBySegment = (booking: Booking, picks: Picks) =>
  select(booking, ({ segmentKey }) => picks[segmentKey]);
