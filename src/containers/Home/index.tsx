import { useLocation } from 'react-router';
import { FeatureState } from '#/utils/FeatureState';
import { HomeScreen } from './HomeScreen';
import { homeReducer } from './model/reducer';
import { useHomeOpening } from './SearchCard/useHomeOpening';
import { hasSubScreen, SubScreen } from './SubScreen';
import { homeSaga } from './saga';

function HomeRoute() {
  const { hash } = useLocation();
  useHomeOpening();
  return hasSubScreen(hash) ? <SubScreen hash={hash} /> : <HomeScreen />;
}

export default function Home() {
  return (
    <FeatureState name="home" reducer={homeReducer} saga={homeSaga}>
      <HomeRoute />
    </FeatureState>
  );
}
