/*
 * Lays the shared aircraft, turned 45 degrees, on FlightCancellationIcon's grey disc, its origin
 * 1.03 right of and above the centre at 12.5.
 */
import { CreateIcon } from '../CreateIcon';
import { aircraft } from '../shapes';
import { Circle, Path } from '../vector';

export const FlightCircle = CreateIcon(
  <>
    <Circle cx="12.5" cy="12.5" r="12.5" fill="#F2F2F2" />
    <Path d={aircraft} fill="#A8A8A8" transform="translate(13.53 11.47) rotate(45) scale(0.73)" />
  </>,
  '0 0 25 25',
);
