import { useEffect } from 'react';
import { Loader } from '#/AppComponents/Loader';
import { navigation } from '#/platform/navigation';
import { storageUtils } from '#/utils/storageUtils';

/** Another site may hand over a session, and name a page of this app to go on with. */
export function readHandover(search: string) {
  const query = new URLSearchParams(search);
  const redirectTo = query.get('redirectTo') ?? '';
  const isOwnPath = /^\/(?![/\\])[^\\]*$/.test(redirectTo);
  return { token: query.get('token'), path: isOwnPath ? redirectTo : '/' };
}

export default function ExternalBooking() {
  useEffect(() => {
    const { token, path } = readHandover(navigation.location().search);
    if (token) storageUtils.storeToken(token);
    // Replaced, so that the token does not stay in the history.
    navigation.replace(path);
  }, []);

  return <Loader title="Preparing Your Booking." />;
}
