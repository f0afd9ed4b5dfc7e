/*
 * Draws the shared struckAircraft path in grey over a pale disc that fills the canvas.
 * CancellationChargesIcon is this same icon under a second name, so a change here shows in both.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';
import { struckAircraft } from '../shapes';

export const FlightCancellationIcon = CreateIcon(
  <>
    <Circle cx="12.5" cy="12.5" r="12.5" fill="#F2F2F2" />
    <Path d={struckAircraft} fill="#A8A8A8" />
  </>,
  '0 0 25 25',
);
