import { useContext, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useSelector } from 'react-redux';
import { useLocation } from 'react-router';
import { selectIsGuest, selectIsLoggedIn } from '#/features/App/model/selectors';
import { FeatureConfigContext } from '#/utils/appContexts';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { storageUtils } from '#/utils/storageUtils';
import { COUNTRY_LIST_HASH } from './model/constants';
import { selectIsWaiting } from './model/selectors';

const onBoardingSwitch = Platform.select({
  android: 'disableOnBoardingScreenForAndroid',
  ios: 'disableOnBoardingScreenForIOS',
  default: 'disableOnBoardingScreenForPwa',
} as const);

/** Undefined until the device has answered: who was here before must not see the sign-in flash up. */
function useIsFirstVisit(isDesktop: boolean) {
  // A wide window that is made narrow is in use.
  const [isFirstVisit, setIsFirstVisit] = useState(isDesktop ? false : undefined);
  useEffect(() => {
    storageUtils.syncContinueAsGuestFlag().then((wasHere) => setIsFirstVisit((known) => known ?? !wasHere));
  }, []);
  return isFirstVisit;
}

/** What the route shows. Only newcomers to the mobile web site are asked to sign in first. */
export function useHomeView() {
  const { hash } = useLocation();
  const { isDesktop } = useContext(ScreenDimsContext);
  const featureConfig = useContext(FeatureConfigContext);
  const isWaiting = useSelector(selectIsWaiting);
  const isLoggedIn = useSelector(selectIsLoggedIn);
  const isGuest = useSelector(selectIsGuest);
  const isFirstVisit = useIsFirstVisit(isDesktop);

  if (featureConfig[onBoardingSwitch]) return isWaiting ? 'loader' : 'home';
  const isAtSubScreen = hash !== '' && hash !== COUNTRY_LIST_HASH;
  if (Platform.OS !== 'web' || isDesktop || isAtSubScreen || isLoggedIn || isGuest) return 'home';
  if (isFirstVisit === undefined) return 'nothing';
  return isFirstVisit ? 'onBoarding' : 'home';
}
