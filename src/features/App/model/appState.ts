import type { AddonsState } from '#/features/Addons/model/types';
import type { BookingPageState } from '#/features/BookingPage/model/types';
import type { FlightStatusState } from '#/features/FlightStatus/model/types';
import type { HomeState } from '#/features/Home/model/types';
import type { NameCorrectionState } from '#/features/NameCorrection/model/types';
import type { PrePaymentState } from '#/features/PrePayment/model/types';
import type { ProfileState } from '#/features/Profile/model/types';
import type { SearchState } from '#/features/SearchPage/model/types';
import type { TripsState } from '#/features/Trips/model/types';
import type { CheckinState } from '#/features/WebCheckIn/model/types';
import type { AppSlice } from './types';

/** The whole store. The optional keys appear when their container is first shown. */
export interface AppState {
  readonly app: AppSlice;
  readonly home: HomeState;
  /** Its booking: the chosen fares', until the next search. A second one: whose flights change, until the next change. */
  readonly search: SearchState;
  /** Its booking: the travellers', on the way to the payment and after it, until their pages close. */
  readonly booking: BookingPageState;
  /** Its booking: what is added to, until the add-ons close. */
  readonly addons: AddonsState;
  /** Its booking: the trip looked up last, until the next look-up. */
  readonly trips: TripsState;
  readonly profile: ProfileState;
  /** Its booking: what is paid, until the payment closes. */
  readonly prePayment?: PrePaymentState;
  /** Its booking: the one looked up last to check in, until the next look-up. */
  readonly checkin?: CheckinState;
  readonly 'flight-status'?: FlightStatusState;
  readonly nameCorrection?: NameCorrectionState;
}
