import { useDispatch, useSelector } from 'react-redux';
import { AppBlock } from './AppBlock';
import { AppUpdate } from './AppUpdate';
import { hideAppUpdate } from './model/actions';
import type { BlockingScreen } from './model/rules/blockingScreen';
import { selectMetaInfo } from './model/selectors';
import { ServerDown } from './ServerDown';
import { ServerUpgrade } from './ServerUpgrade';

export default function BlockingScreens({ screen }: { screen: Exclude<BlockingScreen, 'splash'> }) {
  const dispatch = useDispatch();
  const metaInfo = useSelector(selectMetaInfo);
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
