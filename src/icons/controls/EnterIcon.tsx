/*
 * Draws the shared enter path at its natural size, in a 14 by 12 box.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { enter } from './shapes';

export const EnterIcon = CreateIcon(<Path d={enter} />, '0 0 14 12');
