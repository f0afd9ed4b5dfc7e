/*
 * Puts together the profile's pages, their routes and the state they work on. Profile hands the
 * reducer and the saga to FeatureState and renders the routes inside it. Most routes are wrapped
 * in a Guard with a rule that says who may enter, and the screens are loaded when they are first
 * shown. On mounting, the routes also ask for the member's data again, and a cover lies over the
 * pages while the session is changing.
 */
import { type ComponentType, lazy, Suspense, useEffect } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { Route, Routes } from 'react-router';
import { FeatureState } from '#/AppComponents/FeatureState';
import { Loader } from '#/AppComponents/Loader';
import { BusyCover } from '#/AppComponents/Loader/BusyCover';
import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';
import { getCurrentUserInfo } from '#/containers/App/model/actions';
import type { AppState } from '#/containers/App/model/appState';
import { Guard } from './Guard';
import { ProfilePageReduce } from './model/reducer';
import { selectIsSessionChanging } from './model/selectors';
import * as rules from './pageRules';
import { profileSaga } from './saga';

/**
 * Each screen is a chunk of its own that is fetched at its first render; until it arrives, the
 * Suspense below shows the loader.
 */
const SignIn = lazy(() => import('./SignIn'));
const ForgotPassword = lazy(() => import('./ForgotPassword'));
const ResetPassword = lazy(() => import('./ResetPassword'));
const SignUp = lazy(() => import('./SignUp'));
const EditProfile = lazy(() => import('./EditProfile'));

const ClubProfilePage = () => <UnbuiltPage name="TarlaClub Account" />;

/**
 * Called as a function and not used as a component, because Routes accepts only Route elements and
 * fragments as children. The key gives each path its own Guard; without it React could keep one
 * Guard, with its state, when the user moves from one guarded page to another.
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
  const store = useStore<AppState>();
  const dispatch = useDispatch();
  // Runs once per mount and reads the store without subscribing, so a later sign-in doesn't set it
  // off. The loading flag keeps it from sending a second request while one is under way.
  useEffect(() => {
    const { isLoggedIn, loading } = store.getState().app;
    if (isLoggedIn && !loading.getUserInfo) dispatch(getCurrentUserInfo());
  }, []);
}

function ProfileRoutes() {
  // The cover that uses this stands outside Suspense, so it can also be shown while a screen is
  // still loading.
  const isSessionChanging = useSelector(selectIsSessionChanging);
  useFreshMember();
  return (
    <>
      <Suspense fallback={<Loader />}>
        <Routes>
          {guarded('sign-in/*', SignIn, rules.signInPage)}
          {guarded('forgot-password/*', ForgotPassword, rules.forgotPasswordPage)}
          {guarded('reset-password', ResetPassword, rules.resetPasswordPage)}
          <Route path="sign-up/*" element={<SignUp />} />
          {guarded('edit', EditProfile, rules.memberPage)}
          {guarded('tarlaClub', ClubProfilePage, rules.memberPage)}
          <Route path="*" element={<UnbuiltPage name="Profile" />} />
        </Routes>
      </Suspense>
      <BusyCover isBusy={isSessionChanging} />
    </>
  );
}

export default function Profile() {
  return (
    <FeatureState name="profile" reducer={ProfilePageReduce} saga={profileSaga}>
      <ProfileRoutes />
    </FeatureState>
  );
}
