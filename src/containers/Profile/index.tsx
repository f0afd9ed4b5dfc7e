import { lazy, Suspense, useEffect } from 'react';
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
import { memberPage, signInPage } from './pageRules';

const SignIn = lazy(() => import('./SignIn'));

/** A member's points may have changed since the last visit. While the app starts, it asks by itself. */
function useFreshMember() {
  const store = useStore<AppState>();
  const dispatch = useDispatch();
  useEffect(() => {
    const { isLoggedIn, loading } = store.getState().app;
    if (isLoggedIn && !loading.getUserInfo) dispatch(getCurrentUserInfo());
  }, []);
}

function ProfileRoutes() {
  const isSessionChanging = useSelector(selectIsSessionChanging);
  useFreshMember();
  return (
    <>
      <Suspense fallback={<Loader />}>
        <Routes>
          <Route
            path="sign-in/*"
            element={
              <Guard key="sign-in" {...signInPage}>
                <SignIn />
              </Guard>
            }
          />
          <Route
            path="tarlaClub"
            element={
              <Guard key="tarlaClub" {...memberPage}>
                <UnbuiltPage name="TarlaClub Account" />
              </Guard>
            }
          />
          <Route path="*" element={<UnbuiltPage name="Profile" />} />
        </Routes>
      </Suspense>
      <BusyCover isBusy={isSessionChanging} />
    </>
  );
}

export default function Profile() {
  return (
    <FeatureState name="profile" reducer={ProfilePageReduce}>
      <ProfileRoutes />
    </FeatureState>
  );
}
