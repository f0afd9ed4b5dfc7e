import { lazy, Suspense } from 'react';
import { useSelector } from 'react-redux';
import { Navigate, Route, Routes, useLocation } from 'react-router';
import { Loader } from '#/AppComponents/Loader';
import { NoMatch } from '#/AppComponents/NoMatch';
import { preloadable } from '#/utils/preloadable';
import { makeSelectFeatureConfig } from './model/selectors';

const Home = preloadable(() => import('#/containers/Home'));
const SearchPage = lazy(() => import('#/containers/SearchPage'));
const Games = lazy(() => import('#/containers/Games'));
const PrePayment = lazy(() => import('#/containers/PrePayment'));
const BookingPage = lazy(() => import('#/containers/BookingPage'));
const WebCheckIn = lazy(() => import('#/containers/WebCheckIn'));
const Trips = lazy(() => import('#/containers/Trips'));
const FlightStatus = lazy(() => import('#/containers/FlightStatus'));
const Profile = lazy(() => import('#/containers/Profile'));
const CountrySelection = lazy(() => import('./CountrySelection'));
const ExternalBooking = lazy(() => import('./ExternalBooking'));
const NameCorrection = lazy(() => import('#/containers/NameCorrection'));

const selectFeatureConfig = makeSelectFeatureConfig();

/** Pages of the airline's old site, which bookmarks still name. */
const OLD_PAGE = /^\/([^/]+\/)?[^/]*\.aspx$/;

/** Begins to load the home screen while the splash still shows. */
export const preloadHome = Home.preload;

export function AppRoutes() {
  const { pathname } = useLocation();
  const { disableNameCorrection } = useSelector(selectFeatureConfig);
  if (OLD_PAGE.test(pathname)) return <Navigate to="/" replace />;

  return (
    <Suspense fallback={<Loader />}>
      <Routes>
        <Route path="/" element={<Home />} />
        <Route path="/search/*" element={<SearchPage />} />
        <Route path="/games/:gameid?/:flow?" element={<Games />} />
        <Route path="/booking/prepayment" element={<PrePayment />} />
        <Route path="/booking/*" element={<BookingPage />} />
        <Route path="/checkin/*" element={<WebCheckIn />} />
        <Route path="/trips/*" element={<Trips />} />
        <Route path="/flight-status/*" element={<FlightStatus />} />
        <Route path="/profile/*" element={<Profile />} />
        <Route path="/countrySelection" element={<CountrySelection />} />
        <Route path="/externalBooking" element={<ExternalBooking />} />
        {!disableNameCorrection && <Route path="/nameCorrection" element={<NameCorrection />} />}
        <Route path="*" element={<NoMatch />} />
      </Routes>
    </Suspense>
  );
}
