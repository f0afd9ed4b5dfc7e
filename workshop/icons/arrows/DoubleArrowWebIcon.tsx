/*
 * Strokes two grey arrows in one path, the upper pointing left and the lower pointing right.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const DoubleArrowWebIcon = CreateIcon(
  <Path
    d="M11.2 4.3H1.4m3-3-3 3 3 3M.8 10.7h9.8m-3-3 3 3-3 3"
    fill="none"
    stroke="#999"
    strokeWidth="1.2"
    strokeLinecap="round"
    strokeLinejoin="round"
  />,
  '0 0 12 15',
);
