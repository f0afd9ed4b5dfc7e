/*
 * Draws an empty ring: radius 8.5 plus half the default 1-unit stroke reaches 9, the box edge.
 */
import { CreateIcon } from '../CreateIcon';
import { Circle } from '../vector';

export const CheckboxOffIcon = CreateIcon(<Circle cx="9" cy="9" r="8.5" fill="none" stroke="#9B9B9B" />, '0 0 18 18');
