/*
 * Outlines a diagonal cross as one closed shape touching all four box edges, with no fill set.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const CrossCloseIcon = CreateIcon(
  <Path d="M8 6.3 14.3 0 16 1.7 9.7 8l6.3 6.3-1.7 1.7L8 9.7 1.7 16 0 14.3 6.3 8 0 1.7 1.7 0z" />,
  '0 0 16 16',
);
