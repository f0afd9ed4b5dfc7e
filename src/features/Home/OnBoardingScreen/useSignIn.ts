/*
 * Binds the sign-in entries to the login action and to the page's tracking.
 */
import { useDispatch } from 'react-redux';
import { toggleContinueAsGuest } from '#/features/App/model/actions';
import { logUserIn } from '#/features/Profile/model/logUserIn';
import { useSignInEntries } from '#/shared/SignInForm/useSignInEntries';
import { trackClickEventOnHomePage, updateDigitalDataWithParamsUtilFunction } from '../model/clickAnalytics';

export function useSignIn() {
  const dispatch = useDispatch();
  return useSignInEntries((loginData, onFailure) => {
    updateDigitalDataWithParamsUtilFunction({
      adobeEvent: 'Onboarding Page - Login',
      data: { trpBkngMobile: loginData.username },
    });
    // The greeting ends only when logUserIn calls `onLeave`. Nothing here awaits the outcome, so
    // the click below is counted for failed logins too.
    dispatch(logUserIn(loginData, { onLeave: () => dispatch(toggleContinueAsGuest()), onFailure }));
    trackClickEventOnHomePage('Onboarding Sign In');
  });
}
