/*
 * Strokes a globe from a circle, an ellipse and straight lines; opacity on the group fades it as a
 * whole, so crossings do not look darker.
 */
import { CreateIcon } from '../CreateIcon';
import { Circle, Ellipse, G, Path } from '../vector';

export const InternationalSearchIcon = CreateIcon(
  <G fill="none" stroke="#C30B12" strokeWidth="0.7" opacity="0.5">
    <Circle cx="7" cy="7" r="6.6" />
    <Ellipse cx="7" cy="7" rx="3" ry="6.6" />
    <Path d="M7 .4v13.2M.4 7h13.2M1.5 3.5h11m-11 7h11" />
  </G>,
);
