/*
 * Describes the state that the app shares between its containers: session, settings, stations,
 * search and a few display flags. `AppSlice` gathers the smaller types here, and reducers, sagas
 * and selectors agree on its shape. All fields are readonly, so a change means a new object, which
 * is also how selectors notice it.
 */
import type { FeatureConfig, MealsMetaInfo, MetaInfo } from '#/types/config';
import type { CountryInfo } from '#/types/country';
import type { Maybe } from '#/types/maybe';
import type { SearchParams } from '#/types/search';
import type { StationRecord } from '#/types/station';
import type { StoredUserDetails, UserInfo } from '#/types/user';
import type { ErrorItem } from '#/utils/errorItem';

/**
 * One flag for each kind of request. `markets` is also a condition: `fetchMarkets` returns at once
 * while it is false.
 */
export interface Loading {
  readonly getUserInfo: boolean;
  readonly tarlaClub: boolean;
  readonly logout: boolean;
  readonly getStations: boolean;
  readonly markets: boolean;
  /**
   * This flag and the next two may be absent, so test whether they are truthy rather than
   * comparing them with `false`.
   */
  readonly featureConfig?: boolean;
  readonly metaInfo?: boolean;
  readonly mealsmetaInfo?: boolean;
}

export interface ContactDetails {
  readonly title: string;
  readonly firstName: string;
  readonly lastName: string;
  readonly countryDetails: CountryInfo;
  readonly mobileNumber: string;
  readonly emailAddress: string;
  readonly userName: string;
  readonly password: string;
  readonly confirmPassword: string;
  /**
   * A `Date` does not survive JSON: it comes back as a string and has to be converted again.
   */
  readonly dateOfBirth: Date;
  readonly panCard: string;
}

/** What the device held before the last token request. */
export interface UserTokenDetails {
  readonly userToken?: StoredUserDetails | null;
  readonly authToken?: string | null;
}

export interface SessionTimer {
  /**
   * Kept apart from the end time, which may be null, so check both before calculating what is
   * left.
   */
  readonly isOn: boolean;
  /** Milliseconds since the epoch. */
  readonly sessionEndTime: number | null;
}

export interface AppSlice {
  readonly loading: Loading;
  readonly error: boolean;
  readonly authorizationToken: { readonly value: string | null; readonly isAuthenticated: boolean };
  readonly currentUserInfo: UserInfo;
  readonly isLoggedIn: boolean;
  readonly userTokenDetails: UserTokenDetails;
  readonly desktopLoginDrawerState: boolean;
  readonly featureConfig: FeatureConfig;
  readonly metaInfo: MetaInfo;
  readonly mealsmetaInfo: MealsMetaInfo;
  readonly sessionTimer: SessionTimer;
  readonly newUser: { readonly contactDetails: ContactDetails };
  readonly errorList: readonly ErrorItem[];
  readonly wrapErrorInModal: boolean;
  readonly showNewExpModal: boolean;
  readonly showSplashScreen: boolean;
  readonly hideAppUpdate: boolean;
  readonly resetPasswordActive: boolean;
  readonly searchParams: SearchParams;
  /**
   * Empty until the list has arrived; `fetchMarkets` takes an empty list as the sign to wait.
   */
  readonly stations: readonly StationRecord[];
  /** Newest first. */
  readonly recentSearch: readonly SearchParams[];
  /**
   * Picked by station code from the same answer that fills `stations`.
   */
  readonly popularStations: readonly StationRecord[];
  /** The one airport nearest to the device. */
  readonly nearestAirports: Maybe<StationRecord>;
  /** The stations served from the chosen origin. */
  readonly markets: readonly StationRecord[];
  readonly continueAsGuest: boolean;
  readonly successLabel: string;
  readonly modifyDrawerState: boolean;
  readonly isSpecialCatTnCAgreed: boolean;
}
