import { lazy, Suspense } from 'react';
import { Platform } from 'react-native';
import { FeatureState } from '#/AppComponents/FeatureState';
import { Loader, LoaderIOS } from '#/AppComponents/Loader';
import { HomeScreen } from './HomeScreen';
import { homeReducer } from './model/reducer';
import { homeSaga } from './saga';
import { useArrival } from './useArrival';
import { useHomeView } from './useHomeView';

const OnBoardingScreen = lazy(() => import('./OnBoardingScreen'));

function HomeRoute() {
  const view = useHomeView();
  useArrival();

  switch (view) {
    case 'nothing':
      return null;
    case 'loader':
      return Platform.OS === 'ios' ? <LoaderIOS /> : <Loader />;
    case 'onBoarding':
      return (
        <Suspense>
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
