/*
 * Strokes a half-opaque clock; radius 8.3 plus half the 1.4 stroke reaches 9, exactly filling the
 * 18-unit box.
 */
import { CreateIcon } from '../CreateIcon';
import { Circle, G, Path } from '../vector';

export const Watch = CreateIcon(
  <G fill="none" stroke="#000" strokeWidth="1.4" strokeLinecap="round" strokeLinejoin="round" opacity="0.5">
    <Circle cx="9" cy="9" r="8.3" />
    <Path d="M9 4.2V9l3.2 2.3" />
  </G>,
  '0 0 18 18',
);
