/*
 * Shrinks tickInRing by 0.786, which takes 14 units to about the 11 of the canvas.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';
import { tickInRing } from './shapes';

export const CheckedInIcon = CreateIcon(<Path d={tickInRing} transform="scale(0.786)" />, '0 0 11 11');
