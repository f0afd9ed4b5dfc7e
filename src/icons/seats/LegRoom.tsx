/*
 * Draws the shared seat shape over a white ground that fills the whole icon.
 */
import { CreateIcon } from '../CreateIcon';
import { seat } from '../shapes';
import { Path, Rect } from '../vector';

export const LegRoom = CreateIcon(
  <>
    <Rect width="100%" height="100%" fill="#fff" />
    <Path d={seat} />
  </>,
);
