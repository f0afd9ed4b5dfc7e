/*
 * Draws the shared tickInRing path at its own size in the inherited colour.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';
import { tickInRing } from './shapes';

export const CheckInNavTabIcon = CreateIcon(<Path d={tickInRing} />);
