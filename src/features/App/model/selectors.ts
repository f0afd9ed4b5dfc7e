import { createSelector } from 'reselect';
import { filterStationsForWeb } from '#/utils/filterStationsForWeb';
import type { AppState } from './appState';

export const selectApp = (state: AppState) => state.app;

export const selectAppLoading = ({ app }: AppState) => app.loading;
export const selectErrorList = ({ app }: AppState) => app.errorList;
export const selectWrapErrorInModal = ({ app }: AppState) => app.wrapErrorInModal;

export const selectAuthorization = ({ app }: AppState) => app.authorizationToken;
export const selectIsLogOutDoubtful = ({ app }: AppState) => app.isLogOutDoubtful;
export const selectUserTokenDetails = ({ app }: AppState) => app.userTokenDetails;
export const selectSessionTimer = ({ app }: AppState) => app.sessionTimer;
export const selectIsLoggedIn = ({ app }: AppState) => app.isLoggedIn;
export const selectIsGuest = ({ app }: AppState) => app.continueAsGuest;
export const selectCurrentUserInfo = ({ app }: AppState) => app.currentUserInfo;
export const selectNewUser = ({ app }: AppState) => app.newUser;

export const selectFeatureConfig = ({ app }: AppState) => app.featureConfig;
export const selectMetaInfo = ({ app }: AppState) => app.metaInfo;
export const selectMealsMetaInfo = ({ app }: AppState) => app.mealsmetaInfo;
export const selectShowNewExpModal = ({ app }: AppState) => app.showNewExpModal;

export const selectStations = ({ app }: AppState) => app.stations;
export const selectPopularStations = ({ app }: AppState) => app.popularStations;
/** The stations, and those served from the chosen origin, under the tabs "India" and "International". */
export const selectStationsForWeb = createSelector([selectStations], filterStationsForWeb);
export const selectMarkets = createSelector([({ app }: AppState) => app.markets], filterStationsForWeb);

export const selectSearchParams = ({ app }: AppState) => app.searchParams;
export const selectRecentSearches = ({ app }: AppState) => app.recentSearch;
export const selectIsDrawerOpen = ({ app }: AppState) => app.modifyDrawerState;
export const selectIsSpecialCatTnCAgreed = ({ app }: AppState) => app.isSpecialCatTnCAgreed;
