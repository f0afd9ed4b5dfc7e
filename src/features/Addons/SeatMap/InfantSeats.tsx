import { navigation } from '#/platform/navigation';
import { AddonTnCs } from '#/shared/AddonTnCs';
import { getSearchParamsfromAddons } from '#/utils/booking/searchAgain';
import { tripDetailsOf } from '#/utils/bookingPageQuery';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { checkingInfantwithSeat } from '../model/rules/seats/infantSeats';

/** Where the cabins have too few rows for all infants of a TarlaMax fare, the only way on is another fare. */
export function InfantSeats() {
  const addons = useAddons();
  const addonsFlow = useAddonsFlow();
  const { currentBooking } = addons;
  const leave = () =>
    navigation.push(
      currentBooking.recordLocator ? tripDetailsOf(currentBooking) : getSearchParamsfromAddons(currentBooking),
    );
  return (
    checkingInfantwithSeat(addons, addonsFlow) && <AddonTnCs ssrId="infantSeats" setAddonTnCDetailsVisibility={leave} />
  );
}
