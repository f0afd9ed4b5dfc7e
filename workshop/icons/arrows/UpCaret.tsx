/*
 * Strokes an open orange chevron from 1, 1 through 5, 5 to 9, 1.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const UpCaret = CreateIcon(
  <Path d="m1 1 4 4 4-4" fill="none" stroke="#F7941D" strokeWidth="1.6" strokeLinecap="round" strokeLinejoin="round" />,
  '0 0 10 6',
);
