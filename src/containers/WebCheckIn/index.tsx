import { useDispatch, useSelector } from 'react-redux';
import { Route, Routes } from 'react-router';
import { FeatureState } from '#/AppComponents/FeatureState';
import { GuestUser } from '#/AppComponents/GuestUser';
import { RetrievedBooking } from '#/AppComponents/RetrievedBooking';
import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';
import { selectCurrentUserInfo, selectIsLoggedIn } from '#/containers/App/model/selectors';
import { fetchBookingByPNRDetails, fetchUserBookings } from './model/actions';
import { webCheckinReducer } from './model/reducer';
import { selectCheckin } from './model/selectors';
import { WebCheckInSaga } from './saga';

const header = { title: 'Web Check-in', testID: 'web-check-in-back-btn' };

function BookingSearch() {
  const dispatch = useDispatch();
  const { loading, checkinbaleUpcomingBookings } = useSelector(selectCheckin);
  return (
    <GuestUser
      header={header}
      isCheckinFlow
      loading={loading}
      isLoggedIn={useSelector(selectIsLoggedIn)}
      currentUserInfo={useSelector(selectCurrentUserInfo)}
      userBookings={checkinbaleUpcomingBookings}
      fetchUserBookings={() => dispatch(fetchUserBookings())}
      fetchBookingByPNR={(request) => dispatch(fetchBookingByPNRDetails(request))}
    />
  );
}

function TripDetails() {
  const dispatch = useDispatch();
  const { currentBooking } = useSelector(selectCheckin);
  return (
    <RetrievedBooking
      title={header.title}
      backLink="/checkin"
      booking={currentBooking}
      fetchBooking={(lookup) => dispatch(fetchBookingByPNRDetails(lookup))}
    />
  );
}

export default function WebCheckIn() {
  return (
    <FeatureState name="checkin" reducer={webCheckinReducer} saga={WebCheckInSaga}>
      <Routes>
        <Route index element={<BookingSearch />} />
        <Route path="trip-details" element={<TripDetails />} />
        <Route path="*" element={<UnbuiltPage name="Web Check-in" />} />
      </Routes>
    </FeatureState>
  );
}
