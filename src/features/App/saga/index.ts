import { takeLatest, takeLeading } from 'typed-redux-saga';
import { FETCH_BANNERS } from '#/features/Home/model/constants';
import * as types from '../model/constants';
import { fetchBanners } from './banners';
import * as localSync from './localSync';
import * as member from './member';
import { forgetNetworkError, recoveries } from './networkError';
import * as session from './session';
import * as sessionEnd from './sessionEnd';
import * as settings from './settings';
import * as stations from './stations';

/** Runs as long as the app. A newer action ends the worker of the one before, but for what may not be done twice. */
export function* appSaga() {
  yield* takeLatest(types.AUTHENTICATE_TOKEN, session.authenticateToken);
  yield* takeLatest(types.AUTHENTICATE_TOKEN_SUCCESS, sessionEnd.watchInactivity);
  yield* takeLatest(sessionEnd.endedSessions(), sessionEnd.tellSessionEnd);
  yield* takeLatest(recoveries(), forgetNetworkError);
  yield* takeLatest(session.otherTabs(), session.followOtherTab);
  yield* takeLatest(sessionEnd.usesInOtherTabs(), sessionEnd.endWarning);
  yield* takeLatest(types.GET_CURRENT_USER_INFO, member.getCurrentUserInfo);
  yield* takeLeading(types.LOGOUT_CURRENT_USER, member.logoutCurrentUser);
  yield* takeLeading(types.ENABLE_TARLA_CLUB, member.enableTarlaClub);

  yield* takeLatest(types.FETCH_FEATURE_CONFIG, settings.fetchFeatureConfig);
  yield* takeLatest(types.FETCH_META_INFO, settings.fetchMetaInfo);
  yield* takeLatest(types.FETCH_MEALS_META_INFO, settings.fetchMealsMetaInfo);

  yield* takeLatest(FETCH_BANNERS, fetchBanners);
  yield* takeLatest(types.FETCH_STATIONS, stations.fetchStations);
  yield* takeLatest(types.FETCH_NEAREST_AIRPORT, stations.fetchNearestAirport);
  yield* takeLatest([types.SET_TRIP_SOURCE, types.FLIP_STATIONS, types.SET_SEARCH_PARAMS], stations.fetchMarkets);

  yield* takeLatest(types.SYNC_LOCAL_STORAGE_HOME, localSync.syncLocalStorage);
  yield* takeLatest(types.SET_NEW_EXP_MODAL, localSync.storeNewExpModalKey);
  yield* takeLatest(types.SET_TRIP_SOURCE, localSync.storeTripSource);
  yield* takeLatest(types.SET_TRIP_DESTINATION, localSync.storeTripDestination);
  yield* takeLatest(types.FLIP_STATIONS, localSync.storeStations);
  yield* takeLatest(types.SET_DATES, localSync.storeTripDates);
  yield* takeLatest(types.SET_MODIFY_DROWER_STATE, localSync.storeTrip);
  yield* takeLatest(types.SET_TRAVELLING_TYPE, localSync.forgetTripDates);
  yield* takeLatest(types.STORE_RECENT_SEARCH, localSync.storeRecentSearch);
}
