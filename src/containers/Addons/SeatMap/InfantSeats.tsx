import { useContext } from 'react';
import { ConfirmationModal } from '#/components/ConfirmationModal';
import { navigation } from '#/platform/navigation';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { useAddons, useAddonsRoad } from '../AddonsContext';
import { checkingInfantwithSeat } from '../model/rules/infantSeats';
import { getSearchParamsfromAddons } from '../model/rules/searchAgain';

/** Where the cabins have too few rows for all infants of a TarlaMax fare, the only way on is another fare. */
export function InfantSeats() {
  const { isDesktop } = useContext(ScreenDimsContext);
  const addons = useAddons();
  const road = useAddonsRoad();
  const { currentBooking } = addons;
  const { recordLocator, contacts } = currentBooking;

  const leave = () =>
    navigation.push(
      recordLocator
        ? `/trips/details?pnr=${recordLocator}&last=${contacts.P?.name.last ?? ''}`
        : getSearchParamsfromAddons(currentBooking),
    );
  return (
    <ConfirmationModal
      visible={checkingInfantwithSeat(addons, road)}
      title="Information"
      description="TMAX Fare seat are not available with infant, Please select another fare from search."
      primaryButtonText="Okay"
      onPrimaryButtonPress={leave}
      isDesktop={isDesktop}
    />
  );
}
