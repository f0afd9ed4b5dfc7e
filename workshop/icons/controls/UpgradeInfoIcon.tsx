/*
 * Draws a white exclamationMark over a grey disc of radius 6, which fills the 12 by 12 canvas.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';
import { exclamationMark } from '../shapes';

export const UpgradeInfoIcon = CreateIcon(
  <>
    <Circle cx="6" cy="6" r="6" fill="#AAA" />
    <Path d={exclamationMark} fill="#FFF" />
  </>,
  '0 0 12 12',
);
