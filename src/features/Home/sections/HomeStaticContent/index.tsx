/*
 * Puts the contact and link sections in order and picks the first by the kind of user. The app
 * download is offered on the web only.
 */
import { Platform } from 'react-native';
import { useSelector } from 'react-redux';
import { selectCurrentUserInfo, selectIsLoggedIn } from '#/features/App/model/selectors';
import { AboutUs } from './AboutUs';
import { AppDownload } from './AppDownload';
import { ClubSupport } from './ClubSupport';
import { CustomerSupport } from './CustomerSupport';
import { FollowUs } from './FollowUs';
import { Reservations } from './Reservations';

const CLUB_MEMBER = 1;

/** The airline's contacts and links at the end of the home screen. */
export function HomeStaticContent() {
  const isLoggedIn = useSelector(selectIsLoggedIn);
  // The type is taken out before the login is checked, so the selector must return an object for
  // guests too.
  const { type } = useSelector(selectCurrentUserInfo);
  return (
    <>
      {isLoggedIn && type === CLUB_MEMBER ? <ClubSupport /> : <Reservations />}
      <CustomerSupport />
      <FollowUs />
      {Platform.OS === 'web' && <AppDownload />}
      <AboutUs />
    </>
  );
}
