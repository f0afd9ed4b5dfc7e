/*
 * Draws a brown aircraft, turned 135 degrees clockwise, over a cream disc that fills the 35 by 35
 * canvas.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { aircraft } from '#/icons/shapes';
import { Circle, Path } from '#/icons/vector';

export const FlightDownArrow = CreateIcon(
  <>
    <Circle cx="17.5" cy="17.5" r="17.5" fill="#FFEBD4" />
    <Path d={aircraft} fill="#A37947" transform="translate(18.9 18.9) rotate(135) scale(0.99)" />
  </>,
  '0 0 35 35',
);
