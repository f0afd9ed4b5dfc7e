/*
 * Draws the filled-in business seat in green, shrunk from 30 by 28 units to about 13 by 12.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { businessSeatTaken } from './shapes';

export const SmallBusinessClassSelectedSeat = CreateIcon(
  <Path d={businessSeatTaken} fill="#1CAF5E" transform="scale(0.433 0.429)" />,
);
