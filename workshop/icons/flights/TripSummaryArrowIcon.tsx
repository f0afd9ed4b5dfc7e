/*
 * Draws a right-pointing arrow from a thin shaft and a separate chevron head.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const TripSummaryArrowIcon = CreateIcon(
  <Path d="M0 4.45h12.8v1.1h-12.8z m8.7-3.65l0.8-0.8 4.5 4.6 0 0.8-4.5 4.6-0.8-0.8 4.1-4.2z" />,
);
