/*
 * Asks for the change fees of the open booking through `fetchChangeFees`, and hands the fees it
 * reads from the store to `FareRules`.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useLocation } from 'react-router';
import FareRules from '#/features/BookingPage/FareRules';
import { navigation } from '#/platform/navigation';
import { Page } from '#/shared/Page';
import { useOnOpening } from '#/utils/useOnOpening';
import { fetchChangeFees } from './model/actions';
import { selectTrips } from './model/selectors';
import { useOpenBooking } from './useOpenBooking';

/** What it costs to cancel or to move the flights of the open trip. */
export default function FareRulesPage() {
  const dispatch = useDispatch();
  const { booking, addressOf } = useOpenBooking();
  // The flight choice passes its own path and query here. Without that state, as when the address
  // is opened directly, going back leads to the trip's page.
  const from: string | undefined = useLocation().state?.redirectTo;
  const { cancelFee, modifyFee } = useSelector(selectTrips);

  useOnOpening(() => {
    dispatch(fetchChangeFees(booking));
  });

  return (
    <Page title="Fare Rules" goBack={() => navigation.backTo(from ?? addressOf())}>
      <FareRules booking={booking} cancelFee={cancelFee} modifyFee={modifyFee} />
    </Page>
  );
}
