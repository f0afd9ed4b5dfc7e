/*
 * Lists a member's upcoming trips from the store and opens one of them for check-in or for its
 * boarding passes. Opening the page dispatches the fetch, and the selector then brings in the
 * trips, the failure flag and the loading flags. A press on a listed trip and a search in the card
 * below share one path, `open`, which loads the booking first and hands over the navigation as a
 * callback.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { PageContent } from '#/components/PageContent';
import { Section } from '#/components/Section';
import { navigation } from '#/platform/navigation';
import { TripCard, TripCardButton } from '#/shared/GuestUser/TripCard';
import { TripsNotLoaded } from '#/shared/GuestUser/TripsNotLoaded';
import { Loader } from '#/shared/Loader';
import { Page } from '#/shared/Page';
import { CardWebCkeckin } from '#/shared/Trip/CardWebCkeckin';
import type { BookingLookup } from '#/types/bookingLookup';
import { bookingPageQuery, lookupOfListed } from '#/utils/bookingPageQuery';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { fetchBookingByPNRDetails, fetchUserBookings } from './model/actions';
import { selectCheckin } from './model/selectors';
import { webCheckinTexts } from './model/texts';

const { boardingPassLabel, checkInLabel, pnrLabel } = webCheckinTexts.checkinableTrips;

/** The trips of a member: those to check in for, or those with boarding passes. Any other booking is found below. */
export default function CheckinableTrips({ isAlreadyCheckedInTrip = false }: { isAlreadyCheckedInTrip?: boolean }) {
  const dispatch = useDispatch();
  const checkin = useSelector(selectCheckin);
  // The prop picks between two lists that the store keeps apart; the texts of the title and the
  // trip buttons follow the same prop.
  const trips = isAlreadyCheckedInTrip ? checkin.checkedinUpcomingBookings : checkin.checkinbaleUpcomingBookings;

  // Runs once per mount. A change of the prop on a mounted page shows the other list without a new
  // fetch.
  useEffect(() => {
    dispatch(fetchUserBookings());
  }, []);

  /** A trip that can't be opened leaves the traveller with the others. */
  const open = (lookup: BookingLookup) => {
    // Passed on rather than called here, so the page changes only when the action calls it. The
    // lookup goes into the address as a query.
    const resolve = () => navigation.push(`/checkin/trip-details?${bookingPageQuery(lookup)}`);
    dispatch(fetchBookingByPNRDetails({ ...lookup, resolve }));
  };

  // With neither trips nor a failure the whole "Your Trips" section is left out; after a failure
  // it stays, even without trips, to offer another try. The loader calls the hook useLasting
  // inside this JSX, so an early return placed above would change the order of hooks between
  // renders.
  return (
    <Page
      title={isAlreadyCheckedInTrip ? boardingPassLabel : checkInLabel}
      goBack={() => navigation.backTo('/')}
      action={trips.length > 0 ? { text: pnrLabel, cb: () => navigation.push('/checkin') } : undefined}
      style={styles.page}
    >
      <PageContent contentContainerStyle={styles.blocks}>
        {(checkin.haveUserBookingsFailed || trips.length > 0) && (
          <Section title="Your Trips">
            {checkin.haveUserBookingsFailed && <TripsNotLoaded load={() => dispatch(fetchUserBookings())} />}
            {trips.map((trip) => (
              <TripCard key={trip.recordLocator} trip={trip}>
                <TripCardButton
                  actionText={isAlreadyCheckedInTrip ? boardingPassLabel : webCheckinTexts.tripDetails.checkin}
                  onPress={() => open(lookupOfListed(trip))}
                />
              </TripCard>
            ))}
          </Section>
        )}
        <CardWebCkeckin retrieve={open} />
      </PageContent>
      <Loader visible={useLasting(checkin.newloading.userBookings || checkin.loading)} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  blocks: { gap: 8 },
});
