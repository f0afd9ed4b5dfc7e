/*
 * Draws the shared seat path in white, enlarged 1.7 times, on a disc without a fill of its own.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';
import { seat } from '../shapes';

export const ChooseSeatDesktop = CreateIcon(
  <>
    <Circle cx="22.5" cy="22.5" r="22.5" />
    <Path d={seat} fill="#FFF" transform="translate(12.2 10) scale(1.7)" />
  </>,
  '0 0 45 45',
);
