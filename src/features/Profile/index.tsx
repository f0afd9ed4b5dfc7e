/*
 * Serves the addresses under the profile and gives them their reducer and saga. Nothing but a
 * loader shows until it is known who is signed in; then the address picks a screen, most of them
 * behind a Guard with a rule from pageRules. Screens load on first use, with the same loader in
 * the meantime. While the session changes, a cover lies over the page instead of replacing it.
 */
import { type ComponentType, Suspense, useEffect, useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { Navigate, Route, Routes } from 'react-router';
import { lazyScreen } from '#/components/lazyScreen';
import { getCurrentUserInfo } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { FeatureState } from '#/shared/FeatureState';
import { BusyCover } from '#/shared/Loader/BusyCover';
import { NoMatch } from '#/shared/NoMatch';
import { PageLoader } from '#/shared/PageLoader';
import { Guard } from './Guard';
import { ProfilePageReduce } from './model/reducer';
import { selectIsMemberKnown, selectIsSessionChanging } from './model/selectors';
import * as rules from './pageRules';
import { profileSaga } from './saga';

const SignIn = lazyScreen(() => import('./SignIn'));
const ForgotPassword = lazyScreen(() => import('./ForgotPassword'));
const ResetPassword = lazyScreen(() => import('./ResetPassword'));
const SignUp = lazyScreen(() => import('./SignUp'));
const EditProfile = lazyScreen(() => import('./EditProfile'));
const UserInfoPage = lazyScreen(() => import('./UserInfoPage'));
const ClubProfilePage = lazyScreen(() => import('./ClubProfilePage'));
const VoucherList = lazyScreen(() => import('./Vouchers'));
const Transactions = lazyScreen(() => import('./Transactions'));
const ClaimedPnrStatus = lazyScreen(() => import('./ClaimedPnrStatus'));
const ContactUs = () => <Navigate to="/#contactUs" replace />;

/**
 * Called as a function and not used as a component, because Routes accepts nothing but Route
 * elements and fragments as children. The key gives each path a Guard of its own, so nothing one
 * Guard remembers is carried to the next page.
 */
const guarded = (path: string, Screen: ComponentType, rule: rules.PageRule) => (
  <Route
    path={path}
    element={
      <Guard key={path} {...rule}>
        <Screen />
      </Guard>
    }
  />
);

/** A member's points may have changed since the last visit. While the app starts, it asks by itself. */
function useFreshMember() {
  // Reads the state once on mount through the store; a selector would render the page again at
  // each change.
  const store = useStore<AppState>();
  const dispatch = useDispatch();
  useEffect(() => {
    const { isLoggedIn, loading } = store.getState().app;
    if (isLoggedIn && !loading.getUserInfo) dispatch(getCurrentUserInfo());
  }, []);
}

/** Whether the page knows, or has known, who is signed in. So it stays while somebody signs in or out. */
function useHasStarted() {
  const isMemberKnown = useSelector(selectIsMemberKnown);
  const [hasStarted, setHasStarted] = useState(isMemberKnown);
  // Setting state while rendering makes React render again before the children. The check on
  // hasStarted ends that after one round, and as nothing sets it back, a later log-out doesn't
  // bring the loader back.
  if (isMemberKnown && !hasStarted) setHasStarted(true);
  return hasStarted;
}

function ProfileRoutes() {
  const isSessionChanging = useSelector(selectIsSessionChanging);
  const hasStarted = useHasStarted();
  useFreshMember();
  // Stands after all hooks, whose order must not change between renders. The member is therefore
  // asked for even while the loader shows.
  if (!hasStarted) return <PageLoader />;
  return (
    <>
      <Suspense fallback={<PageLoader />}>
        <Routes>
          {guarded('sign-in/*', SignIn, rules.signInPage)}
          {guarded('forgot-password/*', ForgotPassword, rules.forgotPasswordPage)}
          {guarded('reset-password', ResetPassword, rules.resetPasswordPage)}
          <Route index element={<UserInfoPage />} />
          <Route path="sign-up/*" element={<SignUp />} />
          {guarded('edit', EditProfile, rules.memberPage)}
          {guarded('tarlaClub', ClubProfilePage, rules.memberPage)}
          {guarded('vouchers', VoucherList, rules.memberPage)}
          {guarded('transactions', Transactions, rules.memberPage)}
          {guarded('claimed-pnr-status', ClaimedPnrStatus, rules.memberPage)}
          <Route path="tarlaclub-assist" element={<ContactUs />} />
          <Route path="*" element={<NoMatch />} />
        </Routes>
      </Suspense>
      <BusyCover isBusy={isSessionChanging} />
    </>
  );
}

/**
 * The routes are a component of their own so that their hooks run inside FeatureState.
 */
export default function Profile() {
  return (
    <FeatureState name="profile" reducer={ProfilePageReduce} saga={profileSaga}>
      <ProfileRoutes />
    </FeatureState>
  );
}
