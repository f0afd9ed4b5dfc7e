import { addError } from '#/features/App/model/actions';
import type { AddonType, Place, SelectedSeat } from '#/types/addons';
import { ADJACENT_SEAT, PREVO_SSR_KEY, PREVO_SSR_KEY_BACKEND } from '#/utils/booking/ssrCodes';
import { isSSRSold } from '#/utils/booking/ssrSold';
import { EMPTY } from '#/utils/empty';
import { notice } from '#/utils/errorItem';
import { deleteSSR, setEmptyAdjacentSeats, setSelectedSeats } from '../actions';
import type { LoadedAddons } from '../types';

export const keysOf = ({ journeyKey, segmentKey, passengerKey }: Place) => ({
  currentJourneyKey: journeyKey,
  currentSegmentKey: segmentKey,
  currentUserCode: passengerKey,
});

export const heldSsrs = (
  { selectedSSRs }: Pick<LoadedAddons, 'selectedSSRs'>,
  { journeyKey, segmentKey, passengerKey }: Place,
  ssrType: AddonType,
) => selectedSSRs[journeyKey]?.[segmentKey]?.[passengerKey]?.[ssrType] ?? [];

export const chooseSeat = ({ journeyKey, segmentKey, passengerKey }: Place, seatInfo: SelectedSeat) =>
  setSelectedSeats({
    currentJourneyKey: journeyKey,
    currentSegmentKey: segmentKey,
    selectedPassenger: passengerKey,
    seatInfo,
  });

export const clearSeat = (place: Place) => chooseSeat(place, EMPTY);

/** The bundles bring priority services of their own. */
export function dropPrevo(addons: LoadedAddons, place: Place) {
  const [ssrDetails] = heldSsrs(addons, place, PREVO_SSR_KEY);
  return ssrDetails && !isSSRSold(addons.currentBooking, place, PREVO_SSR_KEY_BACKEND)
    ? [deleteSSR({ ...keysOf(place), ssrType: PREVO_SSR_KEY, ssrDetails })]
    : [];
}

/** Gives up the seats kept empty beside the passenger. */
export function dropAdjacentSeats(addons: LoadedAddons, place: Place) {
  const { journeyKey, passengerKey } = place;
  const [ssrDetails] = heldSsrs(addons, place, ADJACENT_SEAT);
  const isKept = addons.emptyAdjacentSeats[journeyKey]?.[passengerKey]?.seats !== undefined;
  return [
    ssrDetails ? deleteSSR({ ...keysOf(place), ssrType: ADJACENT_SEAT, ssrDetails, ssrIndex: 0 }) : [],
    isKept
      ? setEmptyAdjacentSeats({
          currentJourneyKey: journeyKey,
          selectedPassenger: passengerKey,
        })
      : [],
  ].flat();
}

/** Why a tap changes nothing, shown until it is read. */
export const refuseTap = (id: string, description: string, title: string) =>
  addError(notice(id, description, { title, duration: 7000 }));
