/*
 * Returns a press handler that picks where signing up leads, from the feature config, the club's
 * address and the page the visitor came from.
 */
import { useContext } from 'react';
import { useDispatch } from 'react-redux';
import { addError } from '#/features/App/model/actions';
import { navigation } from '#/platform/navigation';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import { signUpsClosed } from '../model/notices';
import { currentSignIn } from '../model/signInFlow';

const PAYMENT = '/booking/prepayment';

/** New members join on the club's own site, but who is about to pay stays in the app. */
export function useSignUp() {
  const dispatch = useDispatch();
  const { disablePrepaymentLoyalty, disableTarlaClubDashboard } = useContext(FeatureConfigContext);
  const { tarlaClubUrl } = useContext(MetaInfoContext);

  return () => {
    const signIn = currentSignIn();
    // The order matters: closed sign-ups stop payers too, and payers are caught before the club's
    // site is considered. Without a club address, or with its dashboard off, the app's own form is
    // the fallback.
    if (disablePrepaymentLoyalty) dispatch(addError(signUpsClosed));
    else if (signIn.backLink === PAYMENT) navigation.push('/profile/sign-up', { ...signIn, redirectTo: PAYMENT });
    else if (disableTarlaClubDashboard || !tarlaClubUrl) navigation.push('/profile/sign-up', signIn);
    else navigation.push('/#profile-webview', { header: 'Sign Up', webviewUrl: `${tarlaClubUrl}/signup` });
  };
}
