/*
 * Gives the store its state before anything is loaded: built-in settings, an empty one-way search
 * and no member. Several values are shared objects, so a reducer must replace them and never
 * change them in place.
 */
import type { SearchParams } from '#/types/search';
import { defaultFeatureConfig } from '#/utils/config/defaultFeatureConfig';
import { defaultMetaInfo } from '#/utils/config/defaultMetaInfo';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { EMPTY } from '#/utils/empty';
import { trip } from '#/utils/trip';
import { ONE_WAY_TRIP, ONWARD_JOURNEY } from '#/utils/tripTypes';
import {
  DEFAULT_ADULT_COUNT,
  DEFAULT_CHILD_COUNT,
  DEFAULT_INFANT_COUNT,
  DEFAULT_SR_CITIZEN_COUNT,
  TRIP,
} from './constants';
import type { AppSlice } from './types';

/**
 * The departure date is reckoned once, when the module loads, and an app left open overnight keeps
 * it here. The empty `returnDate` goes with the one-way trip.
 */
export const defaultSearchParams: SearchParams = {
  origin: TRIP.ORIGIN,
  destination: TRIP.DESTINATION,
  onWardDate: trip.getDepartureDate(),
  returnDate: '',
  pax: {
    adult: DEFAULT_ADULT_COUNT,
    child: DEFAULT_CHILD_COUNT,
    infant: DEFAULT_INFANT_COUNT,
    srCitizen: DEFAULT_SR_CITIZEN_COUNT,
  },
  tripType: ONE_WAY_TRIP,
  redirectTo: '/',
  isChanged: false,
  flow: '',
  category: '',
  highlightedDateType: ONWARD_JOURNEY,
  specialCategory: '',
};

/**
 * `loading` has no key for the settings yet, so `loading.featureConfig` is undefined at first, not
 * false. `sessionEndTime` is null while no end is known, which differs from 0, a session that is
 * over. An empty `stations` means not loaded yet unless `haveStationsFailed` is set.
 */
export const initialState: AppSlice = {
  loading: { getUserInfo: false, tarlaClub: false, logout: false, getStations: false, markets: false },
  error: false,
  authorizationToken: { value: null, isAuthenticated: false },
  currentUserInfo: EMPTY,
  isLoggedIn: false,
  userTokenDetails: EMPTY,
  featureConfig: defaultFeatureConfig,
  metaInfo: defaultMetaInfo,
  mealsmetaInfo: defaultMetaInfo,
  isLogOutDoubtful: false,
  sessionTimer: { isOn: false, sessionEndTime: null },
  newUser: {
    contactDetails: {
      title: 'MR',
      firstName: '',
      lastName: '',
      countryDetails: defaultCountryInfo,
      mobileNumber: '',
      emailAddress: '',
      userName: '91',
      password: '',
      confirmPassword: '',
      dateOfBirth: new Date('1993-06-01'),
      panCard: '',
    },
  },
  errorList: [],
  wrapErrorInModal: false,
  showNewExpModal: true,
  showSplashScreen: true,
  hideAppUpdate: false,
  resetPasswordActive: false,
  searchParams: defaultSearchParams,
  stations: [],
  haveStationsFailed: false,
  recentSearch: [],
  popularStations: [],
  nearestAirports: EMPTY,
  markets: [],
  continueAsGuest: false,
  modifyDrawerState: false,
  isSpecialCatTnCAgreed: false,
};
