import { Suspense, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Route, Routes } from 'react-router';
import { lazyScreen, preloadWhenIdle } from '#/components/lazyScreen';
import { selectCurrentUserInfo, selectIsLoggedIn } from '#/features/App/model/selectors';
import { FeatureState } from '#/shared/FeatureState';
import { GuestUser } from '#/shared/GuestUser';
import { Loader } from '#/shared/Loader';
import { NoMatch } from '#/shared/NoMatch';
import { CheckinAddons } from './CheckinAddons';
import { fetchBookingByPNRDetails, fetchUserBookings, resetUserBookings } from './model/actions';
import { webCheckinReducer } from './model/reducer';
import { selectCheckin } from './model/selectors';
import { WebCheckInSaga } from './saga';

const BoardingPass = lazyScreen(() => import('./BoardingPass'));
const CheckinableTrips = lazyScreen(() => import('./CheckinableTrips'));
const CheckedInSuccess = lazyScreen(() => import('./CheckedInSuccess'));
const Review = lazyScreen(() => import('./Review'));
const TripDetails = lazyScreen(() => import('./TripDetails'));

const nextScreens = [TripDetails, CheckinAddons, Review, CheckedInSuccess, BoardingPass];

const header = { title: 'Web Check-in', testID: 'web-check-in-back-btn' };

function BookingSearch() {
  const dispatch = useDispatch();
  const { loading, checkinbaleUpcomingBookings, haveUserBookingsFailed } = useSelector(selectCheckin);
  return (
    <GuestUser
      header={header}
      isCheckinFlow
      loading={loading}
      isLoggedIn={useSelector(selectIsLoggedIn)}
      currentUserInfo={useSelector(selectCurrentUserInfo)}
      userBookings={checkinbaleUpcomingBookings}
      hasFailed={haveUserBookingsFailed}
      fetchUserBookings={() => dispatch(fetchUserBookings())}
      fetchBookingByPNR={(request) => dispatch(fetchBookingByPNRDetails(request))}
    />
  );
}

export default function WebCheckIn() {
  const dispatch = useDispatch();

  useEffect(() => {
    const stopLoading = preloadWhenIdle(nextScreens);
    return () => {
      stopLoading();
      dispatch(resetUserBookings());
    };
  }, []);

  return (
    <FeatureState name="checkin" reducer={webCheckinReducer} saga={WebCheckInSaga}>
      <Suspense fallback={<Loader />}>
        <Routes>
          <Route index element={<BookingSearch />} />
          <Route path="checkinable-trips" element={<CheckinableTrips />} />
          <Route path="checkedin-trips" element={<CheckinableTrips isAlreadyCheckedInTrip />} />
          <Route path="trip-details" element={<TripDetails />} />
          <Route path="addons/*" element={<CheckinAddons />} />
          <Route path="review-details/*" element={<Review />} />
          <Route path="boarding-pass" element={<BoardingPass />} />
          <Route path="checked-in-sucess" element={<CheckedInSuccess />} />
          <Route path="*" element={<NoMatch />} />
        </Routes>
      </Suspense>
    </FeatureState>
  );
}
