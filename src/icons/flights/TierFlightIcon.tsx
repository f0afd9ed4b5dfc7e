/*
 * Shrinks the shared aircraft to 0.59 and turns it a quarter, with its origin at 7,6.
 */
import { CreateIcon } from '../CreateIcon';
import { aircraft } from '../shapes';
import { Path } from '../vector';

export const TierFlightIcon = CreateIcon(<Path d={aircraft} transform="translate(7 6) rotate(90) scale(0.59)" />);
