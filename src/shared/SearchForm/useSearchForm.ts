import { useDispatch, useStore } from 'react-redux';
import * as actions from '#/features/App/model/actions';
import type { AppState } from '#/features/App/model/appState';
import { tapSpecialCat } from '#/features/SearchPage/model/rules/specialFares';
import { navigation } from '#/platform/navigation';
import type { HighlightedDateType, TripType } from '#/types/search';
import { trackFirebaseEvent } from '#/utils/analytics/trackEvent';
import { REBOOK } from '#/utils/booking/flow';
import { trip } from '#/utils/trip';
import { ONE_WAY_TRIP, RETURN_JOURNEY, TWO_WAY_TRIP } from '#/utils/tripTypes';

/** Full-screen pages of the home route. A step back leads from them to the form. */
const editors = {
  origin: { path: '/#sourceautocomplete', label: 'Origin' },
  destination: { path: '/#destinationautocomplete', label: 'Destination' },
  travellers: { path: '/#traveler-form', label: 'Travellers' },
  currency: { path: '/#currency-form', label: 'Currencies' },
} as const;

export interface SearchFormOptions {
  /** Where the page counts its taps. */
  readonly trackClick?: (label: string, value?: string) => void;
  /** Most special fares send the children home; with this they stay. */
  readonly keepsChildren?: boolean;
  /** Keeps the currency of the fares. Otherwise swapping the stations brings that of the new origin. */
  readonly keepsCurrency?: boolean;
}

export type SearchFormActions = ReturnType<typeof useSearchForm>;

/** What the taps on a search form do to the search that the store holds. */
export function useSearchForm({ trackClick = () => undefined, keepsChildren, keepsCurrency }: SearchFormOptions) {
  const store = useStore<AppState>();
  const dispatch = useDispatch();
  const currentSearch = () => store.getState().app.searchParams;

  function openEditor(editor: keyof typeof editors) {
    const { path, label } = editors[editor];
    trackClick(label);
    trackFirebaseEvent(`home_screen_${label.toLowerCase()}`);
    navigation.push(path);
  }

  function showDatePicker(dateType: HighlightedDateType) {
    const isReturn = dateType === RETURN_JOURNEY;
    if (isReturn) dispatch(actions.setTravellingType(TWO_WAY_TRIP));
    dispatch(actions.setHighlightedDateType(dateType));
    trackClick(isReturn ? 'Return Date' : 'Departure Date');
    trackFirebaseEvent('home_screen_calendar');
    navigation.push('/#date-picker');
  }

  function onChangeTravellerType(tripType: TripType) {
    const { onWardDate, returnDate } = currentSearch();
    const isOneWay = tripType === ONE_WAY_TRIP;
    const weekLater = trip.getReturnDate(onWardDate || undefined);
    trackClick(isOneWay ? 'One Way' : 'Round Trip');
    trackFirebaseEvent(isOneWay ? 'home_screen_oneway' : 'home_screen_roundtrip');
    dispatch(actions.setTravellingType(tripType));
    dispatch(actions.setDates({ dates: { onWardDate, returnDate: isOneWay ? '' : returnDate || weekLater } }));
  }

  function flipStations() {
    const { tripType, flow } = currentSearch();
    if (flow === REBOOK) return;
    trackClick('Flip Stations', tripType === ONE_WAY_TRIP ? 'One Way' : 'Round Trip');
    if (!keepsCurrency) dispatch(actions.setCurrencyCode({}));
    dispatch(actions.flipSearchStations());
  }

  /** The terms of one fare are not those of another. */
  function handleSpecialCat(category: string) {
    const { specialCategory, pax } = tapSpecialCat(currentSearch(), category, keepsChildren);
    dispatch(actions.updateSpecialCat(specialCategory));
    dispatch(actions.updatePax(pax));
    dispatch(actions.setSpecialCatTnCAgreementStatus(false));
  }

  return { openEditor, showDatePicker, onChangeTravellerType, flipStations, handleSpecialCat };
}
