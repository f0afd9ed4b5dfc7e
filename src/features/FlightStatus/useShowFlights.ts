import { useContext } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '#/features/App/model/appState';
import { navigation } from '#/platform/navigation';
import { DatesContext } from './DatesContext';
import { setFlightStatusInfoToLocalStorage, setModifyPopup } from './model/actions';
import { prepareParmesForFlightStatus, type StatusSearch } from './model/rules/statusSearch';
import { selectFlightStatus } from './model/selectors';

/** Remembers a search and opens its results. */
export function useShowFlights() {
  const { getState, dispatch } = useStore<AppState>();
  const dates = useContext(DatesContext);

  return (search: StatusSearch, open: (address: string) => void = navigation.push) => {
    const { trip } = selectFlightStatus(getState());
    const { dateLabel, flightNumber } = search;
    dispatch(setFlightStatusInfoToLocalStorage({ ...trip, dateLabel, flightNumber, flightDate: dates[dateLabel] }));
    dispatch(setModifyPopup(false));
    open(`/flight-status/results?${prepareParmesForFlightStatus(search)}`);
  };
}
