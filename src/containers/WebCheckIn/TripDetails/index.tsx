import { useContext, useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { useLocation } from 'react-router';
import { Loader } from '#/AppComponents/Loader';
import { Page } from '#/AppComponents/Page';
import { CButton } from '#/components/CButton';
import { Centred } from '#/components/Centred';
import { PageContent } from '#/components/PageContent';
import { Text } from '#/components/Text';
import type { AppState } from '#/containers/App/model/appState';
import { selectIsLoggedIn } from '#/containers/App/model/selectors';
import { navigation } from '#/platform/navigation';
import { SafeAreaView } from '#/platform/SafeAreaView';
import type { Booking } from '#/types/booking';
import type { Maybe } from '#/types/maybe';
import { MetaInfoContext } from '#/utils/appContexts';
import { handOverCheckin } from '#/utils/booking/checkinHandover';
import { readBookingPageQuery } from '#/utils/bookingPageQuery';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { fetchBookingByPNRDetails, fetchWebCheckinRules, resetBookingByPNRDetails } from '../model/actions';
import { isCheckinOffered, type JourneyRows, journeyRows } from '../model/rules/journeyRows';
import { isAnyPicked, selectionOf, tickPassenger } from '../model/rules/picks';
import { selectCheckin } from '../model/selectors';
import { webCheckinTexts } from '../model/texts';
import { CriticalInfo } from './CriticalInfo';
import { Journey } from './Journey';

const texts = webCheckinTexts.tripDetails;

/** The first journey is open at first. A third one has no place here. */
const FIRST_OPEN: readonly boolean[] = [true, false];

function LoadedTrip({ booking }: { booking: Booking }) {
  const store = useStore<AppState>();
  const metaInfo = useContext(MetaInfoContext);
  const { selectedPassengerKeysJourneyLevel: picks } = useSelector(selectCheckin);
  const [openJourneys, setOpenJourneys] = useState(FIRST_OPEN);
  const rows = journeyRows(booking, metaInfo);

  const tick = ({ journey }: JourneyRows, paxKey: string) => {
    for (const action of tickPassenger(journey, paxKey)) store.dispatch(action);
  };
  const checkIn = async () => {
    const { selectedPassengerKeysJourneyLevel: ticked } = selectCheckin(store.getState());
    await handOverCheckin(booking, selectionOf(booking, ticked));
    navigation.push('/checkin/addons');
  };

  return (
    <>
      <PageContent contentContainerStyle={styles.blocks}>
        <CriticalInfo booking={booking} />
        {booking.breakdown.balanceDue > 0 && <Text style={styles.due}>Payment is due for this booking.</Text>}
        {rows.map((row, index) => (
          <Journey
            key={row.journey.journeyKey}
            booking={booking}
            row={row}
            isReturn={index > 0}
            isOpen={openJourneys[index] ?? false}
            toggle={() => setOpenJourneys(openJourneys.map((isOpen, place) => isOpen !== (place === index)))}
            picked={picks[row.journey.journeyKey] ?? []}
            tick={tick}
          />
        ))}
      </PageContent>
      {isCheckinOffered(booking, rows) && (
        <SafeAreaView edges={['bottom']} style={styles.bar}>
          <Centred style={styles.buttons}>
            <CButton
              actionText={texts.checkin}
              buttonType={isAnyPicked(picks) ? 'default' : 'disabled'}
              onPress={checkIn}
              testID="trip-details-check-in"
            />
          </Centred>
        </SafeAreaView>
      )}
    </>
  );
}

/** A guest found the booking with the form, a member in one of the two lists. */
function pageBefore({ flags }: Maybe<Booking>, isLoggedIn: boolean) {
  if (isLoggedIn && flags?.isCheckinable) return '/checkin/checkinable-trips';
  if (isLoggedIn && flags?.isCheckedin) return '/checkin/checkedin-trips';
  return '/checkin';
}

function Trip({ search }: { search: string }) {
  const store = useStore<AppState>();
  const { currentBooking, loading } = useSelector(selectCheckin);

  // Before anything is drawn: the booking seen last may be another one, and who is checked in changes.
  useLayoutEffect(() => {
    store.dispatch(resetBookingByPNRDetails());
    store.dispatch(fetchWebCheckinRules());
    store.dispatch(fetchBookingByPNRDetails(readBookingPageQuery(search)));
  }, []);

  return (
    <Page
      title={texts.tripDetails}
      goBack={() => navigation.push(pageBefore(currentBooking, selectIsLoggedIn(store.getState())))}
      backButtonTestID="trip-details-back-btn"
      style={styles.page}
    >
      {currentBooking.journeys && <LoadedTrip booking={currentBooking} />}
      <Loader visible={useLasting(loading)} title={webCheckinTexts.flightDetailsScreen.loadingTitle} />
    </Page>
  );
}

/** A booking whose passengers are chosen for check-in. */
export default function TripDetails() {
  const { search } = useLocation();
  return <Trip key={search} search={search} />;
}

const styles = StyleSheet.create({
  page: { backgroundColor: baseStyleGuide.appBackgroundColor },
  blocks: { gap: 8 },
  due: { paddingHorizontal: baseStyleGuide.defaultPadding, paddingVertical: 8, color: baseStyleGuide.error },
  bar: { backgroundColor: baseStyleGuide.white, borderTopWidth: 1, borderTopColor: baseStyleGuide.borderColor },
  buttons: { gap: 8, padding: baseStyleGuide.defaultPadding },
});
