/*
 * Strokes a globe with curved meridians, two parallels and an extra arc at its left. The globe's
 * circle is left open at the upper right, where the small tilted aircraft sits.
 */
import { CreateIcon } from '../CreateIcon';
import { aircraft } from '../shapes';
import { G, Path } from '../vector';

export const FlightStatusIcon = CreateIcon(
  <>
    <G fill="none" stroke="#C30B12" strokeLinecap="round">
      <Path d="M9.7 5.3a5.8 5.8 0 1 0 4.4 4.4m-5.3 6.9c1.5-1.3 2.4-3.3 2.4-5.7 0-.9-.1-1.7-.3-2.5m-2.7 8.2c-1.5-1.3-2.4-3.3-2.4-5.7s.9-4.3 2.4-5.6m-5 3.6h7.2M3.2 13h10.6" />
      <Path d="M2.7 15.9A7.9 7.9 0 0 1 4.2 4.2" />
    </G>
    <Path d={aircraft} fill="#C30B12" transform="translate(13.94 3.06) rotate(45) scale(0.38)" />
  </>,
  '0 0 17 18',
);
