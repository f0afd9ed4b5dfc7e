/*
 * Scales the white freeToCancel mark and its half-opaque ellipse as one group, so they keep their
 * relative positions on the red disc.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Ellipse, G, Path } from '#/icons/vector';

import { freeToCancel } from './shapes';

export const ZeroCancellationDesktopIcon = CreateIcon(
  <>
    <Circle cx="22.5" cy="22.5" r="22.5" fill="#E5111F" />
    <G transform="translate(0.4 0.4) scale(1.7)">
      <Path d={freeToCancel} fill="#fff" />
      <Ellipse cx="11.5" cy="21.7" rx="4.6" ry="0.8" fill="#fff" opacity="0.5" />
    </G>
  </>,
  '0 0 45 45',
);
