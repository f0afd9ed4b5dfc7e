/*
 * Shows the notices that apply to a passenger one after the other in a single modal. The list is
 * worked out anew on each render, and the first notice whose key hasn't been read is shown. OK
 * stores that key, which brings up the next notice or hides the modal. The read keys are component
 * state, so they are forgotten on unmount.
 */
import { useContext, useState } from 'react';
import { ConfirmationModal } from '#/components/ConfirmationModal';
import type { Place } from '#/types/addons';
import { isJourneyHasTarlaMaxProductClass } from '#/utils/booking/productClasses';
import { ScreenDimsContext } from '#/utils/ScreenDimsContext';
import { useAddons, useAddonsFlow } from '../AddonsContext';
import { passengersOnBoard } from '../model/rules/passengersOnBoard';
import { hasWheelChair } from '../model/rules/wheelchair';
import type { AddonsFlow, LoadedAddons } from '../model/types';
import { EMPTY_SEATS_AT_CHECK_IN, WHEELCHAIR_ON_TARLA_MAX } from './texts';

/** What the traveller should know before choosing a seat for the passenger, each with a key of its own. */
function findNotices(addons: LoadedAddons, addonsFlow: AddonsFlow, place: Place) {
  const { currentBooking, emptyAdjacentSeatsApi } = addons;
  const { journeyKey, passengerKey } = place;
  const isOnMaxFare = isJourneyHasTarlaMaxProductClass(currentBooking, journeyKey);
  // Kept seats of any passenger on this journey are enough. The key of that notice therefore names
  // the journey alone, and one OK settles it for everybody, while the wheelchair notice is keyed
  // by passenger too.
  const holdsEmptySeats = passengersOnBoard(addons, addonsFlow).some(
    (passenger) =>
      passenger.journeyKey === journeyKey && emptyAdjacentSeatsApi[journeyKey]?.[passenger.passengerKey]?.seats.length,
  );
  // A notice that doesn't apply leaves an empty array, which flat() removes. The order matters:
  // the wheelchair notice is shown first.
  return [
    isOnMaxFare && hasWheelChair(addons, place)
      ? { ...WHEELCHAIR_ON_TARLA_MAX, key: `wheelchair ${journeyKey} ${passengerKey}` }
      : [],
    addonsFlow.flow === 'webCheckInFlow' && holdsEmptySeats
      ? { ...EMPTY_SEATS_AT_CHECK_IN, key: `empty seats ${journeyKey}` }
      : [],
  ].flat();
}

export function SeatNotices({ place }: { place: Place }) {
  const { isDesktop } = useContext(ScreenDimsContext);
  const [read, setRead] = useState<readonly string[]>([]);
  const notice = findNotices(useAddons(), useAddonsFlow(), place).find(({ key }) => !read.includes(key));
  return (
    <ConfirmationModal
      visible={notice !== undefined}
      title={notice?.title ?? ''}
      description={notice?.description ?? ''}
      primaryButtonText="OK"
      onPrimaryButtonPress={() => notice && setRead([...read, notice.key])}
      isDesktop={isDesktop}
    />
  );
}
