/*
 * Strokes a white bar, 12 long including its round caps, over a pale grey rectangle filling the
 * whole area.
 */
import { CreateIcon } from '../CreateIcon';
import { Path, Rect } from '../vector';

export const Remove = CreateIcon(
  <>
    <Rect width="100%" height="100%" fill="#f7f7f7" />
    <Path d="M1 1h10" stroke="#FFFFFF" strokeWidth="2" strokeLinecap="round" />
  </>,
);
