/*
 * Draws the outlined normal seat in solid orange.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { normalSeat } from './shapes';

export const SmallNormalOpenSeat = CreateIcon(<Path d={normalSeat} fill="#F7991D" />);
