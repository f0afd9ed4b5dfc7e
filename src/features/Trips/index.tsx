import { Suspense, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { matchPath, Route, Routes, useLocation } from 'react-router';
import { KeptPage } from '#/components/KeptPage';
import { lazyScreen, preloadWhenIdle } from '#/components/lazyScreen';
import { selectCurrentUserInfo, selectIsLoggedIn } from '#/features/App/model/selectors';
import { FeatureState } from '#/shared/FeatureState';
import { GuestUser } from '#/shared/GuestUser';
import { Loader } from '#/shared/Loader';
import { NoMatch } from '#/shared/NoMatch';
import { EMPTY } from '#/utils/empty';
import { useOnChange } from '#/utils/useOnChange';
import { CancelConfirmation } from './CancelConfirmation';
import { CreditNotice } from './CreditNotice';
import { fetchBookingByPNR, fetchUserBookings, resetUserBookings, setPnrCredit } from './model/actions';
import { tripsReducer } from './model/reducer';
import { selectTrips } from './model/selectors';
import { tripsSaga } from './saga';
import { TripList } from './TripList';

const TripDetails = lazyScreen(() => import('./TripDetails'));
const AddOns = lazyScreen(() => import('#/features/Addons'));

const header = { title: 'My Trips', testID: 'my-trips-back-btn' };

function BookingSearch() {
  const dispatch = useDispatch();
  const { loading, error, userBookings } = useSelector(selectTrips);
  return (
    <GuestUser
      header={header}
      loading={loading.userBookings || loading.guestBookingByPNR}
      isLoggedIn={useSelector(selectIsLoggedIn)}
      currentUserInfo={useSelector(selectCurrentUserInfo)}
      userBookings={userBookings}
      hasFailed={error.userBookings}
      fetchUserBookings={() => dispatch(fetchUserBookings())}
      fetchBookingByPNR={(request) => dispatch(fetchBookingByPNR(request))}
    />
  );
}

const tabOf = (pathname: string) => ['upcoming', 'completed'].find((tab) => matchPath(`/trips/${tab}`, pathname));

/** The list waits where it was left while one of its trips shows. */
function KeptTripList() {
  const tab = tabOf(useLocation().pathname);
  const [lastTab, setLastTab] = useState(tab);
  useOnChange([tab], () => {
    if (tab) setLastTab(tab);
  });
  const keptTab = tab ?? lastTab;
  return (
    keptTab && (
      <KeptPage isHidden={!tab}>
        <TripList isUpcoming={keptTab === 'upcoming'} />
      </KeptPage>
    )
  );
}

/** The traveller's trips, and all that can be done with one of them. */
export default function Trips() {
  const dispatch = useDispatch();
  useEffect(() => {
    const stopLoading = preloadWhenIdle([TripDetails, AddOns]);
    return () => {
      stopLoading();
      dispatch(resetUserBookings());
      dispatch(setPnrCredit(EMPTY));
    };
  }, []);
  return (
    <FeatureState name="trips" reducer={tripsReducer} saga={tripsSaga}>
      <Suspense fallback={<Loader />}>
        <KeptTripList />
        <Routes>
          <Route index element={<BookingSearch />} />
          <Route path="upcoming" element={null} />
          <Route path="completed" element={null} />
          <Route path="details/addons/*" element={<AddOns flow="tripDetailsFlow" />} />
          <Route path="details/*" element={<TripDetails />} />
          <Route path="*" element={<NoMatch />} />
        </Routes>
      </Suspense>
      <CreditNotice />
      <CancelConfirmation />
    </FeatureState>
  );
}
