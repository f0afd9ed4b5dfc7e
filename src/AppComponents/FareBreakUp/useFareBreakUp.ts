import { useSelector } from 'react-redux';
import { makeSelectEmptyAdjacentSeats } from '#/containers/Addons/model/selectors';
import type { Booking } from '#/types/booking';
import { type FareBreakUpChoices, getFareBreakUp } from '#/utils/fareBreakUp';

const selectEmptyAdjacentSeats = makeSelectEmptyAdjacentSeats();

/** The break-up with the seats that are being blocked beside passengers. */
export function useFareBreakUp(booking: Booking, choices?: FareBreakUpChoices) {
  const emptyAdjacentSeatsMap = useSelector(selectEmptyAdjacentSeats);
  return getFareBreakUp(booking, { emptyAdjacentSeatsMap, ...choices });
}
