/*
 * Lays the shared aircraft, turned 45 degrees, on a grey disc; its origin sits 0.68 right of and
 * above the disc centre at 8,8.
 */
import { CreateIcon } from '../CreateIcon';
import { aircraft } from '../shapes';
import { Circle, Path } from '../vector';

export const FlightCircular = CreateIcon(
  <>
    <Circle cx="8" cy="8" r="8" fill="#E7E7E7" />
    <Path d={aircraft} fill="#666" transform="translate(8.68 7.32) rotate(45) scale(0.48)" />
  </>,
);
