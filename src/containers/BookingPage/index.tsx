import { Suspense, useEffect } from 'react';
import { Route, Routes } from 'react-router';
import { FeatureState } from '#/AppComponents/FeatureState';
import { Loader } from '#/AppComponents/Loader';
import { lazyScreen } from '#/components/lazyScreen';
import { BookingAddons } from './BookingAddons';
import { BookingVisit } from './BookingVisit';
import { bookingPageReducer } from './model/reducer';
import { BookingSaga } from './saga';

const Confirmation = lazyScreen(() => import('./Confirmation'));
const AddPassenger = lazyScreen(() => import('./AddPassenger'));
const EditPassenger = lazyScreen(() => import('./EditPassenger'));
const Infants = lazyScreen(() => import('./Infants'));
const PassengerInfo = lazyScreen(() => import('./PassengerInfo'));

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
  // They load while the booking does.
  useEffect(() => {
    for (const page of [PassengerInfo, EditPassenger, AddPassenger, Infants, Confirmation]) page.preload();
  }, []);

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
