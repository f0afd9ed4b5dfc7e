/*
 * Draws a small filled triangle pointing down, with rounded corners.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const HomeDownArrowIcon = CreateIcon(
  <Path d="M.5 0h6a.4.4 0 0 1 .29.68l-3 3.1a.4.4 0 0 1-.58 0l-3-3.1A.4.4 0 0 1 .5 0" />,
  '0 0 7 4',
);
