import { useEffect } from 'react';
import { Platform } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useLocation } from 'react-router';
import type { Action, Store } from 'redux';
import { fetchBanners } from '#/features/Home/model/actions';
import { navigation } from '#/platform/navigation';
import type { FeatureConfig } from '#/types/config';
import {
  authenticateToken,
  fetchFeatureConfig,
  fetchMealsMetaInfo,
  fetchMetaInfo,
  fetchStations,
  setSplashScreen,
} from './model/actions';
import type { AppState } from './model/appState';
import { TOKEN_WARNING_TIME } from './model/constants';
import { selectFeatureConfig, selectIsLoggedIn } from './model/selectors';
import type { ConfigRequest } from './model/types';

const SPLASH_TIME = 3000;
/** How long the first page waits for the settings. The built-in ones hold until they come. */
const PATIENCE = 5000;

const tokenRequest = (isLoggedIn: boolean, { disableTarlaClubAPI }: FeatureConfig) =>
  authenticateToken({ tokenAliveTime: TOKEN_WARNING_TIME, isLoggedIn, disableTarlaClubAPI });

/** Asks for the session and the settings while the first page is still being drawn, and ends the splash screen. */
export function startUp({ dispatch, getState }: Store<AppState>) {
  const fetchSettings = (fetch: (request: ConfigRequest) => Action) =>
    new Promise<number | undefined>((resolve, reject) => dispatch(fetch({ resolve, reject })));
  const endSplash = (time: number) => setTimeout(() => dispatch(setSplashScreen({ value: false })), time);

  if (Platform.OS === 'android') {
    dispatch(fetchStations());
    import('#/utils/slangUtils').then(({ slangUtils }) => slangUtils.init());
  }
  if (navigation.location().pathname === '/') dispatch(fetchBanners());
  dispatch(tokenRequest(selectIsLoggedIn(getState()), selectFeatureConfig(getState())));
  const patience = endSplash(PATIENCE);
  Promise.all([fetchFeatureConfig, fetchMetaInfo, fetchMealsMetaInfo].map(fetchSettings))
    .then(
      ([, , splashScreenTimeout]) => endSplash(splashScreenTimeout || SPLASH_TIME),
      () => endSplash(SPLASH_TIME),
    )
    .finally(() => clearTimeout(patience));
}

/**
 * A member is signed out when the settings turn the club's services off: whoever is paying, once their trip is booked and
 * they are back on the home page.
 */
export function useClubSwitch() {
  const dispatch = useDispatch();
  const featureConfig = useSelector(selectFeatureConfig);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const isClubOff = Boolean(featureConfig.disableTarlaClubAPI);
  const isHome = useLocation().pathname === '/';

  useEffect(() => {
    if (isClubOff && isLoggedIn) dispatch(tokenRequest(isLoggedIn, { disableTarlaClubAPI: true }));
  }, [isClubOff, isLoggedIn, isHome]);
}
