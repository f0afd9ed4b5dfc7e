/*
 * Draws the outlined business seat in black at 30% opacity.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { businessSeat } from './shapes';

export const BusinessClassCheckedinSeat = CreateIcon(<Path d={businessSeat} fill="#000" opacity="0.3" />);
