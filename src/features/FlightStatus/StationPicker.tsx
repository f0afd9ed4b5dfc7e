/*
 * Lets the traveller pick the station for one end of the trip, puts it into the store and returns
 * to the page below. The list can be reloaded after its request has failed.
 */
import { useDispatch, useSelector } from 'react-redux';
import { Autocomplete } from '#/components/Autocomplete';
import { isFirstPage, navigation } from '#/platform/navigation';
import { fetchStations, setTripDestination, setTripSource } from './model/actions';
import { POPULAR_STATIONS } from './model/constants';
import { selectFlightStatus } from './model/selectors';
import type { TripEnd } from './model/types';

/** Back to the page that the picker belongs to, also where it was opened by its address. */
function close() {
  const location = navigation.location();
  // The first page has nothing behind it, so going back would not close the picker there; dropping
  // the hash does.
  if (isFirstPage(location)) navigation.replace({ ...location, hash: '' });
  else navigation.goBack();
}

const setEnd = { source: setTripSource, destination: setTripDestination };

/** Chooses where the flight begins or ends. */
export function StationPicker({ end }: { end: TripEnd }) {
  const dispatch = useDispatch();
  const { stations, haveStationsFailed, trip } = useSelector(selectFlightStatus);
  // A station already at either end is left out of the popular ones: with DEL and BOM chosen,
  // neither is suggested. The full list still holds both.
  const ends = [trip.source.stationCode, trip.destination.stationCode];
  return (
    <Autocomplete
      title={end === 'source' ? 'Select Source' : 'Select Destination'}
      stations={stations}
      reload={haveStationsFailed ? () => dispatch(fetchStations()) : undefined}
      popularStations={stations.filter(
        ({ stationCode }) => POPULAR_STATIONS.includes(stationCode) && !ends.includes(stationCode),
      )}
      chooseStation={(station) => {
        dispatch(setEnd[end](station));
        close();
      }}
      closeAutocomplete={close}
    />
  );
}
