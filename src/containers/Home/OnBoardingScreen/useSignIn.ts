/*
 * Joins the shared sign-in entries to what a submit does here. The login data goes to analytics,
 * then logUserIn is dispatched, and the click is tracked without waiting for the outcome. Leaving
 * toggles the guest setting, while a failure goes back to the entries through onFailure.
 */
import { useDispatch } from 'react-redux';
import { useSignInEntries } from '#/AppComponents/SignInForm/useSignInEntries';
import { toggleContinueAsGuest } from '#/containers/App/model/actions';
import { logUserIn } from '#/containers/Profile/model/logUserIn';
import { trackClickEventOnHomePage, updateDigitalDataWithParamsUtilFunction } from '../model/clickAnalytics';

export function useSignIn() {
  const dispatch = useDispatch();
  return useSignInEntries((loginData, onFailure) => {
    updateDigitalDataWithParamsUtilFunction({
      adobeEvent: 'Onboarding Page - Login',
      data: { trpBkngMobile: loginData.username },
    });
    dispatch(logUserIn(loginData, { onLeave: () => dispatch(toggleContinueAsGuest()), onFailure }));
    trackClickEventOnHomePage('Onboarding Sign In');
  });
}
