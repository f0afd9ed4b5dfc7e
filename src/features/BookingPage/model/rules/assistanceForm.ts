import type { SpecialAssistanceOption } from '#/types/config';
import type { BookingPageState, SpecialAssistanceSelection } from '../types';
import { bookedAssistance } from './assistance';

/** What the passenger asks for: as it was changed, or as the booking holds it. */
export function assistanceOf(
  { currentBooking, specialAssistance }: BookingPageState,
  passengerKey: string,
  options: readonly SpecialAssistanceOption[],
): readonly SpecialAssistanceSelection[] {
  const changed = specialAssistance[passengerKey];
  return changed ?? (currentBooking.journeys ? bookedAssistance(currentBooking, passengerKey, options) : []);
}
