/*
 * Draws an info sign in one path: the 5.9 circle runs against the 7 circle, leaving a 1.1-unit
 * ring around the dot and stem.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const InfoIconCirle = CreateIcon(
  <Path d="M0 7a7 7 0 1 1 14 0A7 7 0 1 1 0 7m1.1 0a5.9 5.9 0 1 0 11.8 0A5.9 5.9 0 1 0 1.1 7m5.75-3.05a.85.85 0 1 1 1.7 0 .85.85 0 1 1-1.7 0m.19 6.39a.65.65 0 0 1-1.28-.28l.86-3.9a.65.65 0 1 1 1.26.28z" />,
  '0 0 14 14',
);
