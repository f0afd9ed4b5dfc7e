/*
 * Routes the end of a booking: the confirmation itself, or one of its detail pages chosen by the
 * rest of the path. Confirmation starts the two fee requests when it mounts, and the rules page
 * later reads their results from the booking state. The confirmation stays mounted but hidden
 * while a detail page shows. A booking with no journeys left gets a notice with a way to the trip
 * instead.
 */
import { Suspense, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useParams } from 'react-router';
import { CButton } from '#/components/CButton';
import { Centred } from '#/components/Centred';
import { KeptPage } from '#/components/KeptPage';
import { lazyScreen } from '#/components/lazyScreen';
import { tripsReducer } from '#/features/Trips/model/reducer';
import { navigation } from '#/platform/navigation';
import { BookingNotice } from '#/shared/BookingNotice';
import { FareBreakUp } from '#/shared/FareBreakUp';
import { FeatureState } from '#/shared/FeatureState';
import { Loader } from '#/shared/Loader';
import { Page } from '#/shared/Page';
import { useBackLeadsHome } from '#/shared/useBackLeadsHome';
import type { Booking } from '#/types/booking';
import { journeysLeft } from '#/utils/booking/flightsLeft';
import { tripDetailsOf } from '#/utils/bookingPageQuery';
import { fetchCancelBookingFee, fetchModifyBookingFee } from '../model/actions';
import { selectBooking } from '../model/selectors';
import { bookingPageTexts } from '../model/texts';
import { useCurrentBooking } from '../useCurrentBooking';
import { ConfirmationFigures } from './ConfirmationFigures';
import { ConfirmationPage } from './ConfirmationPage';

/**
 * Loaded on demand, which is why the Suspense in Confirmation has to stay around the chosen page.
 */
const ContactUs = lazyScreen(() => import('#/shared/ContactUs'));
const FareRules = lazyScreen(() => import('../FareRules'));

const { fareRules, paymentDetails } = bookingPageTexts.bookingConfirmation;

function PaymentDetails() {
  const booking = useCurrentBooking();
  return (
    <Page title={paymentDetails}>
      <Centred style={styles.paymentDetails}>
        <FareBreakUp currentBooking={booking} heading="Trip Summary">
          <ConfirmationFigures booking={booking} />
        </FareBreakUp>
      </Centred>
    </Page>
  );
}

function Rules() {
  // The fees are fetched by Confirmation, the parent of this page, so they are on their way even
  // when this path is opened directly.
  const { cancelFee, modifyFee } = useSelector(selectBooking);
  return (
    <Page title={fareRules}>
      <FareRules booking={useCurrentBooking()} cancelFee={cancelFee} modifyFee={modifyFee} />
    </Page>
  );
}

/**
 * The elements are made once, when the module loads, and so can't be given a booking; the pages
 * that need it read it through hooks. The keys must match the paths pushed from the confirmation.
 */
const pages: Readonly<Record<string, React.ReactNode>> = {
  'payment-details': <PaymentDetails />,
  farerules: <Rules />,
  contactus: <ContactUs />,
};

/** It may have been cancelled since its payment. */
const Cancelled = ({ booking }: { booking: Booking }) => (
  <BookingNotice title={bookingPageTexts.headerTitle.confirmation} text="This booking has been cancelled.">
    <CButton actionText="View Trip" onPress={() => navigation.replace(tripDetailsOf(booking))} />
  </BookingNotice>
);

const isPayment = (path: string) => path === '/booking/prepayment';

/** The end of a booking. It stays as it is while one of its pages shows. */
export default function Confirmation() {
  const dispatch = useDispatch();
  // The splat holds what follows the route's own path: farerules finds the Rules element, while an
  // empty or unknown rest finds undefined and leaves the confirmation in view.
  const page = pages[useParams()['*'] ?? ''];
  const booking = useCurrentBooking();
  useBackLeadsHome(isPayment);

  // The empty list makes this run on mount alone; moving between the detail pages doesn't ask for
  // the fees again.
  useEffect(() => {
    dispatch(fetchCancelBookingFee());
    dispatch(fetchModifyBookingFee());
  }, []);

  // This return has to come after the hooks, whose order must not vary between renders.
  if (journeysLeft(booking).length === 0) return <Cancelled booking={booking} />;
  return (
    <>
      <KeptPage isHidden={page !== undefined}>
        {/* It tells whether the ticket is being mailed. */}
        <FeatureState name="trips" reducer={tripsReducer}>
          <ConfirmationPage />
        </FeatureState>
      </KeptPage>
      <Suspense fallback={<Loader />}>{page}</Suspense>
    </>
  );
}

const styles = StyleSheet.create({ paymentDetails: { flex: 1 } });
