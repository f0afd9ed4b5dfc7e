/*
 * Draws a minus as a filled bar, 11 wide and 1 tall, with rounded ends.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const SubtractIcon = CreateIcon(<Path d="M.5 0h10a.5.5 0 1 1 0 1H.5a.5.5 0 0 1 0-1" />);
