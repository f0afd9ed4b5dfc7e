/*
 * Strokes a green tick as an open line; fill="none" stops the bend being filled in as a triangle.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const GreenTick = CreateIcon(
  <Path
    d="m1.7 7.4 4.8 4.8L16.3 1.7"
    fill="none"
    stroke="#1CAF5E"
    strokeWidth="3"
    strokeLinecap="round"
    strokeLinejoin="round"
  />,
  '0 0 18 14',
);
