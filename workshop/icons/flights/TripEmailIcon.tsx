/*
 * Draws an envelope inside TripRing; the flap is a separate triangle, set apart from the body by a
 * thin gap.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { TripRing } from '#/icons/frames';
import { Path } from '#/icons/vector';

export const TripEmailIcon = CreateIcon(
  <TripRing>
    <Path d="M6.6 7.4l8.8 0-4.4 3.8z m-0.6 1.2l4.5 3.9a0.8 0.8 0 0 0 1 0l4.5-3.9v5.5a0.8 0.8 0 0 1-0.8 0.8h-8.4a0.8 0.8 0 0 1-0.8-0.8z" />
  </TripRing>,
);
