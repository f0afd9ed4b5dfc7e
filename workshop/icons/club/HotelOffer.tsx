/*
 * Outlines a tall building with a lower wing, windows and a door, beside three half-opaque
 * sparkles. The sparkles take the outer group's white fill; the inner group turns fill off so the
 * building stays line work.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { G, Path } from '#/icons/vector';

export const HotelOffer = CreateIcon(
  <G fill="#FFF">
    <G fill="none" stroke="#FFF" strokeWidth="1.5" strokeLinecap="round" strokeLinejoin="round">
      <Path d="M18 40V4.5A1.5 1.5 0 0 1 19.5 3h17A1.5 1.5 0 0 1 38 4.5V40M18 18.5H8.5A1.5 1.5 0 0 0 7 20v20m-3 0h38m-17 0v-6.5h6V40M23 9h2m6 0h2m-10 6h2m6 0h2m-10 6h2m6 0h2m-10 6h2m6 0h2m-21-2.5h1.5M12 30h1.5M12 35.5h1.5" />
    </G>
    <Path
      d="M8 5q0.6 3.4 4 4q-3.4 0.6 -4 4q-0.6 -3.4 -4 -4q3.4 -0.6 4 -4zM45 8q0.6 3.4 4 4q-3.4 0.6 -4 4q-0.6 -3.4 -4 -4q3.4 -0.6 4 -4zM44.5 22.5q0.375 2.125 2.5 2.5q-2.125 0.375 -2.5 2.5q-0.375 -2.125 -2.5 -2.5q2.125 -0.375 2.5 -2.5z"
      opacity="0.497"
    />
  </G>,
  '0 0 50 41',
);
