import { useContext } from 'react';
import { useDispatch } from 'react-redux';
import { syncLocalStorageHome } from '#/features/App/model/actions';
import { useBackButton } from '#/platform/backButton';
import { exitAlert } from '#/platform/exitAlert';
import { trackFirebaseEvent } from '#/utils/analytics/trackEvent';
import { MetaInfoContext } from '#/utils/appContexts';
import { storageUtils } from '#/utils/storageUtils';
import { useOnOpening } from '#/utils/useOnOpening';

/** What an earlier booking, payment or check-in left on the device must not reach the next one. */
function forgetEarlierFlow() {
  storageUtils.clearCheckinParams();
  storageUtils.clearJuspayOrderId();
}

/** Coming to the home screen from elsewhere starts anew, with the last search at hand. */
export function useArrival() {
  const dispatch = useDispatch();
  const { localStorageExpireTime } = useContext(MetaInfoContext);
  useBackButton(exitAlert);

  useOnOpening(() => {
    dispatch(syncLocalStorageHome({ expires: localStorageExpireTime }));
    forgetEarlierFlow();
    trackFirebaseEvent('home_screen');
  });
}
