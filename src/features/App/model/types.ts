import type { FeatureConfig, MealsMetaInfo, MetaInfo } from '#/types/config';
import type { CountryInfo } from '#/types/country';
import type { Maybe } from '#/types/maybe';
import type { SearchParams } from '#/types/search';
import type { StationRecord } from '#/types/station';
import type { StoredUserDetails, UserInfo } from '#/types/user';
import type { ErrorItem } from '#/utils/errorItem';

export interface Loading {
  readonly getUserInfo: boolean;
  readonly tarlaClub: boolean;
  readonly logout: boolean;
  readonly getStations: boolean;
  readonly markets: boolean;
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
  readonly dateOfBirth: Date;
  readonly panCard: string;
}

/** What the device holds of the session; the loyalty club's pages know the member by it. */
export interface UserTokenDetails {
  readonly userToken?: StoredUserDetails | null;
  readonly authToken?: string | null;
}

export interface SessionTimer {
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
  readonly featureConfig: FeatureConfig;
  readonly metaInfo: MetaInfo;
  readonly mealsmetaInfo: MealsMetaInfo;
  readonly sessionTimer: SessionTimer;
  /** A payment isn't settled: the member is asked before they leave. */
  readonly isLogOutDoubtful: boolean;
  readonly newUser: { readonly contactDetails: ContactDetails };
  readonly errorList: readonly ErrorItem[];
  readonly wrapErrorInModal: boolean;
  readonly showNewExpModal: boolean;
  readonly showSplashScreen: boolean;
  readonly hideAppUpdate: boolean;
  readonly resetPasswordActive: boolean;
  readonly searchParams: SearchParams;
  readonly stations: readonly StationRecord[];
  readonly haveStationsFailed: boolean;
  /** Newest first. */
  readonly recentSearch: readonly SearchParams[];
  readonly popularStations: readonly StationRecord[];
  /** The one airport nearest to the device. */
  readonly nearestAirports: Maybe<StationRecord>;
  /** The stations served from the chosen origin. */
  readonly markets: readonly StationRecord[];
  readonly continueAsGuest: boolean;
  readonly modifyDrawerState: boolean;
  readonly isSpecialCatTnCAgreed: boolean;
}

/** What a sign-in screen learns once its request has succeeded. */
export interface SignInResult {
  readonly isResetPassword: true;
  readonly username?: string;
}

export interface TokenRequest {
  /** Makes the request a sign-in. */
  readonly username?: string;
  readonly password?: string;
  readonly signInType?: 'mobile' | 'email';
  /** Milliseconds without a request to the backend before the session warning. */
  readonly tokenAliveTime?: number;
  /** The session still holds: a refusal leaves it, and its member, as they are. */
  readonly isAhead?: boolean;
  /** Load the member even when the device holds none. */
  readonly isLoggedIn?: boolean;
  /** Leave the loading flags and the member alone. */
  readonly refreshTokenSilently?: boolean;
  /** The club's services are off: a stored member is signed out. */
  readonly disableTarlaClubAPI?: boolean;
  readonly resolve?: (result?: SignInResult) => void;
  readonly reject?: () => void;
}

export interface LogoutRequest {
  /** The member knows of a payment that isn't settled, or isn't asked. */
  readonly isSure?: boolean;
}

export interface ConfigRequest {
  /** Gets the splash time that the backend's copy names. */
  readonly resolve?: (splashScreenTimeout?: number) => void;
  readonly reject?: () => void;
}

export interface NewUserDetails {
  readonly title: string;
  readonly first: string;
  readonly last: string;
  readonly dateOfBirth: string;
}

/** Codes from the home page's address. */
export interface StationQuery {
  readonly origin?: string;
  readonly destination?: string;
  readonly currency?: string;
}
