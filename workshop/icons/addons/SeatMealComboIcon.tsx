/*
 * Draws the shared seatAndMeal path, unscaled, in the inherited text colour on a faint 26-unit
 * disc.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

import { seatAndMeal } from './shapes';

export const SeatMealComboIcon = CreateIcon(
  <>
    <Circle cx="13" cy="13" r="13" fill="#FEF4E8" opacity="0.1" />
    <Path d={seatAndMeal} fill="currentColor" />
  </>,
  '0 0 26 26',
);
