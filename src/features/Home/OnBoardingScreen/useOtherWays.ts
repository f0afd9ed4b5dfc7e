/*
 * Gives the greeting page its handlers for going on as a guest, signing up and resetting the
 * password. Each reports or navigates as needed and then dispatches the same action to enter as a
 * guest.
 */
import { useContext } from 'react';
import { useDispatch } from 'react-redux';
import { addError, toggleContinueAsGuest } from '#/features/App/model/actions';
import { signUpsClosed } from '#/features/Profile/model/notices';
import { currentSignIn } from '#/features/Profile/model/signInFlow';
import { navigation } from '#/platform/navigation';
import { FeatureConfigContext } from '#/utils/appContexts';
import { trackClickEventOnHomePage, updateDigitalDataWithParamsUtilFunction } from '../model/clickAnalytics';

/** The ways into the app without signing in. Each ends the greeting, after it has left for another page. */
export function useOtherWays() {
  const dispatch = useDispatch();
  const { disablePrepaymentLoyalty } = useContext(FeatureConfigContext);
  const enterAsGuest = () => dispatch(toggleContinueAsGuest());

  return {
    continueAsGuest: () => {
      updateDigitalDataWithParamsUtilFunction({ adobeEvent: 'Onboarding Page - Continue as Guest' });
      enterAsGuest();
      trackClickEventOnHomePage('Onboarding Guest');
    },
    signUp: () => {
      updateDigitalDataWithParamsUtilFunction({ adobeEvent: 'Onboarding Page - SignUp' });
      trackClickEventOnHomePage('Onboarding Sign Up');
      // With sign-ups closed, only an error is added. The early return skips both the navigation
      // and the guest action, so the greeting stays.
      if (disablePrepaymentLoyalty) {
        dispatch(addError(signUpsClosed));
        return;
      }
      // `backLink` comes after the spread, so '/' wins over a value of the same name in the
      // current sign-in.
      navigation.push('/profile/sign-up', { ...currentSignIn(), backLink: '/' });
      enterAsGuest();
    },
    resetPassword: () => {
      navigation.push('/profile/forgot-password', currentSignIn());
      enterAsGuest();
    },
  };
}
