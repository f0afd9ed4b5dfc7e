/*
 * Scales the shared aircraft by 1.05, turns it a quarter, then moves its origin to 12.5,11.
 */
import { CreateIcon } from '../CreateIcon';
import { aircraft } from '../shapes';
import { Path } from '../vector';

export const Flight = CreateIcon(
  <Path d={aircraft} fill="#559B09" transform="translate(12.5 11) rotate(90) scale(1.05)" />,
);
