import type { HighlightedDateType, TripDates } from '#/types/search';
import { ONWARD_JOURNEY, RETURN_JOURNEY } from '#/utils/tripTypes';

export interface DateChoice extends TripDates {
  /** The date that the next day goes to; after the removal of a return date neither. */
  readonly tab?: HighlightedDateType;
}

/** An onward day makes a return day be chosen anew, so that it can't come first. */
export function chooseDay({ onWardDate, tab }: DateChoice, day: Date, isRoundTrip: boolean) {
  if (!isRoundTrip)
    return { choice: { onWardDate: day, returnDate: '', tab: ONWARD_JOURNEY }, isComplete: true } as const;
  if (tab === ONWARD_JOURNEY) {
    return { choice: { onWardDate: day, returnDate: '', tab: RETURN_JOURNEY }, isComplete: false } as const;
  }
  return { choice: { onWardDate, returnDate: day, tab: ONWARD_JOURNEY }, isComplete: true } as const;
}
