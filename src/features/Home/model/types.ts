import type { HomeBanner } from '#/types/home';
import type { UserBookingSummary } from '#/types/userBooking';

export interface HomeState {
  readonly loading: Readonly<Record<'banners' | 'userBookings', boolean>>;
  readonly banners: readonly HomeBanner[];
  readonly bannersDesktop: readonly HomeBanner[];
  /** For each desktop banner, whether its picture has arrived. */
  readonly bannersDesktopLoaded: readonly boolean[];
  readonly userBookings: readonly UserBookingSummary[];
}
