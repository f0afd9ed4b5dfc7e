/*
 * Draws a person from a radius 2.5 head and separate shoulders, with a 1-unit gap between them.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const TripTravellerIcon = CreateIcon(
  <Path d="M2.5 2.5a2.5 2.5 0 1 1 5 0 2.5 2.5 0 1 1-5 0M10 10H0V9a2.5 2.5 0 0 1 1.45-2.25A7.5 7.5 0 0 1 5 6a7.5 7.5 0 0 1 3.55.75A2.5 2.5 0 0 1 10 9z" />,
);
