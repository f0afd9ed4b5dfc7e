/*
 * Draws rupeeInRing at half scale in orange on a cream disc, with a dark half-opaque ellipse
 * scaled in the same group.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Ellipse, G, Path } from '#/icons/vector';

import { rupeeInRing } from './shapes';

export const CreditShellmobIcon = CreateIcon(
  <G fill="none">
    <Circle cx="13" cy="13" r="13" fill="#FEF4E8" />
    <G transform="scale(0.5)">
      <Path d={rupeeInRing} fill="#F6971D" />
      <Ellipse cx="11.5" cy="21.7" rx="4.6" ry="0.8" fill="#3D3D3D" opacity="0.5" />
    </G>
  </G>,
);
