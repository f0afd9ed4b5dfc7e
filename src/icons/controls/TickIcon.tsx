/*
 * Outlines a tick as a filled shape, not a stroke, so a stroke width would not set its thickness.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const TickIcon = CreateIcon(
  <Path d="M2.61 4.14 5.76.48a.65.65 0 0 1 .98.84l-3.6 4.2a.65.65 0 0 1-.95.04l-1.9-1.9a.65.65 0 0 1 .92-.92z" />,
  '0 0 7 6',
);
