/*
 * Draws the shared tickInRing path, with neither a fill nor a box string set here.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { tickInRing } from './shapes';

export const CheckInNavTabIcon = CreateIcon(<Path d={tickInRing} />);
