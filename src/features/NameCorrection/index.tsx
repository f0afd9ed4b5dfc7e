import { useDispatch, useSelector } from 'react-redux';
import { useLocation } from 'react-router';
import { CButton } from '#/components/CButton';
import { navigation } from '#/platform/navigation';
import { BookingNotice } from '#/shared/BookingNotice';
import { FeatureState } from '#/shared/FeatureState';
import { Loader } from '#/shared/Loader';
import { readBookingPageQuery } from '#/utils/bookingPageQuery';
import { useLasting } from '#/utils/useLasting';
import { useOnChange } from '#/utils/useOnChange';
import { fetchBookingByPNR, resetBookingByPNR } from './model/actions';
import { nameCorrectionReducer } from './model/reducer';
import { selectNameCorrection } from './model/selectors';
import { NamesPage } from './NamesPage';
import { nameSaga } from './saga';

/** Shows the booking of the address, and no other. */
function NamesOfBooking() {
  const dispatch = useDispatch();
  const { loading, bookingByPNR, error } = useSelector(selectNameCorrection);
  const { search } = useLocation();
  const { key, ...lookup } = readBookingPageQuery(search);
  const load = () => dispatch(fetchBookingByPNR(lookup));
  const tripPage = `/trips/details${search}`;

  useOnChange([search], () => {
    if (lookup.pnr) load();
    else navigation.replace('/trips');
    return () => void dispatch(resetBookingByPNR());
  });

  return (
    <>
      {bookingByPNR.journeys && <NamesPage booking={bookingByPNR} tripPage={tripPage} />}
      {error.bookingByPNR && (
        <BookingNotice
          title="Name Correction"
          text="Your booking could not be loaded. It is safe with us."
          goBack={() => navigation.backTo(tripPage)}
        >
          <CButton actionText="Load Again" onPress={load} />
        </BookingNotice>
      )}
      <Loader visible={useLasting(loading)} />
    </>
  );
}

/** Travellers correct their names on a booking. */
export default function NameCorrection() {
  return (
    <FeatureState name="nameCorrection" reducer={nameCorrectionReducer} saga={nameSaga}>
      <NamesOfBooking />
    </FeatureState>
  );
}
