import { useDispatch, useSelector } from 'react-redux';
import { addError } from '#/features/App/model/actions';
import { navigation } from '#/platform/navigation';
import type { Journey } from '#/types/booking';
import { storageUtils } from '#/utils/storageUtils';
import { useOnOpening } from '#/utils/useOnOpening';
import { FlightChoice, feeUnknown } from '../FlightChoice';
import { fetchChangeFees } from '../model/actions';
import { selectTrips } from '../model/selectors';
import { useOpenBooking } from '../useOpenBooking';
import { searchForChange } from './searchForChange';

/** Leads to the flights that can take the place of one of the trip's. */
export default function ModifyTrip() {
  const dispatch = useDispatch();
  const { booking } = useOpenBooking();
  const { modifyFee } = useSelector(selectTrips);

  useOnOpening(() => {
    dispatch(fetchChangeFees(booking));
  });

  const choose = async (journey: Journey) => {
    if (!modifyFee?.length) {
      dispatch(addError(feeUnknown('CHANGEBOOKING')));
      return;
    }
    await storageUtils.storeDDFareFlag(Boolean(booking.isFareBreakupHidden)); // the price bars ahead read it
    navigation.push(searchForChange(booking, journey));
  };
  return <FlightChoice purpose="CHANGEBOOKING" isBusy={!modifyFee} onChoose={choose} />;
}
