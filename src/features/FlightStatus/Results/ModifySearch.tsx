/*
 * Lets the search be changed on top of the results. The window follows the store's modifyPopup
 * flag, and a new search replaces the present address, so that a step back does not lead through
 * the searches made before it.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigation } from '#/platform/navigation';
import { ModifySearchWindow } from '#/shared/ModifySearchWindow';
import { setModifyPopup } from '../model/actions';
import { selectFlightStatus } from '../model/selectors';
import { SearchFields } from '../SearchFields';
import { useShowFlights } from '../useShowFlights';

export function ModifySearch() {
  const dispatch = useDispatch();
  const showFlights = useShowFlights();
  const { modifyPopup } = useSelector(selectFlightStatus);
  return (
    <ModifySearchWindow isOpen={modifyPopup} close={() => dispatch(setModifyPopup(false))}>
      <SearchFields onSearch={(search) => showFlights(search, navigation.replace)} />
    </ModifySearchWindow>
  );
}
