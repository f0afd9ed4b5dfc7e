import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { FareBreakUp } from '#/AppComponents/FareBreakUp';
import { FeatureState } from '#/AppComponents/FeatureState';
import { Loader } from '#/AppComponents/Loader';
import { UnbuiltPage } from '#/AppComponents/UnbuiltPage';
import type { AppState } from '#/containers/App/model/appState';
import { useLasting } from '#/utils/useLasting';
import { fetchCurrentBooking } from './model/actions';
import { bookingPageReducer } from './model/reducer';
import { BookingSaga } from './saga';

/** Shows what was booked, for the travellers' details have no screens yet. */
function CurrentBooking() {
  const dispatch = useDispatch();
  const { currentBooking, loading } = useSelector(({ booking }: AppState) => booking);

  useEffect(() => {
    dispatch(fetchCurrentBooking());
  }, []);

  return (
    <UnbuiltPage name="Travellers">
      {currentBooking.journeys && <FareBreakUp currentBooking={currentBooking} heading="Your booking" />}
      <Loader visible={useLasting(loading.fetchCurrentBooking)} />
    </UnbuiltPage>
  );
}

export default function BookingPage() {
  return (
    <FeatureState name="booking" reducer={bookingPageReducer} saga={BookingSaga}>
      <CurrentBooking />
    </FeatureState>
  );
}
