/*
 * Shrinks covidTest to 0.8 for the 30-unit canvas; the faint disc is sized in percentages, so it
 * follows the canvas.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, G, Path } from '#/icons/vector';

import { covidTest } from './shapes';

export const RTPCRIcon = CreateIcon(
  <G fill="none">
    <Circle cx="50%" cy="50%" r="50%" fill="#FEF4E8" opacity="0.1" />
    <Path d={covidTest} fill="currentColor" transform="translate(1 2) scale(0.8)" />
  </G>,
  '0 0 30 30',
);
