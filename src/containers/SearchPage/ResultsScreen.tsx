/*
 * Shows the flights of one trip as a list of journeys with fares to tap, above a footer with the
 * price of the booking. A tap hands the keys of journey and fare to onFlightSelect, and the choice
 * comes back through useChosenFare, which marks the fare. Flights, booking and loading flags are
 * read from the Redux store, the search and the trip index from the flight results context.
 * JourneyList shows its loader in place of the list until there are flights; Preparation covers
 * the loading that follows.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Loader } from '#/AppComponents/Loader';
import { SearchPriceFooter } from '#/AppComponents/PriceFooter/SearchPriceFooter';
import { Header } from '#/components/Header';
import { Text } from '#/components/Text';
import { Touchable } from '#/components/Touchable';
import { makeSelectCurrentUserInfo } from '#/containers/App/model/selectors';
import { currencySymbol } from '#/utils/currency';
import { stringFormatting } from '#/utils/stringFormatting';
import { baseStyleGuide } from '#/utils/styleGuide';
import { useLasting } from '#/utils/useLasting';
import { useChosenFare, useFlightResults } from './FlightResultsContext';
import {
  makeCurrencyConversionDataToINR,
  makeCurrentBooking,
  makeSelectFlights,
  selectIsSearching,
  shouldShowLoader,
} from './model/selectors';
import { searchPageMessages } from './model/texts';
import type { ResultJourney } from './model/types';

/**
 * The factories are called once for the module, so useSelector is given the same function on every
 * render.
 */
const selectFlights = makeSelectFlights();
const selectCurrentBooking = makeCurrentBooking();
const selectCurrentUserInfo = makeSelectCurrentUserInfo();
const selectConversionToINR = makeCurrencyConversionDataToINR();

/**
 * A hook, because the currency comes from the context; what it returns is a plain function that
 * can be called inside the loop over the fares.
 */
function useAmount() {
  const { search } = useFlightResults();
  return (amount: number) => `${currencySymbol(search.currency)} ${stringFormatting.getCurrencyFormatting(amount)}`;
}

function Journey({ journey }: { journey: ResultJourney }) {
  const { onFlightSelect } = useFlightResults();
  const chosenFare = useChosenFare(journey.journeyKey);
  const amount = useAmount();
  const { journeyKey, departureTime, arrivalTime, carrierString, flightDuration, flightTypeLabel } = journey;
  return (
    <View style={styles.journey}>
      <Text style={styles.times}>
        {departureTime} – {arrivalTime}
      </Text>
      <Text>{[carrierString, flightDuration, flightTypeLabel].join(' · ')}</Text>
      <View style={styles.fares}>
        {journey.priceArray.map(({ fareType, price, fareAvailabilityKey }) => {
          // A price given as text has no amount to format, and without a key there would be
          // nothing to hand to onFlightSelect, so such a fare gets no button.
          if (typeof price === 'string' || !fareAvailabilityKey) return null;
          // The line above has ruled out a missing key, so an undefined chosenFare can't match
          // here.
          const isChosen = chosenFare === fareAvailabilityKey;
          return (
            <Touchable
              key={fareType.id}
              aria-pressed={isChosen}
              onPress={() => onFlightSelect({ journeyKey, fareAvailabilityKey })}
              style={[styles.fare, isChosen && styles.chosen]}
            >
              <Text>{fareType.title}</Text>
              <Text>{amount(price)}</Text>
            </Touchable>
          );
        })}
      </View>
    </View>
  );
}

function PriceFooter() {
  const { createBookingMobile, isRoundTrip, tripIndex } = useFlightResults();
  const currentBooking = useSelector(selectCurrentBooking);
  const currentUserInfo = useSelector(selectCurrentUserInfo);
  const currencyConversionDataToINR = useSelector(selectConversionToINR);
  // Stands after the hooks, since React needs them called in the same order on every render. On
  // the first trip of a round trip the footer stays away even if a booking exists; a one-way trip
  // shows it at index 0.
  if (!currentBooking.journeys || (isRoundTrip && tripIndex === 0)) return null;
  return (
    <SearchPriceFooter
      currentBooking={currentBooking}
      currentUserInfo={currentUserInfo}
      currencyConversionDataToINR={currencyConversionDataToINR}
      navigateTo={() => createBookingMobile()}
    />
  );
}

/**
 * Kept outside the component so that FlatList gets the same functions on each render and doesn't
 * redraw its rows for nothing. The journeyKey has to be unique within a trip.
 */
const keyOf = ({ journeyKey }: ResultJourney) => journeyKey;
const renderJourney = ({ item }: { item: ResultJourney }) => <Journey journey={item} />;
const noFlights = <Text>{searchPageMessages.searchErrorMessage.title}</Text>;

function JourneyList() {
  const { tripIndex } = useFlightResults();
  const { trips } = useSelector(selectFlights);
  // The hook sits inside a condition but runs on every render, as nothing returns before it. The
  // selector turns false once trips exist, so a later booking doesn't unmount the list.
  if (useSelector(selectIsSearching)) return <Loader />;
  // Without a trip at this index the data is undefined, which FlatList treats as an empty list,
  // and noFlights appears.
  return (
    <FlatList
      data={trips?.[tripIndex]?.journeysAvailable}
      keyExtractor={keyOf}
      renderItem={renderJourney}
      ListEmptyComponent={noFlights}
    />
  );
}

/** Lies over the list, which keeps its place and shows the fare that was tapped. */
function Preparation() {
  const isLoading = useSelector(shouldShowLoader);
  const isSearching = useSelector(selectIsSearching);
  // While the first search runs, JourneyList has a loader of its own; leaving that time out keeps
  // the two from showing together.
  return <Loader visible={useLasting(isLoading && !isSearching)} title={searchPageMessages.prepareBookingTitle} />;
}

/** The flights of one trip, and what the chosen ones cost. */
export function ResultsScreen() {
  const { search, tripIndex, gobackTohome } = useFlightResults();
  // Built anew on each render, because reverse() below changes the array in place. DEL to BOM
  // reads "DEL – BOM" on the first trip and "BOM – DEL" on the second.
  const route = [search.origin.stationCode, search.destination.stationCode];
  return (
    <View style={styles.page}>
      <Header
        headerText={(tripIndex === 0 ? route : route.reverse()).join(' – ')}
        isBackButton
        backButton={{ cb: gobackTohome }}
      />
      <JourneyList />
      <PriceFooter />
      <Preparation />
    </View>
  );
}

/**
 * Each fare has its border from the start and chosen changes the colour alone, so nothing shifts
 * when a fare is tapped.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: baseStyleGuide.white },
  journey: { padding: baseStyleGuide.defaultPadding, gap: 4 },
  times: { fontSize: baseStyleGuide.mediumFontSize },
  fares: { flexDirection: 'row', gap: 8, marginTop: 4 },
  fare: { padding: 8, borderWidth: 1, borderRadius: 4, borderColor: baseStyleGuide.baseDarkTextColorWithOpacity(0.2) },
  chosen: { borderColor: baseStyleGuide.secondaryColor },
});
