/*
 * Draws a grey right-pointing chevron as a round-ended stroke, with the fill switched off.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const ExpandRightIcon = CreateIcon(
  <Path d="m1 1 4 4-4 4" fill="none" stroke="#777" strokeWidth="2" strokeLinecap="round" strokeLinejoin="round" />,
  '0 0 6 10',
);
