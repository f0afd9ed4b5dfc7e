/*
 * Draws a half-transparent head and shoulders. The head touches y 0: 4.25 less the radius 3.5 and
 * half the stroke, 0.75.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, G, Path } from '#/icons/vector';

export const Travellers = CreateIcon(
  <G fill="none" stroke="#000000" strokeWidth="1.5" strokeLinecap="round" opacity="0.5">
    <Circle cx="7" cy="4.25" r="3.5" />
    <Path d="M.75 15.25v-.75c0-2.6 2.6-4 6.25-4s6.25 1.4 6.25 4v.75" />
  </G>,
);
