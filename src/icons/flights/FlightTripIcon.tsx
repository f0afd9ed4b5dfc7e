/*
 * Draws the side-view aircraft at 0.74 size, tilted 18 degrees anticlockwise, with a small dot in
 * the top left corner.
 */
import { CreateIcon } from '../CreateIcon';
import { aircraftFromSide } from '../shapes';
import { Circle, Path } from '../vector';

export const FlightTripIcon = CreateIcon(
  <>
    <Path d={aircraftFromSide} fill="#000" transform="translate(9.2 7) rotate(-18) scale(0.74)" />
    <Circle cx="1.3" cy="1.3" r="1.3" />
  </>,
);
