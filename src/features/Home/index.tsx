import { Suspense } from 'react';
import { Dimensions, Platform } from 'react-native';
import { useLocation } from 'react-router';
import { lazyScreen } from '#/components/lazyScreen';
import { isFirstPage } from '#/platform/navigation';
import { FeatureState } from '#/shared/FeatureState';
import { Loader } from '#/shared/Loader';
import { PageLoader } from '#/shared/PageLoader';
import { SplashScreen } from '#/shared/SplashScreen';
import { screenDimsOf } from '#/utils/ScreenDimsContext';
import { storageUtils } from '#/utils/storageUtils';
import { HomeScreen } from './HomeScreen';
import { homeReducer } from './model/reducer';
import { homeSaga } from './saga';
import { useArrival } from './useArrival';
import { useHomeView } from './useHomeView';

const OnBoardingScreen = lazyScreen(() => import('./OnBoardingScreen'));

/** While the splash still shows, newcomers with a phone get the greeting that comes after it. */
async function preloadGreeting() {
  if (Platform.OS !== 'web' || screenDimsOf(Dimensions.get('window')).isDesktop) return;
  const wasHere = (await storageUtils.syncContinueAsGuestFlag()) || (await storageUtils.retrieveUserDetails());
  if (!wasHere) OnBoardingScreen.preload();
}

preloadGreeting();

function HomeRoute() {
  const view = useHomeView();
  const isStart = isFirstPage(useLocation());
  useArrival();

  switch (view) {
    case 'nothing':
      return isStart ? <SplashScreen /> : null;
    case 'loader':
      return <Loader />;
    case 'onBoarding':
      return (
        <Suspense fallback={<PageLoader />}>
          <OnBoardingScreen />
        </Suspense>
      );
    case 'home':
      return <HomeScreen />;
  }
}

export default function Home() {
  return (
    <FeatureState name="home" reducer={homeReducer} saga={homeSaga}>
      <HomeRoute />
    </FeatureState>
  );
}
