import { createContext, useContext } from 'react';
import { useSelector } from 'react-redux';
import type { AppState } from '#/features/App/model/appState';
import type { FlightKeys } from '#/types/availability';
import type { Maybe } from '#/types/maybe';
import type { SearchFromUrl } from './model/searchFromUrl';
import type { TripIndex } from './model/types';

/** What the page knows beside the store, and what a tap on its parts does. */
export interface FlightResultsPage {
  /** The search in the address. */
  readonly search: SearchFromUrl;
  readonly isRoundTrip: boolean;
  /** The trip whose list shows. */
  readonly tripIndex: TripIndex;
  /** With a fare of this list the choice is complete. */
  readonly isLastList: boolean;

  /** Takes a fare for the trip that shows; after an onward one the return list opens. */
  readonly onFlightSelect: (fare: FlightKeys) => void;
  /** Goes on to the passengers; with a hold offer's code the fare is held for them. */
  readonly createBookingMobile: (fareLockCode?: string) => void;
  /** Closes it without a search: what was entered gives way to the search in the address. */
  readonly closeModifyDrawer: () => void;
  /** Back to the search form; in a change of flight, to the trip that it belongs to. */
  readonly gobackTohome: () => void;
  /** Opens the search for changes; of a booked flight only the day can change. */
  readonly modifySearch: () => void;

  readonly showCompareFares: boolean;
  readonly openCompareFares: () => void;
  readonly hideCompareFares: () => void;

  /** The notice on what the searched stations ask of travellers. */
  readonly isModalForWarningOpen: boolean;
  readonly setIsModalForWarningOpen: (isOpen: boolean) => void;
}

/** The chosen fares, as the history keeps them: after a reload nothing else knows them. */
export interface ResultsPageState {
  readonly onwardFare?: Maybe<FlightKeys>;
  readonly returnFare?: Maybe<FlightKeys>;
}

export const FlightResultsContext = createContext<FlightResultsPage | undefined>(undefined);

export function useFlightResults() {
  const page = useContext(FlightResultsContext);
  if (!page) throw new Error('The flight results show inside their page only.');
  return page;
}

/** The key of the fare that is chosen on a journey, if one is. Only the journeys that a tap concerns are drawn again. */
export function useChosenFare(journeyKey: string) {
  const { tripIndex } = useFlightResults();
  return useSelector(({ search }: AppState) => {
    const chosen = tripIndex === 0 ? search.onwardFlightKeys : search.returnFlightKeys;
    return chosen.journeyKey === journeyKey ? chosen.fareAvailabilityKey : undefined;
  });
}
