import { navigation } from '#/platform/navigation';
import { AddonTnCs } from '#/shared/AddonTnCs';
import { getSearchParamsfromAddons } from '#/utils/booking/searchAgain';
import { tripDetailsOf } from '#/utils/bookingPageQuery';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { maxSeatShortage } from '../model/rules/seats/maxSeatShortage';

/** Where a TarlaMax fare was sold to more travellers than a cabin has seats for, the only way on is another fare. */
export function MaxSeatShortage() {
  const addons = useAddons();
  const { currentBooking, tarlaMaxFareJourneys } = addons;
  const shortage = maxSeatShortage(addons, useAddonsFlow(), ({ journeyKey }) =>
    tarlaMaxFareJourneys.includes(journeyKey),
  );
  const leave = () =>
    navigation.push(
      currentBooking.recordLocator ? tripDetailsOf(currentBooking) : getSearchParamsfromAddons(currentBooking),
    );
  return shortage && <AddonTnCs ssrId="infantSeats" shortage={shortage} setAddonTnCDetailsVisibility={leave} />;
}
