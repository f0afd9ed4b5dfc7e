/*
 * Draws the outlined business seat in solid brownish orange.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { businessSeat } from './shapes';

export const BusinessClassOpenSeat = CreateIcon(<Path d={businessSeat} fill="#B06000" />);
