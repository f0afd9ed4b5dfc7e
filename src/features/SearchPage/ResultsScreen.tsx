import { type ReactNode, Suspense, useContext, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CustomModal } from '#/components/CustomModal';
import { Header } from '#/components/Header';
import { lazyPart } from '#/components/lazyScreen';
import { selectCurrentUserInfo, selectIsDrawerOpen } from '#/features/App/model/selectors';
import { SafeAreaView } from '#/platform/SafeAreaView';
import { LoaderIOS } from '#/shared/Loader';
import { SearchPriceFooter } from '#/shared/PriceFooter/SearchPriceFooter';
import { flowOfSearch } from '#/utils/booking/flow';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { safeArea } from '#/utils/safeArea';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { trackClickEventOnSearchPage } from './analytics';
import { LowfareCalendar } from './DateStrip';
import { HoldFareBar } from './FareLock';
import { useFlightResults } from './FlightResultsContext';
import { ListResults } from './JourneyList';
import { ModifyDrawer } from './ModifyDrawer';
import {
  selectChosenBooking,
  selectConversionToINR,
  selectFlights,
  selectIsChangingBooking,
  selectIsSearching,
  selectSearch,
} from './model/selectors';
import { searchPageMessages } from './model/texts';
import { SpecialCatTnCs } from './Notices/SpecialCatTnCs';
import { TravelNotice } from './Notices/TravelNotice';
import { PendingPrice } from './PendingPrice';
import { HeaderComponent } from './ResultsBars/HeaderComponent';
import { JourneyBar } from './ResultsBars/JourneyBar';
import { SortingOptions } from './ResultsBars/SortingOptions';

const CompareFares = lazyPart(() => import('./CompareFares'));

/** What the chosen fares cost, below the list from which the last one is chosen, or why none can be chosen. */
function Price() {
  const { search, createBookingMobile, isLastList } = useFlightResults();
  const { onwardFlightKeys } = useSelector(selectSearch);
  const currentBooking = useSelector(selectChosenBooking);
  const currentUserInfo = useSelector(selectCurrentUserInfo);
  const currencyConversionDataToINR = useSelector(selectConversionToINR);
  if (!isLastList && onwardFlightKeys.journeyKey) return null;
  if (!currentBooking) return <PendingPrice />;
  return (
    <>
      <HoldFareBar currentBooking={currentBooking} />
      <SearchPriceFooter
        currentBooking={currentBooking}
        currentUserInfo={currentUserInfo}
        currencyConversionDataToINR={currencyConversionDataToINR}
        flow={flowOfSearch(search)}
        navigateTo={() => createBookingMobile()}
      />
    </>
  );
}

/** The list with its price. While a booking is made they keep their place under the loader. */
function Flights({ header }: { header: ReactNode }) {
  const { tripIndex } = useFlightResults();
  const isSearching = useSelector(selectIsSearching);
  const isPreparing = useLasting(useSelector(selectIsChangingBooking));
  // Coming back begins the search anew: the flights of the visit before aren't worth a drawing.
  const [hasBegun, setHasBegun] = useState(false);
  useLayoutEffect(() => setHasBegun(true), []);
  return (
    <View style={styles.flights}>
      {isSearching || !hasBegun ? (
        <LoaderIOS customStyle={styles.searching} />
      ) : (
        <>
          <ListResults key={tripIndex} header={header} />
          <Price />
          {isPreparing && <LoaderIOS title={searchPageMessages.prepareBookingTitle} />}
        </>
      )}
    </View>
  );
}

/** The list keeps its place behind the comparison. */
function FareComparison() {
  const { showCompareFares, hideCompareFares } = useFlightResults();
  return (
    <CustomModal visible={showCompareFares} title="Fare Comparison" onClose={hideCompareFares}>
      <SafeAreaView edges={['bottom']} style={styles.page}>
        <Suspense fallback={<LoaderIOS />}>
          <CompareFares />
        </Suspense>
      </SafeAreaView>
    </CustomModal>
  );
}

/** What travellers must agree to before they work with the onward flights; phones show one dialog at a time. */
function Notices() {
  const { tripIndex, isModalForWarningOpen } = useFlightResults();
  const { trips } = useSelector(selectFlights);
  const isDrawerOpen = useSelector(selectIsDrawerOpen);
  if (tripIndex === 1 || !trips || isDrawerOpen) return null;
  return isModalForWarningOpen ? <TravelNotice /> : <SpecialCatTnCs />;
}

function Bars() {
  const { isRoundTrip } = useFlightResults();
  return (
    <>
      <LowfareCalendar />
      {isRoundTrip && <JourneyBar />}
      <SortingOptions />
    </>
  );
}

/** The flights of one trip, and what the chosen ones cost. */
export function ResultsScreen() {
  const { tripIndex, gobackTohome } = useFlightResults();
  const goBack = () => {
    if (tripIndex === 0) trackClickEventOnSearchPage('Back Button');
    gobackTohome();
  };
  // On a phone held sideways the bars scroll along, or they would leave no room for the flights.
  const isLow = useContext(ScreenDimsContext).height < 500;
  return (
    <View role="main" style={styles.page}>
      {safeArea.renderSafeAreaView()}
      <Header isBackButton backButton={{ cb: goBack }} headerComponent={<HeaderComponent />} />
      {!isLow && <Bars />}
      <Flights header={isLow && <Bars />} />
      <FareComparison />
      <ModifyDrawer />
      <Notices />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: baseStyleGuide.white },
  flights: { flex: 1 },
  searching: { backgroundColor: baseStyleGuide.white },
});
