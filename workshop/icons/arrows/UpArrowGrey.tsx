/*
 * Draws a rounded upward chevron as a filled outline whose colour is inherited.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const UpArrowGrey = CreateIcon(
  <Path d="M6 2.69 1.9 6.96A1.1 1.1 0 0 1 .3 5.44L5.2.34a1.1 1.1 0 0 1 1.6 0l4.9 5.1a1.1 1.1 0 1 1-1.6 1.52z" />,
  '0 0 16 12',
);
