/*
 * Draws a radius 7.5 disc with the tick cut out as a hole, leaving the fill unset.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const TickWithCircleIcon = CreateIcon(
  <Path d="M0 7.5a7.5 7.5 0 1 1 15 0 7.5 7.5 0 1 1-15 0m6.57 1.4L4.83 7.18a.75.75 0 0 0-1.06 1.06l2.3 2.3a.75.75 0 0 0 1.09-.03l4.1-4.6a.75.75 0 1 0-1.12-1z" />,
  '0 0 15 15',
);
