/*
 * Requests the change fees of the open booking, lets the traveller choose a journey and opens the
 * flight search for it. The fees in the trips state steer the page: undefined keeps it busy, an
 * empty list blocks the choice with an error, and a filled one lets it through.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { addError } from '#/containers/App/model/actions';
import { navigation } from '#/platform/navigation';
import type { Journey } from '#/types/booking';
import { SECOND } from '#/utils/durations';
import { ErrorItem } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import { FlightChoice } from '../FlightChoice';
import { fetchChangeFees } from '../model/actions';
import { selectTrips } from '../model/selectors';
import { useOpenBooking } from '../useOpenBooking';
import { searchForChange } from './searchForChange';

const withoutFee = new ErrorItem({
  id: 'modify_failure',
  description: 'Unable to Modify Booking. Please contact Customer Care',
  action: 'DISMISS',
  duration: 5 * SECOND,
});

/** Leads to the flights that can take the place of one of the trip's. */
export default function ModifyTrip() {
  const dispatch = useDispatch();
  const { booking } = useOpenBooking();
  const { modifyFee } = useSelector(selectTrips);

  // Runs once on mount, with the booking that is open then.
  useEffect(() => {
    dispatch(fetchChangeFees(booking));
  }, []);

  const choose = async (journey: Journey) => {
    if (!modifyFee?.length) {
      dispatch(addError(withoutFee));
      return;
    }
    // Awaited before the navigation, so that the flag is already stored when the next page reads
    // it.
    await storageUtils.storeDDFareFlag(Boolean(booking.isFareBreakupHidden)); // the price bars ahead read it
    navigation.push(searchForChange(booking, journey));
  };
  return <FlightChoice purpose="CHANGEBOOKING" isBusy={!modifyFee} onChoose={choose} />;
}
