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
  readonly search: SearchState;
  readonly booking: BookingPageState;
  readonly addons: AddonsState;
  readonly trips: TripsState;
  readonly profile: ProfileState;
  readonly prePayment?: PrePaymentState;
  readonly checkin?: CheckinState;
  readonly 'flight-status'?: FlightStatusState;
  readonly nameCorrection?: NameCorrectionState;
}
