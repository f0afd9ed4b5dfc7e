/*
 * Draws the filled-in business seat in green.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { businessSeatTaken } from './shapes';

export const BusinessClassSelectedSeat = CreateIcon(<Path d={businessSeatTaken} fill="#1CAF5E" />);
