import type { JourneyPasses } from '#/types/boardingPass';
import type { Booking } from '#/types/booking';
import type { BookingLookup } from '#/types/bookingLookup';
import type { ByKey } from '#/types/byKey';
import type { CheckinRules, CheckinSelection } from '#/types/checkin';
import type { Maybe } from '#/types/maybe';
import type { UserBookingSummary } from '#/types/userBooking';
import type { TypedEntry } from './rules/reviewForm';

/** The keys of the passengers that are ticked, by segment or by journey. */
export type Picks = ByKey<readonly string[]>;

export interface CheckinState {
  readonly loading: boolean;
  readonly currentBooking: Maybe<Booking>;
  readonly newloading: { readonly userBookings: boolean };
  readonly haveUserBookingsFailed: boolean;
  readonly checkinbaleUpcomingBookings: readonly UserBookingSummary[];
  readonly checkedinUpcomingBookings: readonly UserBookingSummary[];
  readonly checkinCopyInfo: Maybe<CheckinRules>;
  readonly selectedPassengerKeys: Picks;
  readonly selectedPassengerKeysJourneyLevel: Picks;
  /** What was typed in the review, by `entryKeyOf`. */
  readonly contactDetails: ByKey<TypedEntry>;
  readonly boardingPass: Maybe<ShownPasses>;
  /** They could not be fetched. */
  readonly hasNoBoardingPass: boolean;
}

/** Whose boarding passes are to show. */
export interface BoardingPassOrder {
  readonly lookup: BookingLookup;
  readonly selections: readonly CheckinSelection[];
  /** They have just been issued, and go out by e-mail too. */
  readonly isNew: boolean;
}

export interface ShownPasses {
  readonly order: BoardingPassOrder;
  readonly booking: Booking;
  /** By journey. */
  readonly passes: ByKey<JourneyPasses>;
}

export interface UserBookingsAnswer {
  readonly upcomingBookings: {
    readonly checkinableBookings: readonly UserBookingSummary[];
    readonly checkedinBookings: readonly UserBookingSummary[];
  };
}

/** One passenger is ticked or no longer; several are ticked at once, or all of them no longer. */
type Tick = { readonly paxKey: string } | { readonly multiplePaxKey: readonly string[] };
type Reset = { readonly isReset: true };

export type SegmentTick = Reset | (Tick & { readonly segmentKey: string });
export type JourneyTick = Reset | (Tick & { readonly journeyKey: string });
