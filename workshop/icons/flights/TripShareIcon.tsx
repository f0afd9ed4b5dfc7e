/*
 * Draws a share symbol inside TripRing: one hollow node on the left, joined by slanted bars to two
 * on the right.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { TripRing } from '#/icons/frames';
import { Path } from '#/icons/vector';

/**
 * The inner circle of each node runs against the outer one, which opens its centre.
 */
export const TripShareIcon = CreateIcon(
  <TripRing>
    <Path d="M5.8 11a1.7 1.7 0 1 1 3.4 0 1.7 1.7 0 1 1-3.4 0z m0.9 0a0.8 0.8 0 1 0 1.6 0 0.8 0.8 0 1 0-1.6 0z m5.4-3.4a1.7 1.7 0 1 1 3.4 0 1.7 1.7 0 1 1-3.4 0z m0.9 0a0.8 0.8 0 1 0 1.6 0 0.8 0.8 0 1 0-1.6 0z m-0.9 6.8a1.7 1.7 0 1 1 3.4 0 1.7 1.7 0 1 1-3.4 0z m0.9 0a0.8 0.8 0 1 0 1.6 0 0.8 0.8 0 1 0-1.6 0z m-4.27-4.49l3.4-1.9 0.44 0.78-3.4 1.9z m0.44 1.4l3.4 1.9-0.44 0.78-3.4-1.9z" />
  </TripRing>,
  '0 0 22 22',
);
