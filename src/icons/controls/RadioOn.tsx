/*
 * Draws the ring of RadioOff in orange with a radius 4 dot, so toggling keeps the outline in
 * place.
 */
import { CreateIcon } from '../CreateIcon';
import { Circle } from '../vector';

export const RadioOn = CreateIcon(
  <>
    <Circle cx="9" cy="9" r="8" fill="#FFF" stroke="#F7941D" strokeWidth="2" />
    <Circle cx="9" cy="9" r="4" fill="#EDB16A" />
  </>,
);
