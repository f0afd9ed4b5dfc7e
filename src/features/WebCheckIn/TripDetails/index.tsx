/*
 * Loads the booking named in the page's query and shows it once its journeys have arrived, with a
 * loader meanwhile. The query string is the identity of the page: a new one builds `Trip` anew,
 * which clears the old booking and fetches again.
 */
import { StyleSheet } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { useLocation } from 'react-router';
import type { AppState } from '#/features/App/model/appState';
import { selectIsLoggedIn } from '#/features/App/model/selectors';
import { navigation } from '#/platform/navigation';
import { Loader } from '#/shared/Loader';
import { Page } from '#/shared/Page';
import type { Booking } from '#/types/booking';
import type { Maybe } from '#/types/maybe';
import { readBookingPageQuery } from '#/utils/bookingPageQuery';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { useBeforeDrawing } from '#/utils/useOnChange';
import { fetchBookingByPNRDetails, fetchWebCheckinRules, resetBookingByPNRDetails } from '../model/actions';
import { selectCheckin } from '../model/selectors';
import { webCheckinTexts } from '../model/texts';
import { LoadedTrip } from './LoadedTrip';

/** A guest found the booking with the form, a member in one of the two lists. */
function pageBefore({ flags }: Maybe<Booking>, isLoggedIn: boolean) {
  // The order matters for a booking with both flags: it goes back to the list of trips that can
  // still be checked in. Before the booking has loaded there are no flags, so even a member goes
  // to the form.
  if (isLoggedIn && flags?.isCheckinable) return '/checkin/checkinable-trips';
  if (isLoggedIn && flags?.isCheckedin) return '/checkin/checkedin-trips';
  return '/checkin';
}

function Trip({ search }: { search: string }) {
  const store = useStore<AppState>();
  const { currentBooking, loading } = useSelector(selectCheckin);

  // Before anything is drawn: the booking seen last may be another one, and who is checked in changes.
  useBeforeDrawing([], () => {
    // The reset goes first, so that it clears the old booking before the new one is requested and
    // not after.
    store.dispatch(resetBookingByPNRDetails());
    store.dispatch(fetchWebCheckinRules());
    store.dispatch(fetchBookingByPNRDetails(readBookingPageQuery(search)));
  });

  // Login is read from the store when the button is pressed, so the page needs no subscription to
  // it.
  const goBack = () => navigation.backTo(pageBefore(currentBooking, selectIsLoggedIn(store.getState())));
  // `LoadedTrip` mounts when there are journeys, so it can count on a loaded booking. `useLasting`
  // is a hook and must stay outside any condition, even though it sits in the markup.
  return (
    <Page
      title={webCheckinTexts.tripDetails.tripDetails}
      goBack={goBack}
      backButtonTestID="trip-details-back-btn"
      style={styles.page}
    >
      {currentBooking.journeys && <LoadedTrip booking={currentBooking} goBack={goBack} />}
      <Loader visible={useLasting(loading)} title={webCheckinTexts.flightDetailsScreen.loadingTitle} />
    </Page>
  );
}

/** A booking whose passengers are chosen for check-in. */
export default function TripDetails() {
  const { search } = useLocation();
  // The effect in `Trip` has no dependencies and runs once per mount. Without this key, a changed
  // query would keep showing the previous booking.
  return <Trip key={search} search={search} />;
}

const styles = StyleSheet.create({ page: { backgroundColor: baseStyleGuide.appBackgroundColor } });
