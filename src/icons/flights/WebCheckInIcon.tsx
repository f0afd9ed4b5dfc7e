/*
 * Draws the shared aircraft turned 45 degrees, its origin 0.89 right of and above the box centre
 * at 7,6.
 */
import { CreateIcon } from '../CreateIcon';
import { aircraft } from '../shapes';
import { Path } from '../vector';

export const WebCheckInIcon = CreateIcon(
  <Path d={aircraft} fill="#C30B12" transform="translate(7.89 5.11) rotate(45) scale(0.63)" />,
  '0 0 14 12',
);
