/*
 * Draws a grey magnifier as one stroked path: a radius 4.25 lens centred on 7,7 plus a diagonal
 * handle.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const ActionSearchIcon = CreateIcon(
  <Path
    d="M13.25 13.25 10 10m1.25-3a4.25 4.25 0 1 1-8.5 0 4.25 4.25 0 0 1 8.5 0"
    fill="none"
    stroke="#AAA"
    strokeWidth="1.5"
    strokeLinecap="round"
    strokeLinejoin="round"
  />,
  '0 0 16 16',
);
