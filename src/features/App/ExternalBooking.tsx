import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { navigation } from '#/platform/navigation';
import { Loader } from '#/shared/Loader';
import { queryParams } from '#/utils/queryParams';
import { storageUtils } from '#/utils/storageUtils';
import { authenticateToken } from './model/actions';

/** Another site may hand over a session, and name a page of this app to go on with. */
export function readHandover(search: string) {
  const { token = '', redirectTo = '' } = queryParams(search);
  const fitsHeader = /^[\x21-\x7e]+$/.test(token);
  const isOwnPath = /^\/(?![/\\])[^\\]*$/.test(redirectTo);
  return { token: fitsHeader ? token : undefined, path: isOwnPath ? redirectTo : '/' };
}

export default function ExternalBooking() {
  const dispatch = useDispatch();

  useEffect(() => {
    const { token, path } = readHandover(navigation.location().search);
    let isOpen = true;
    // Replaced, so that the token does not stay in the history.
    const goOn = () => isOpen && navigation.replace(path);
    if (token) {
      storageUtils.storeToken(token);
      dispatch(authenticateToken({ refreshTokenSilently: true, resolve: goOn, reject: goOn }));
    } else {
      goOn();
    }
    return () => {
      isOpen = false;
    };
  }, []);

  return <Loader title="Preparing Your Booking." />;
}
