/*
 * Outlines the shared aircraft path in white beside three half-opaque sparkles. The 1.5 scale also
 * enlarges the stroke, so a width of 1.5 renders as 1.5 × 1.5 = 2.25 canvas units.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { aircraft } from '#/icons/shapes';
import { G, Path } from '#/icons/vector';

export const FlightOffer = CreateIcon(
  <G fill="#FFF">
    <G fill="none" stroke="#FFF" strokeWidth="1.5" strokeLinecap="round" strokeLinejoin="round">
      <Path d={aircraft} transform="translate(27.11 14.19) rotate(55) scale(1.5)" />
    </G>
    <Path
      d="M5 16q0.6 3.4 4 4q-3.4 0.6 -4 4q-0.6 -3.4 -4 -4q3.4 -0.6 4 -4zM45 21q0.6 3.4 4 4q-3.4 0.6 -4 4q-0.6 -3.4 -4 -4q3.4 -0.6 4 -4zM39 30.5q0.375 2.125 2.5 2.5q-2.125 0.375 -2.5 2.5q-0.375 -2.125 -2.5 -2.5q2.125 -0.375 2.5 -2.5z"
      opacity="0.497"
    />
  </G>,
  '0 0 50 38',
);
