import { lazy, Suspense } from 'react';
import { Route, Routes } from 'react-router';
import { FeatureState } from '#/AppComponents/FeatureState';
import { Loader } from '#/AppComponents/Loader';
import { BookingAddons } from './BookingAddons';
import { BookingVisit } from './BookingVisit';
import { bookingPageReducer } from './model/reducer';
import { BookingSaga } from './saga';

const Confirmation = lazy(() => import('./Confirmation'));
const AddPassenger = lazy(() => import('./AddPassenger'));
const EditPassenger = lazy(() => import('./EditPassenger'));
const Infants = lazy(() => import('./Infants'));
const PassengerInfo = lazy(() => import('./PassengerInfo'));

const pages = {
  'addons/*': <BookingAddons />,
  'confirmation/*': <Confirmation />,
  addTraveller: <AddPassenger />,
  'editTraveller/*': <EditPassenger />,
  'infants/*': <Infants />,
  '*': <PassengerInfo />,
};

/** The steps from the chosen flights to the payment, and the booking after it. */
export default function BookingPage() {
  return (
    <FeatureState name="booking" reducer={bookingPageReducer} saga={BookingSaga}>
      <BookingVisit>
        <Suspense fallback={<Loader />}>
          <Routes>
            {Object.entries(pages).map(([path, page]) => (
              <Route key={path} path={path} element={page} />
            ))}
          </Routes>
        </Suspense>
      </BookingVisit>
    </FeatureState>
  );
}
