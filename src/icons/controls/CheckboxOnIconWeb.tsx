/*
 * Strokes a white tick on a square that follows currentColor. The square has the same geometry as
 * in CheckboxOffIconWeb, so swapping the two does not shift the edge.
 */
import { CreateIcon } from '../CreateIcon';
import { Path, Rect } from '../vector';

export const CheckboxOnIconWeb = CreateIcon(
  <>
    <Rect x="1" y="1" width="18" height="18" rx="2" fill="currentColor" stroke="currentColor" strokeWidth="2" />
    <Path
      d="m5.5 10.3 3.1 3.1 6-6.6"
      fill="none"
      stroke="#FFF"
      strokeWidth="2"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
  '0 0 20 20',
);
