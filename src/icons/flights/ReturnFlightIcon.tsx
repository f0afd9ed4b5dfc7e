/*
 * Tilts the side-view aircraft 18 degrees clockwise, opposite to FlightsIcon, above a ground bar
 * 20 wide.
 */
import { CreateIcon } from '../CreateIcon';
import { aircraftFromSide } from '../shapes';
import { Path } from '../vector';

export const ReturnFlightIcon = CreateIcon(
  <>
    <Path d={aircraftFromSide} transform="translate(9 6.3) rotate(18) scale(0.85)" />
    <Path d="M19.35 12.7a.65.65 0 0 1 0 1.3H.65a.65.65 0 1 1 0-1.3z" />
  </>,
);
