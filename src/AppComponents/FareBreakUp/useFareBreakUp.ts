import { useSelector } from 'react-redux';
import { selectEmptyAdjacentSeats } from '#/containers/Addons/model/selectors';
import type { Booking } from '#/types/booking';
import { type FareBreakUpChoices, getFareBreakUp } from '#/utils/fareBreakUp';

/** The break-up with the seats that are being blocked beside passengers. */
export function useFareBreakUp(booking: Booking, choices?: FareBreakUpChoices) {
  const emptyAdjacentSeatsMap = useSelector(selectEmptyAdjacentSeats);
  return getFareBreakUp(booking, { emptyAdjacentSeatsMap, ...choices });
}
