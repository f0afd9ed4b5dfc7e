import type { BookingLookup } from '#/types/bookingLookup';
import type { GstInvoiceAnswer, HomeAnnouncement, HomeBanner } from '#/types/home';
import type { Maybe } from '#/types/maybe';
import type { UserBookingSummary } from '#/types/userBooking';

export interface HomeState {
  readonly loading: Readonly<Record<'banners' | 'userBookings' | 'booking' | 'gstInvoice', boolean>>;
  readonly banners: readonly HomeBanner[];
  readonly bannersDesktop: readonly HomeBanner[];
  /** For each desktop banner, whether its picture has arrived. */
  readonly bannersDesktopLoaded: readonly boolean[];
  readonly userBookings: readonly UserBookingSummary[];
  readonly announcements: readonly HomeAnnouncement[];
  readonly gstinvoicebypnr: Maybe<GstInvoiceAnswer>;
  /** What the backend said to the last request for an invoice e-mail; absent after a failure. */
  readonly gstEmailbypnr?: string;
}

export interface BookingRequest extends BookingLookup {
  /** Called once the booking is in the store. */
  readonly resolve?: () => void;
}
