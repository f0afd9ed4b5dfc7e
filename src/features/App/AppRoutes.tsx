import { Suspense, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { matchPath, Navigate, Route, Routes, useLocation } from 'react-router';
import { lazyScreen, preloadWhenIdle } from '#/components/lazyScreen';
import { NoMatch } from '#/shared/NoMatch';
import { PageLoader } from '#/shared/PageLoader';
import { selectFeatureConfig } from './model/selectors';

const screens = {
  '/': lazyScreen(() => import('#/features/Home')),
  '/search/*': lazyScreen(() => import('#/features/SearchPage')),
  '/games/:gameid?/:flow?': lazyScreen(() => import('#/features/Games')),
  '/booking/prepayment': lazyScreen(() => import('#/features/PrePayment')),
  '/booking/*': lazyScreen(() => import('#/features/BookingPage')),
  '/checkin/*': lazyScreen(() => import('#/features/WebCheckIn')),
  '/trips/*': lazyScreen(() => import('#/features/Trips')),
  '/flight-status/*': lazyScreen(() => import('#/features/FlightStatus')),
  '/profile/*': lazyScreen(() => import('#/features/Profile')),
  '/countrySelection': lazyScreen(() => import('./CountrySelection')),
  '/externalBooking': lazyScreen(() => import('./ExternalBooking')),
};
const NameCorrection = lazyScreen(() => import('#/features/NameCorrection'));

/** Pages of the airline's old site, which bookmarks still name. */
const OLD_PAGE = /^\/([^/]+\/)?[^/]*\.aspx$/;

const findScreen = (path: string) => Object.entries(screens).find(([pattern]) => matchPath(pattern, path)) ?? [];

/** So that the screen of a path opens without its loader. */
export const preloadScreen = (path: string) => findScreen(path)[1]?.preload();

/** Where most travellers go on to. */
const nextScreens: { readonly [pattern: string]: readonly (keyof typeof screens)[] | undefined } = {
  '/': ['/search/*', '/trips/*', '/checkin/*', '/flight-status/*'],
  '/search/*': ['/booking/*'],
  '/booking/*': ['/booking/prepayment'],
  '/checkin/*': ['/booking/prepayment'],
  '/trips/*': ['/booking/prepayment'],
};

export function AppRoutes() {
  const { pathname } = useLocation();
  const { disableNameCorrection } = useSelector(selectFeatureConfig);
  const [pattern = ''] = findScreen(pathname);
  const next = nextScreens[pattern];

  useEffect(() => preloadWhenIdle((next ?? []).map((path) => screens[path])), [next]);

  if (OLD_PAGE.test(pathname)) return <Navigate to="/" replace />;

  // Of its own for each screen: while the next one loads, React would only hide the last one, and then show it again
  // without the workers that its effects had ended.
  return (
    <Suspense key={pattern} fallback={<PageLoader />}>
      <Routes>
        {Object.entries(screens).map(([path, Screen]) => (
          <Route key={path} path={path} element={<Screen />} />
        ))}
        {!disableNameCorrection && <Route path="/nameCorrection" element={<NameCorrection />} />}
        <Route path="*" element={<NoMatch />} />
      </Routes>
    </Suspense>
  );
}
