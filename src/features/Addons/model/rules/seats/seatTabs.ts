import { isOwnJourney } from '#/utils/booking/ownJourneys';
import { marketOf } from '#/utils/booking/segments';
import { SEAT_MEAL_COMBO_SSR_KEY } from '#/utils/booking/ssrCodes';
import type { PaxStripSegment } from '../../paxStrip';
import type { AddonsFlow, LoadedAddons } from '../../types';
import { isMember, type PassengerOnBoard, passengersOnBoard } from '../passengersOnBoard';

/** Seats can be chosen on the airline's own flights. */
export const isSeatOpen = ({ journey }: PassengerOnBoard) => isOwnJourney(journey);

/** A passenger with their seat, and the ones that stay empty beside it. */
function toEntry(addons: LoadedAddons, onBoard: PassengerOnBoard) {
  const { journeyKey, passengerKey, seat, ssrs } = onBoard;
  const passenger = addons.currentBooking.passengers[passengerKey];
  const held = addons.emptyAdjacentSeats[journeyKey]?.[passengerKey];
  const paidWith = isMember(addons.seatMealComboAddonSegments, onBoard) ? ssrs[SEAT_MEAL_COMBO_SSR_KEY]?.[0] : seat;
  return {
    key: passengerKey,
    name: passenger?.name ?? null,
    type: passenger?.passengerTypeCode ?? '',
    infant: passenger?.infant,
    label: [seat.unitDesignator ?? [], held?.seats ?? []].flat().sort().join(', '),
    amount: paidWith?.finalAmountOfAddon ?? 0,
    adjacentSeatAmount: held?.totalAmount ?? 0,
  };
}

/** The flights for which seats can be chosen, with everybody on board. */
export function seatTabs(addons: LoadedAddons, addonsFlow: AddonsFlow): readonly PaxStripSegment[] {
  const passengers = passengersOnBoard(addons, addonsFlow).filter(isSeatOpen);
  const flights = new Set(passengers.map(({ segment }) => segment));
  return [...flights].map((flight) => {
    const onBoard = passengers.filter(({ segment }) => segment === flight);
    return {
      name: marketOf(flight, ' - '),
      currentJourneyKey: onBoard[0]?.journeyKey ?? '',
      currentSegmentKey: flight.segmentKey,
      data: onBoard.map((passenger) => toEntry(addons, passenger)),
    };
  });
}
