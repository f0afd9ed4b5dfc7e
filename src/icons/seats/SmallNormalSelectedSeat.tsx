/*
 * Draws a normal seat in green, with the outer lines of `normalSeat` but without the hollow in its
 * back, so that it shows as filled.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const SmallNormalSelectedSeat = CreateIcon(
  <Path
    d="M2.5 3.5A3.5 3.5 0 0 1 6 0h1a3.5 3.5 0 0 1 3.5 3.5v5.2a.5.5 0 0 1-.5.5H3a.5.5 0 0 1-.5-.5zM1 9.5A1.5 1.5 0 0 0 2.5 11h8A1.5 1.5 0 0 0 12 9.5V5.8a.5.5 0 1 1 1 0v3.7a2.5 2.5 0 0 1-2.5 2.5h-8A2.5 2.5 0 0 1 0 9.5V5.8a.5.5 0 1 1 1 0z"
    fill="#1CAF5E"
  />,
);
