import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AppBlock } from './AppBlock';
import { AppUpdate } from './AppUpdate';
import { fetchFeatureConfig, fetchMetaInfo, hideAppUpdate } from './model/actions';
import type { BlockingScreen } from './model/rules/blockingScreen';
import { selectMetaInfo } from './model/selectors';
import { ServerDown } from './ServerDown';
import { ServerUpgrade } from './ServerUpgrade';

/** A phone keeps the page in the background, also when what it tells of is over. */
function useNewSettings() {
  const dispatch = useDispatch();
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      dispatch(fetchFeatureConfig());
      dispatch(fetchMetaInfo());
    });
    return () => subscription.remove();
  }, []);
}

export default function BlockingScreens({ screen }: { screen: Exclude<BlockingScreen, 'splash'> }) {
  const dispatch = useDispatch();
  const metaInfo = useSelector(selectMetaInfo);
  useNewSettings();
  switch (screen) {
    case 'update':
      return <AppUpdate hideAppUpdate={() => dispatch(hideAppUpdate())} />;
    case 'maintenance':
      return <AppBlock />;
    case 'serverUpgrade':
      return <ServerUpgrade metaInfo={metaInfo} />;
    case 'serverDown':
      return <ServerDown />;
  }
}
