import { useContext, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Navigate } from 'react-router';
import { CButton } from '#/components/CButton';
import { acrossWindow, Centred } from '#/components/Centred';
import { Link } from '#/components/Link';
import { Text } from '#/components/Text';
import type { AppState } from '#/features/App/model/appState';
import { selectIsLoggedIn, selectUserTokenDetails } from '#/features/App/model/selectors';
import { selectIsMemberKnown } from '#/features/Profile/model/selectors';
import { NoTripIcon } from '#/icons';
import { navigation } from '#/platform/navigation';
import { ClaimDialogs } from '#/shared/ClaimPnr';
import { Footer } from '#/shared/Footer';
import { TripsNotLoaded } from '#/shared/GuestUser/TripsNotLoaded';
import { Loader } from '#/shared/Loader';
import { Page } from '#/shared/Page';
import { Card } from '#/shared/Trip/Card';
import { trackAdobeEvent } from '#/utils/analytics/trackAdobeEvent';
import { FeatureConfigContext, MetaInfoContext } from '#/utils/appContexts';
import { bookingPageQuery, lookupOfListed } from '#/utils/bookingPageQuery';
import { gradient } from '#/utils/gradient';
import { baseStyleGuide, baseStyleSheet } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { useOnOpening } from '#/utils/useOnOpening';
import * as actions from '../model/actions';
import { tripsOfTab } from '../model/rules/tripList';
import { selectTrips } from '../model/selectors';
import { AddPnrModal } from './AddPnrModal';

const tabs = [
  { label: 'Upcoming', path: '/trips/upcoming' },
  { label: 'Completed', path: '/trips/completed' },
] as const;

const trackTab = (label: string) =>
  trackAdobeEvent.updateDigitalDataWithEventAndData('My_Trips_tabs', { pgMytrpsTabs: label });

const TripsHeader = ({ isUpcoming }: { isUpcoming: boolean }) => (
  <View style={styles.bar}>
    <Centred role="navigation" aria-label="My Trips" style={styles.tabs}>
      {tabs.map(({ label, path }) => {
        const isChosen = isUpcoming === (label === 'Upcoming');
        return (
          <Link
            key={label}
            to={path}
            replace
            onClick={() => trackTab(label)}
            style={[styles.tab, isChosen && styles.chosen]}
          >
            <Text style={[styles.tabText, isChosen && styles.chosenText]}>{label}</Text>
          </Link>
        );
      })}
    </Centred>
  </View>
);

function NoTrips({ isUpcoming }: { isUpcoming: boolean }) {
  const dispatch = useDispatch();
  const hasFailed = useSelector(selectTrips).error.userBookings;
  const isGuest = useSelector((state: AppState) => selectIsMemberKnown(state) && !selectIsLoggedIn(state));
  const none = isUpcoming ? 'There are no upcoming trips' : 'No trip has been completed till now';
  // Nobody knows whether a guest has trips: there they can log in, or find one of them.
  if (isGuest && !hasFailed) return <Navigate to="/trips" replace />;
  return (
    <View style={styles.empty}>
      <NoTripIcon width={67} height={60} />
      {hasFailed ? (
        <TripsNotLoaded load={() => dispatch(actions.fetchUserBookings())} />
      ) : (
        <>
          <Text style={styles.emptyText}>{none}</Text>
          {isUpcoming && <CButton actionText="Plan a trip" onPress={() => navigation.push('/')} />}
        </>
      )}
    </View>
  );
}

/** The member's trips, in two tabs. */
export function TripList({ isUpcoming }: { isUpcoming: boolean }) {
  const dispatch = useDispatch();
  const { loading, userBookings, addPnrPassengerList, addPnrStatus } = useSelector(selectTrips);
  const [isAddingPnr, setIsAddingPnr] = useState(false);
  const trips = tripsOfTab(userBookings, isUpcoming);

  useOnOpening(() => {
    if (userBookings.length === 0) dispatch(actions.fetchUserBookings());
  });

  return (
    <Page title="My Trips" isBackButton={false} action={{ text: 'Add PNR', cb: () => setIsAddingPnr(true) }}>
      <TripsHeader isUpcoming={isUpcoming} />
      <FlatList
        data={trips}
        keyExtractor={({ recordLocator, flightDate }) => recordLocator + flightDate}
        contentContainerStyle={[acrossWindow, styles.list]}
        ListEmptyComponent={loading.userBookings ? null : <NoTrips isUpcoming={isUpcoming} />}
        renderItem={({ item }) => (
          <Centred style={styles.item}>
            <Link
              to={`/trips/details?${bookingPageQuery(lookupOfListed(item))}`}
              state={{ backLink: isUpcoming ? '/trips/upcoming' : '/trips/completed' }}
              style={baseStyleSheet.bottomBorder}
            >
              <Card trip={item} isUpcoming={isUpcoming} />
            </Link>
          </Centred>
        )}
      />
      <Footer
        selectedId="trips"
        isLoggedIn={useSelector(selectIsLoggedIn)}
        metaInfo={useContext(MetaInfoContext)}
        featureConfig={useContext(FeatureConfigContext)}
        userTokenDetails={useSelector(selectUserTokenDetails)}
      />
      <AddPnrModal
        visible={isAddingPnr}
        close={() => setIsAddingPnr(false)}
        lookUp={(pnr) => dispatch(actions.getPassengerListByPnrRequest({ pnr }))}
      />
      <ClaimDialogs
        passengers={addPnrPassengerList}
        status={addPnrStatus}
        isClaiming={loading.addPnr}
        claim={(passengerList) => dispatch(actions.postAddPnrRequest({ passengerList }))}
        setPassengers={(passengers) => dispatch(actions.setAddPnrPassengerList(passengers))}
        finish={() => dispatch(actions.updateAddPnrStatus())}
      />
      <Loader visible={useLasting(loading.userBookings || loading.addPnr)} />
    </Page>
  );
}

const { baseDarkTextColorWithOpacity, baseLightTextColor, defaultPadding, primaryColor, primaryColorFirstShade } =
  baseStyleGuide;

const styles = StyleSheet.create({
  bar: gradient(primaryColor, primaryColorFirstShade),
  tabs: { flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', paddingVertical: 12 },
  chosen: { backgroundColor: 'rgba(0, 0, 0, 0.15)' },
  tabText: { color: baseLightTextColor },
  chosenText: { fontWeight: baseStyleGuide.semiBoldFontWeight },
  list: { flexGrow: 1 },
  item: { paddingHorizontal: defaultPadding },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 24 },
  emptyText: { color: baseDarkTextColorWithOpacity(0.6) },
});
