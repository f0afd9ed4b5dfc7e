/*
 * Reads single values out of the store for components and sagas. Most exports are factories:
 * calling one returns the selector, which then takes the state. Those that only look up a key hand
 * back the stored reference, while the two web lists derive a new value and therefore keep a memo.
 */
import { createSelector } from 'reselect';
import { filterStationsForWeb } from '#/utils/filterStationsForWeb';
import type { AppState } from './appState';
import type { AppSlice } from './types';

/**
 * The whole slice at once, for sagas that need several of its values from one reading.
 */
export const selectApp = (state: AppState) => state.app;

/**
 * The outer call fixes the key and the second makes the selector: `entry('loading')` is a factory,
 * `entry('loading')()` a selector, and applying that to the state gives `state.app.loading`.
 */
const entry =
  <K extends keyof AppSlice>(key: K) =>
  () =>
  (state: AppState) =>
    state.app[key];

export const makeSelectLoading = entry('loading');
export const makeSelectNewUser = entry('newUser');
export const makeSelectError = entry('error');
export const makeSelectAuthorization = entry('authorizationToken');
export const makeSelectCurrentUserInfo = entry('currentUserInfo');
export const makeSelectUserTokenDetails = entry('userTokenDetails');
export const makeSelectLoggedIn = entry('isLoggedIn');
export const makeSelectFeatureConfig = entry('featureConfig');
export const makeSelectSessionTimer = entry('sessionTimer');
export const makeSelectErrorList = entry('errorList');
export const makeSelectWrapErrorInModal = entry('wrapErrorInModal');
export const makeSelectShowNewExpModal = entry('showNewExpModal');
export const makeSelectShowSplashScreen = entry('showSplashScreen');
export const makeSelectHideAppUpdate = entry('hideAppUpdate');
export const makeSelectResetPasswordActive = entry('resetPasswordActive');
export const makeSelectMetaInfo = entry('metaInfo');
export const makeSelectMealsMetaInfo = entry('mealsmetaInfo');
export const makeSelectStations = entry('stations');
export const makeSelectPopularStations = entry('popularStations');
export const makeSelectSearchParams = entry('searchParams');
export const makeRecentSearch = entry('recentSearch');
export const makeDesktopLoginDrawerState = entry('desktopLoginDrawerState');
export const getContinueAsGuest = entry('continueAsGuest');
export const makeSelectSuccessLabel = entry('successLabel');
export const makeSelectModifyDrawerOpened = entry('modifyDrawerState');
export const makeSelectIsSpecialCatTnCAgreed = entry('isSpecialCatTnCAgreed');
export const makeNearByAirPort = entry('nearestAirports');

export const makeOriginStation = () => (state: AppState) => state.app.searchParams.origin;
export const makeSelectDestinationStation = () => (state: AppState) => state.app.searchParams.destination;

/** The stations, and those served from the chosen origin, under the tabs "India" and "International". */
export const makeSelectStationsForWeb = () => createSelector([makeSelectStations()], filterStationsForWeb);
/**
 * Each call builds a selector with a memo of its own, which recomputes when the `markets`
 * reference changes. Hold on to one selector between renders, or every call starts with an empty
 * memo.
 */
export const makeSelectMarkets = () => createSelector([entry('markets')()], filterStationsForWeb);

/**
 * This value lives in the add-ons' slice, not in `app`.
 */
export const makeSelectInsurenceTermsAndConditions = () => (state: AppState) =>
  state.addons.insuranceTermsAndConditions;
