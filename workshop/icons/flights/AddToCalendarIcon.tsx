/*
 * Draws the shared calendar path without a fill, so its colour is inherited.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';
import { calendar } from './shapes';

export const AddToCalendarIcon = CreateIcon(<Path d={calendar} />);
