/*
 * Enlarges seatAndMeal 1.7 times, so 13, 13 maps to 22.2, 22.5, close to the disc's centre.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

import { seatAndMeal } from './shapes';

export const SeatMealComboIconDesktop = CreateIcon(
  <>
    <Circle cx="22.5" cy="22.5" r="22.5" />
    <Path d={seatAndMeal} fill="#FFF" transform="translate(0.1 0.4) scale(1.7)" />
  </>,
  '0 0 45 45',
);
