/*
 * Enlarges the shared trolley path for the 45-unit disc: 13 maps to 0.21 + 13 × 1.714 = 22.49,
 * almost the centre.
 */
import { trolley } from '#/icons/addons/shapes';
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

export const CheckInBaggageDesktopIcon = CreateIcon(
  <>
    <Circle cx="22.5" cy="22.5" r="22.5" />
    <Path d={trolley} fill="#FFF" transform="translate(0.21 0.21) scale(1.714)" />
  </>,
  '0 0 45 45',
);
