/*
 * Draws the outlined business seat in brownish orange, shrunk to about 13 by 12 units.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { businessSeat } from './shapes';

export const SmallBusinessClassOpenSeat = CreateIcon(
  <Path d={businessSeat} fill="#B06000" transform="scale(0.433 0.429)" />,
);
