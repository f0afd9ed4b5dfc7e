/*
 * Draws a clock face: a ring with one upright hand and one slanting down to the right, joined near
 * the centre.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const FlightStatusNavTabIcon = CreateIcon(
  <Path d="M0 7a7 7 0 1 1 14 0 7 7 0 1 1-14 0z m1.1 0a5.9 5.9 0 1 0 11.8 0 5.9 5.9 0 1 0-11.8 0z m6.5-3.8l0 4a0.6 0.6 0 0 1-1.2 0l0-4a0.6 0.6 0 0 1 1.2 0z m-0.29 3.48l2.7 1.6a0.6 0.6 0 0 1-0.62 1.04l-2.7-1.6a0.6 0.6 0 0 1 0.62-1.04z" />,
);
