/*
 * Draws the side-view aircraft tilted 18 degrees anticlockwise above a rounded ground bar, 25 wide
 * and 1.6 tall.
 */
import { CreateIcon } from '../CreateIcon';
import { aircraftFromSide } from '../shapes';
import { Path } from '../vector';

export const FlightsIcon = CreateIcon(
  <>
    <Path d={aircraftFromSide} transform="translate(12.3 5.5) rotate(-18)" />
    <Path d="M24.2 14.4a.8.8 0 0 1 0 1.6H.8a.8.8 0 0 1 0-1.6z" />
  </>,
);
