/*
 * Outlines a rounded card with three short lines and curved hand-like strokes on both sides. The
 * solid square sits outside the group so that it does not inherit the red stroke.
 */
import { CreateIcon } from '../CreateIcon';
import { G, Path, Rect } from '../vector';

export const BoardingPassIcon = CreateIcon(
  <>
    <G fill="none" stroke="#C30B12" strokeWidth="1.1" strokeLinecap="round" strokeLinejoin="round">
      <Path d="M5.2.6h6.6a1.3 1.3 0 0 1 1.3 1.3v8.9a1.3 1.3 0 0 1-1.3 1.3H5.2a1.3 1.3 0 0 1-1.3-1.3V1.9A1.3 1.3 0 0 1 5.2.6m.9 6.9h4.8M6.1 9.6h4.8m-.7-6.1h.7" />
      <Path d="M3.9 6.6H2.7A1.7 1.7 0 0 0 1 8.3v3.5c0 2.2 1.5 3.7 3.4 4.4v1.2M13.1 8l1.9.9a1.8 1.8 0 0 1 1 1.6V12c0 2.2-1.5 3.5-3.4 4.2v1.2" />
    </G>
    <Rect x="5.6" y="2.3" width="2.8" height="2.8" fill="#C30B12" />
  </>,
  '0 0 17 18',
);
