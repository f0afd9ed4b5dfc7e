/*
 * Draws the outlined business seat in faint black, shrunk from 30 by 28 units to about 13 by 12.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { businessSeat } from './shapes';

export const SmallBusinessClassCheckedinSeat = CreateIcon(
  <Path d={businessSeat} fill="#000" opacity="0.3" transform="scale(0.433 0.429)" />,
);
