/*
 * Turns the shared aircraft a quarter at its natural size, leaving the fill unset.
 */
import { CreateIcon } from '../CreateIcon';
import { aircraft } from '../shapes';
import { Path } from '../vector';

export const FlightJourneyIcon = CreateIcon(
  <Path d={aircraft} transform="translate(10.95 10) rotate(90)" />,
  '0 0 22 20',
);
