/*
 * Runs the app's start: it requests the session and three sets of settings, and ends the splash
 * screen once the settings have settled. The work happens once per mount, from a single reading of
 * the store. Later changes to the club setting are followed by `useClubSwitch`, which sends the
 * same kind of token request.
 */
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { Action } from 'redux';
import { terminatePaymentSdk } from '#/platform/paymentSdk';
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

const tokenRequest = (isLoggedIn: boolean, { disableTarlaClubAPI }: FeatureConfig) =>
  authenticateToken({ tokenAliveTime: TOKEN_WARNING_TIME, isLoggedIn, disableTarlaClubAPI });

/** Asks for the session and the settings, and ends the splash screen. */
export function useStartUp() {
  const store = useStore<AppState>();
  const dispatch = useDispatch();

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    // Turns an action into a promise by sending its callbacks along. It settles only when whoever
    // handles the action calls one of them.
    const fetchSettings = (fetch: (request: ConfigRequest) => Action) =>
      new Promise<number | undefined>((resolve, reject) => dispatch(fetch({ resolve, reject })));
    const endSplash = (time: number) => {
      timer = setTimeout(() => dispatch(setSplashScreen({ value: false })), time);
    };

    const state = store.getState();
    if (Platform.OS === 'android') {
      dispatch(fetchStations());
      import('#/utils/slangUtils').then(({ slangUtils }) => slangUtils.init());
    }
    dispatch(tokenRequest(selectIsLoggedIn(state), selectFeatureConfig(state)));
    // Results keep the order of the array, so the third, from `fetchMealsMetaInfo`, is the splash
    // time in milliseconds. An answer of 5000 waits 5000 more; 0 or undefined falls back to 3000,
    // as does a failure of any of the three.
    Promise.all([fetchFeatureConfig, fetchMetaInfo, fetchMealsMetaInfo].map(fetchSettings)).then(
      ([, , splashScreenTimeout]) => endSplash(splashScreenTimeout || SPLASH_TIME),
      () => endSplash(SPLASH_TIME),
    );

    return () => {
      clearTimeout(timer);
      terminatePaymentSdk();
    };
  }, []);

  useClubSwitch();
}

/** A member is signed out when the settings turn the club's services off. */
function useClubSwitch() {
  const dispatch = useDispatch();
  const featureConfig = useSelector(selectFeatureConfig);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const isClubOff = Boolean(featureConfig.disableTarlaClubAPI);

  // Runs again when either value changes. Once the member is signed out the condition is false, so
  // the request is not repeated.
  useEffect(() => {
    if (isClubOff && isLoggedIn) dispatch(tokenRequest(isLoggedIn, { disableTarlaClubAPI: true }));
  }, [isClubOff, isLoggedIn]);
}
