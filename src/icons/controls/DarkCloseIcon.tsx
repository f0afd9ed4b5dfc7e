/*
 * Strokes the shared cross in slightly transparent black above a full-size rectangle, and passes
 * 'closebutton' as CreateIcon's third argument.
 */
import { CreateIcon } from '../CreateIcon';
import { Path, Rect } from '../vector';
import { cross } from './shapes';

export const DarkCloseIcon = CreateIcon(
  <>
    <Rect width="100%" height="100%" />
    <Path d={cross} stroke="#000" strokeWidth="1.4" opacity="0.9" />
  </>,
  '0 0 12 12',
  'closebutton',
);
