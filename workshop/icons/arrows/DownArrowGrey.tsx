/*
 * Draws a rounded downward chevron as a filled outline whose colour is inherited.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const DownArrowGrey = CreateIcon(
  <Path d="M6 4.61 10.1.34a1.1 1.1 0 1 1 1.6 1.52l-4.9 5.1a1.1 1.1 0 0 1-1.6 0L.3 1.86A1.1 1.1 0 1 1 1.9.34z" />,
  '0 0 16 12',
);
