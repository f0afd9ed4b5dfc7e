/*
 * Sets up the trips area: its reducer, its saga and its routes. The index route looks bookings up,
 * the details route shows the one found, and other addresses get a placeholder page. Both pages
 * dispatch the same fetch and read the same state, so a booking found on the first is there for
 * the second.
 */
import { useDispatch, useSelector } from 'react-redux';
import { Route, Routes } from 'react-router';
import { FeatureState } from '#/AppComponents/FeatureState';
import { GuestUser } from '#/AppComponents/GuestUser';
import { RetrievedBooking } from '#/AppComponents/RetrievedBooking';
import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';
import type { AppState } from '#/containers/App/model/appState';
import { selectCurrentUserInfo, selectIsLoggedIn } from '#/containers/App/model/selectors';
import { fetchBookingByPNR, fetchUserBookings } from './model/actions';
import { tripsReducer } from './model/reducer';
import { tripsSaga } from './saga';

/**
 * The key is the name given to FeatureState below; the two have to stay equal.
 */
const selectTrips = (state: AppState) => state.trips;

const header = { title: 'My Trips', testID: 'my-trips-back-btn' };

/**
 * Either fetch shows as loading: the member's list or a guest's single booking.
 */
function BookingSearch() {
  const dispatch = useDispatch();
  const { loading, userBookings } = useSelector(selectTrips);
  return (
    <GuestUser
      header={header}
      loading={loading.userBookings || loading.guestBookingByPNR}
      isLoggedIn={useSelector(selectIsLoggedIn)}
      currentUserInfo={useSelector(selectCurrentUserInfo)}
      userBookings={userBookings}
      fetchUserBookings={() => dispatch(fetchUserBookings())}
      fetchBookingByPNR={(request) => dispatch(fetchBookingByPNR(request))}
    />
  );
}

/**
 * Takes the booking from the state and passes on a way to fetch it by a lookup.
 */
function TripDetails() {
  const dispatch = useDispatch();
  const { bookingByPNR } = useSelector(selectTrips);
  return (
    <RetrievedBooking
      title={header.title}
      backLink="/trips"
      booking={bookingByPNR}
      fetchBooking={(lookup) => dispatch(fetchBookingByPNR(lookup))}
    />
  );
}

export default function Trips() {
  return (
    <FeatureState name="trips" reducer={tripsReducer} saga={tripsSaga}>
      <Routes>
        <Route index element={<BookingSearch />} />
        <Route path="details" element={<TripDetails />} />
        <Route path="*" element={<UnbuiltPage name="My Trips" />} />
      </Routes>
    </FeatureState>
  );
}
