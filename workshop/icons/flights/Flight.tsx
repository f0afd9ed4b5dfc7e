/*
 * Draws the shared aircraft in green, turned 90 degrees clockwise, with its origin moved to (12.5,
 * 11).
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { aircraft } from '#/icons/shapes';
import { Path } from '#/icons/vector';

export const Flight = CreateIcon(
  <Path d={aircraft} fill="#559B09" transform="translate(12.5 11) rotate(90) scale(1.05)" />,
);
