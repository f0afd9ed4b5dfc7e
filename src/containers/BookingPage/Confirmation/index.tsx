/*
 * Shows the confirmation of a booking, with payment details, fare rules and contact page laid over
 * it by address. The confirmation stays mounted but hidden beneath them, so its state survives the
 * visit. The fees are requested here and reach the fare rules through the store.
 */
import { Activity, lazy, Suspense, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useParams } from 'react-router';
import { FareBreakUp } from '#/AppComponents/FareBreakUp';
import { Loader } from '#/AppComponents/Loader';
import { Page } from '#/AppComponents/Page';
import { Centred } from '#/components/Centred';
import { fetchCancelBookingFee, fetchModifyBookingFee } from '../model/actions';
import { selectBooking } from '../model/selectors';
import { bookingPageTexts } from '../model/texts';
import { useCurrentBooking } from '../useCurrentBooking';
import { ConfirmationPage } from './ConfirmationPage';

/**
 * Loaded when first shown, which is why the pages sit inside `Suspense` with a loader.
 */
const ContactUs = lazy(() => import('#/AppComponents/ContactUs'));
const FareRules = lazy(() => import('../FareRules'));

const { fareRules, paymentDetails } = bookingPageTexts.bookingConfirmation;

function PaymentDetails() {
  const booking = useCurrentBooking();
  return (
    <Page title={paymentDetails}>
      <Centred style={styles.paymentDetails}>
        <FareBreakUp
          currentBooking={booking}
          heading="Trip Summary"
          isFareBreakupHidden={booking.isFareBreakupHidden}
        />
      </Centred>
    </Page>
  );
}

function Rules() {
  // The fees may still be on their way when this page opens; the selector renders it again when
  // they arrive.
  const { cancelFee, modifyFee } = useSelector(selectBooking);
  return (
    <Page title={fareRules}>
      <FareRules booking={useCurrentBooking()} cancelFee={cancelFee} modifyFee={modifyFee} />
    </Page>
  );
}

/**
 * Keyed by the part of the address that the route's `*` matches.
 */
const pages: Readonly<Record<string, React.ReactNode>> = {
  'payment-details': <PaymentDetails />,
  farerules: <Rules />,
  contactus: <ContactUs />,
};

/** The end of a booking. It stays as it is while one of its pages shows. */
export default function Confirmation() {
  const dispatch = useDispatch();
  // An empty or unknown part finds no page, which leaves the confirmation visible.
  const page = pages[useParams()['*'] ?? ''];

  // Placed outside `Activity`, whose effects are run again on return from hidden, so going back
  // from a page does not request the fees again.
  useEffect(() => {
    dispatch(fetchCancelBookingFee());
    dispatch(fetchModifyBookingFee());
  }, []);

  return (
    <>
      <Activity mode={page ? 'hidden' : 'visible'}>
        <ConfirmationPage />
      </Activity>
      <Suspense fallback={<Loader />}>{page}</Suspense>
    </>
  );
}

const styles = StyleSheet.create({ paymentDetails: { flex: 1 } });
