/*
 * Draws the shared seat path over a white ground that covers the whole icon.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path, Rect } from '#/icons/vector';
import { seat } from '../shapes';

export const LegRoom = CreateIcon(
  <>
    <Rect width="100%" height="100%" fill="#fff" />
    <Path d={seat} />
  </>,
);
