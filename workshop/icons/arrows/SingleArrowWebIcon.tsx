/*
 * Builds a right-pointing arrow from three filled rounded bars, a shaft and two head strokes that
 * meet at the tip.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const SingleArrowWebIcon = CreateIcon(
  <Path d="M0.6 4.4l13.6 0a0.6 0.6 0 0 1 0 1.2l-13.6 0a0.6 0.6 0 0 1 0-1.2z m10.02-3.82l4 4a0.6 0.6 0 0 1-0.84 0.84l-4-4a0.6 0.6 0 0 1 0.84-0.84z m4 4.84l-4 4a0.6 0.6 0 0 1-0.84-0.84l4-4a0.6 0.6 0 0 1 0.84 0.84z" />,
  '0 0 15 10',
);
