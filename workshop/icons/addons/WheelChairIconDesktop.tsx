/*
 * Draws the shared wheelchairUser path in white at 0.7 scale, offset by 7, 6, on a 45-unit disc.
 */
import { wheelchairUser } from '#/icons/addons/shapes';
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

export const WheelChairIconDesktop = CreateIcon(
  <>
    <Circle cx="22.5" cy="22.5" r="22.5" />
    <Path d={wheelchairUser} fill="#FFF" transform="translate(7 6) scale(0.7)" />
  </>,
  '0 0 45 45',
);
