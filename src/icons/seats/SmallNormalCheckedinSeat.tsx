/*
 * Draws the outlined normal seat in black at 30% opacity.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { normalSeat } from './shapes';

export const SmallNormalCheckedinSeat = CreateIcon(<Path d={normalSeat} fill="#000" opacity="0.3" />);
