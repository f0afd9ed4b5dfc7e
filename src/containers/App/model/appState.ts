import type { AddonsState } from '#/containers/Addons/model/types';
import type { BookingPageState } from '#/containers/BookingPage/model/types';
import type { FlightStatusState } from '#/containers/FlightStatus/model/types';
import type { HomeState } from '#/containers/Home/model/types';
import type { NameCorrectionState } from '#/containers/NameCorrection/model/types';
import type { PrePaymentState } from '#/containers/PrePayment/model/types';
import type { ProfileState } from '#/containers/Profile/model/types';
import type { SearchState } from '#/containers/SearchPage/model/types';
import type { TripsState } from '#/containers/Trips/model/types';
import type { CheckinState } from '#/containers/WebCheckIn/model/types';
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
