/*
 * Draws an empty grey ring; radius 8 plus half the 2-unit stroke makes it 18 across.
 */
import { CreateIcon } from '../CreateIcon';
import { Circle } from '../vector';

export const RadioOff = CreateIcon(<Circle cx="9" cy="9" r="8" fill="#FFF" stroke="#DDDDDD" strokeWidth="2" />);
