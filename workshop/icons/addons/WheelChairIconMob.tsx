/*
 * Draws wheelchairUser at 0.4 scale in the inherited text colour, over a faint cream disc on a
 * 26-unit canvas.
 */
import { wheelchairUser } from '#/icons/addons/shapes';
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

export const WheelChairIconMob = CreateIcon(
  <>
    <Circle cx="13" cy="13" r="13" fill="#FEF4E8" opacity="0.1" />
    <Path d={wheelchairUser} fill="currentColor" transform="translate(5 4) scale(0.4)" />
  </>,
  '0 0 26 26',
);
