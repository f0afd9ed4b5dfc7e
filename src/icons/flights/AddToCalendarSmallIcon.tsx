/*
 * Draws the shared calendar path in white, so it needs a darker backdrop to show.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { calendar } from './shapes';

export const AddToCalendarSmallIcon = CreateIcon(<Path d={calendar} fill="#FFF" />);
