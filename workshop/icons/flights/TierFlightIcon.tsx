/*
 * Draws the shared aircraft turned 90 degrees clockwise, at 0.59 scale, in the inherited colour.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { aircraft } from '#/icons/shapes';
import { Path } from '#/icons/vector';

export const TierFlightIcon = CreateIcon(<Path d={aircraft} transform="translate(7 6) rotate(90) scale(0.59)" />);
