/*
 * Draws freeToCancel in orange at its own size on a cream disc, with a half-opaque dark ellipse
 * painted after it.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Ellipse, Path } from '#/icons/vector';

import { freeToCancel } from './shapes';

export const ZeroCancellationIcon = CreateIcon(
  <>
    <Circle cx="13" cy="13" r="13" fill="#FEF4E8" />
    <Path d={freeToCancel} fill="#F6971D" />
    <Ellipse cx="11.5" cy="21.7" rx="4.6" ry="0.8" fill="#3D3D3D" opacity="0.5" />
  </>,
);
