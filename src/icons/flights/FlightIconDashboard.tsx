/*
 * Enlarges the shared aircraft 1.6 times and turns it a quarter, with its origin halfway down the
 * 32-unit height.
 */
import { CreateIcon } from '../CreateIcon';
import { aircraft } from '../shapes';
import { Path } from '../vector';

export const FlightIconDashboard = CreateIcon(
  <Path d={aircraft} fill="#C30B12" transform="translate(18.42 16) rotate(90) scale(1.6)" />,
  '0 0 37 32',
);
