/*
 * Shows the flight search on the home screen. On mount the card drops the flights picked earlier
 * and, if the stored search still belongs to a rebooking, puts the default travellers and flow
 * back. One form object, with the search action and the click tracker, then goes to the plain form
 * or, on desktop, to a block loaded on demand.
 */
import { Suspense, useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { Centred } from '#/components/Centred';
import { lazyPart } from '#/components/lazyScreen';
import { setSearchParams } from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { defaultSearchParams } from '#/features/App/model/initialState';
import { resetSelectedFlights } from '#/features/SearchPage/model/actions';
import { SearchForm } from '#/shared/SearchForm';
import { REBOOK } from '#/utils/booking/flow';
import { gradient } from '#/utils/gradient';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { baseStyleGuide } from '#/utils/styleGuide';
import { trip } from '#/utils/trip';
import { trackClickEventOnHomePage } from '../model/clickAnalytics';
import { useSearchFlights } from './useSearchFlights';

const BookingBlock = lazyPart(() => import('#/shared/BookingBlock'));

/** What is searched for from here is a new trip, never a change of a booked one, and has no fares yet. */
function useOrdinarySearch() {
  // The state is read once inside the effect, not through a selector, so this hook does not render
  // the card again when the search changes.
  const store = useStore<AppState>();
  const dispatch = useDispatch();

  useEffect(() => {
    dispatch(resetSelectedFlights());
    const { searchParams } = store.getState().app;
    // Any other flow keeps what was entered before.
    if (searchParams.flow !== REBOOK) return;
    const { pax, flow, category, specialCategory, redirectTo } = defaultSearchParams;
    // Spread last below, these six fields win; the others, such as origin and destination, stay as
    // they were.
    const ordinary = { pax, flow, category, specialCategory, redirectTo, onWardDate: trip.getDepartureDate() };
    dispatch(setSearchParams({ ...searchParams, ...ordinary }));
  }, []);
}

export function SearchCard() {
  useOrdinarySearch();
  const { isDesktop } = useContext(ScreenDimsContext);
  // The hook is called before the return for narrow windows, so the order of hooks holds when the
  // width changes.
  const form = { onSearch: useSearchFlights(), trackClick: trackClickEventOnHomePage };
  if (!isDesktop) return <SearchForm {...form} />;
  return (
    <View style={styles.band}>
      <Centred style={styles.block}>
        <Suspense>
          <BookingBlock {...form} />
        </Suspense>
      </Centred>
    </View>
  );
}

const { primaryColor, primaryColorFirstShade } = baseStyleGuide;

const styles = StyleSheet.create({
  band: gradient(primaryColor, primaryColorFirstShade),
  /** The block comes later; nothing below it moves then. */
  block: { minHeight: 456, padding: baseStyleGuide.defaultPadding, paddingBottom: 28 },
});
