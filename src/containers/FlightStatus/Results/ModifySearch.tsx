/*
 * Shows the flight status search fields in a window whose visibility is kept in the store as
 * modifyPopup. A search closes the window and then shows the flights for the changed search. It
 * passes navigation.replace, so the former results do not stay behind as a step in the history.
 */
import { useDispatch, useSelector } from 'react-redux';
import { ModifySearchWindow } from '#/AppComponents/ModifySearchWindow';
import { navigation } from '#/platform/navigation';
import { setModifyPopup } from '../model/actions';
import type { StatusSearch } from '../model/rules/statusSearch';
import { selectFlightStatus } from '../model/selectors';
import { SearchFields } from '../SearchFields';
import { useShowFlights } from '../useShowFlights';

export function ModifySearch() {
  const dispatch = useDispatch();
  const showFlights = useShowFlights();
  const { modifyPopup } = useSelector(selectFlightStatus);
  const close = () => dispatch(setModifyPopup(false));
  const search = (changed: StatusSearch) => {
    close();
    showFlights(changed, navigation.replace);
  };
  return (
    <ModifySearchWindow isOpen={modifyPopup} close={close}>
      <SearchFields onSearch={search} />
    </ModifySearchWindow>
  );
}
