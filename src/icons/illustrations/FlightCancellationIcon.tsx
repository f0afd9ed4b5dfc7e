/*
 * Lays the shared struckAircraft on a grey disc without a transform, so that path must already use
 * 25-unit coordinates.
 */
import { CreateIcon } from '../CreateIcon';
import { struckAircraft } from '../shapes';
import { Circle, Path } from '../vector';

export const FlightCancellationIcon = CreateIcon(
  <>
    <Circle cx="12.5" cy="12.5" r="12.5" fill="#F2F2F2" />
    <Path d={struckAircraft} fill="#A8A8A8" />
  </>,
  '0 0 25 25',
);
