/*
 * Draws rupeeInRing and a half-opaque ellipse in white on a red disc; one 0.9 scale on their group
 * keeps their relative positions.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Ellipse, G, Path } from '#/icons/vector';

import { rupeeInRing } from './shapes';

export const CreditShellDesktopIcon = CreateIcon(
  <G fill="none">
    <Circle cx="22.5" cy="22.5" r="22.5" fill="#E5111F" />
    <G transform="scale(0.9)">
      <Path d={rupeeInRing} fill="#fff" />
      <Ellipse cx="11.5" cy="21.7" rx="4.6" ry="0.8" fill="#fff" opacity="0.5" />
    </G>
  </G>,
  '0 0 45 45',
);
