/*
 * Draws the shared calendar path without its own fill; AddToCalendarSmallIcon paints it white.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { calendar } from './shapes';

export const AddToCalendarIcon = CreateIcon(<Path d={calendar} />);
