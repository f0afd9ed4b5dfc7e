/*
 * Draws a long-haired head and shoulders in translucent black on a grey disc. The silhouette's
 * lower edge uses the disc's own 12.5 radius, so it follows the rim without spilling over.
 */
import { CreateIcon } from '../CreateIcon';
import { Circle, Path } from '../vector';

export const FemaleIcon = CreateIcon(
  <>
    <Circle cx="12.5" cy="12.5" r="12.5" fill="#E0E0E0" />
    <Path
      d="M21.54 21.14a12.5 12.5 0 0 1-18.08 0 7 7 0 0 1 3.05-2.94H6.2a.4.4 0 0 1-.23-.72A2.3 2.3 0 0 0 7 15.5v-6a7 7 0 0 1 .32-2.17 4.8 4.8 0 0 1 2.75-3.08 6.8 6.8 0 0 1 4.86 0 4.8 4.8 0 0 1 2.75 3.08A7 7 0 0 1 18 9.5v6a2.3 2.3 0 0 0 1.03 1.98.4.4 0 0 1-.23.72h-.31a7 7 0 0 1 3.05 2.94"
      fill="#000"
      fillOpacity="0.3"
    />
  </>,
);
