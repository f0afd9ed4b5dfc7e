/*
 * Shows a figure with raised arms on the middle of three peaks, surrounded by three sparkles. The
 * outer group's white fill serves the sparkles, while the inner group turns fill off and strokes
 * the scene in white.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, G, Path } from '#/icons/vector';

export const ExperienceOffer = CreateIcon(
  <G fill="#FFF">
    <G fill="none" stroke="#FFF" strokeWidth="1.5" strokeLinecap="round" strokeLinejoin="round">
      <Path d="M1.5 42 11 27.5l3.7 4.9m24.8 9.6L30 27.5l-3.7 4.9M8.5 42l12-18.5 12 18.5z" />
      <Circle cx="20.5" cy="7" r="2.6" />
      <Path d="m14 6.5 4.5 5.5h4L27 6.5M18.5 12v5.5l-1.5 5M22.5 12v5.5l1.5 5" />
    </G>
    <Path
      d="M6 6q0.6 3.4 4 4q-3.4 0.6 -4 4q-0.6 -3.4 -4 -4q3.4 -0.6 4 -4zM35.5 10q0.6 3.4 4 4q-3.4 0.6 -4 4q-0.6 -3.4 -4 -4q3.4 -0.6 4 -4zM30.5 1.5q0.375 2.125 2.5 2.5q-2.125 0.375 -2.5 2.5q-0.375 -2.125 -2.5 -2.5q2.125 -0.375 2.5 -2.5z"
      opacity="0.497"
    />
  </G>,
  '0 0 41 43',
);
