import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { CButton } from '#/components/CButton';
import { isAnybodyAtBank } from '#/features/PrePayment/model/findUnfinishedPayment';
import { navigation } from '#/platform/navigation';
import { BookingNotice } from '#/shared/BookingNotice';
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

const PAUSE = 5000;

/** The session that is handed over takes the place of this one in all tabs: a payment in one of them comes first. */
export default function ExternalBooking() {
  const dispatch = useDispatch();
  const [isPaying, setPaying] = useState(false);

  useEffect(() => {
    const { token, path } = readHandover(navigation.location().search);
    let isOpen = true;
    let timer: ReturnType<typeof setTimeout>;
    // Replaced, so that the token does not stay in the history.
    const goOn = () => isOpen && navigation.replace(path);
    const follow = async () => {
      const mustWait = await isAnybodyAtBank();
      if (!isOpen) return;
      setPaying(mustWait);
      if (mustWait) timer = setTimeout(follow, PAUSE);
      else if (token) {
        storageUtils.storeToken(token);
        dispatch(authenticateToken({ refreshTokenSilently: true, resolve: goOn, reject: goOn }));
      }
    };
    if (token) follow();
    else goOn();
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, []);

  if (!isPaying) return <Loader title="Preparing Your Booking." />;
  return (
    <BookingNotice
      title="Your booking"
      text="You are still paying for another trip. As soon as that one is booked, this page goes on by itself."
    >
      <CButton actionText="Go to Home" onPress={() => navigation.replace('/')} />
    </BookingNotice>
  );
}
