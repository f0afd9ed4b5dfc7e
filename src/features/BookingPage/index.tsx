import { Suspense, useEffect } from 'react';
import { matchPath, Route, Routes, useLocation } from 'react-router';
import { lazyScreen, preloadWhenIdle } from '#/components/lazyScreen';
import { navigation } from '#/platform/navigation';
import { FeatureState } from '#/shared/FeatureState';
import { Loader } from '#/shared/Loader';
import { BookingAddons } from './BookingAddons';
import { BookingVisit } from './BookingVisit';
import { bookingPageReducer } from './model/reducer';
import { isConfirmationPage } from './model/steps';
import { BookingSaga } from './saga';

const Confirmation = lazyScreen(() => import('./Confirmation'));
const AddPassenger = lazyScreen(() => import('./AddPassenger'));
const EditPassenger = lazyScreen(() => import('./EditPassenger'));
const Infants = lazyScreen(() => import('./Infants'));
const PassengerInfo = lazyScreen(() => import('./PassengerInfo'));

// Also where this is loaded ahead, from the flights. An address that names another page loads that one first.
preloadWhenIdle([PassengerInfo]);

/** As travellers come to them, and so loaded ahead. The last one shows for every address that has no page of its own. */
const pages = {
  'editTraveller/*': EditPassenger,
  addTraveller: AddPassenger,
  'infants/*': Infants,
  'addons/*': BookingAddons,
  'confirmation/*': Confirmation,
  '*': PassengerInfo,
};

function preloadPages() {
  const { pathname } = navigation.location();
  const [, shown] = Object.entries(pages).find(([path]) => matchPath(`/booking/${path}`, pathname)) ?? [];
  shown?.preload();
  return preloadWhenIdle(Object.values(pages));
}

/** The steps from the chosen flights to the payment, and the booking after it. */
export default function BookingPage() {
  const isConfirmation = isConfirmationPage(useLocation().pathname);
  // While the booking loads.
  useEffect(preloadPages, []);

  return (
    <FeatureState name="booking" reducer={bookingPageReducer} saga={BookingSaga}>
      {/* The steps and the confirmation may belong to different bookings. */}
      <BookingVisit key={String(isConfirmation)}>
        <Suspense fallback={<Loader />}>
          <Routes>
            {Object.entries(pages).map(([path, Page]) => (
              <Route key={path} path={path} element={<Page />} />
            ))}
          </Routes>
        </Suspense>
      </BookingVisit>
    </FeatureState>
  );
}
