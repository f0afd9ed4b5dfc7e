/*
 * Draws the shared calendar path in white, which needs a darker background to show.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';
import { calendar } from './shapes';

export const AddToCalendarSmallIcon = CreateIcon(<Path d={calendar} fill="#FFF" />);
