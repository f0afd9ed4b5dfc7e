/*
 * Places the shared covidTest path, unscaled and white, on a 45-unit disc.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

import { covidTest } from './shapes';

export const RTPCRDesktopIcon = CreateIcon(
  <>
    <Circle cx="22.5" cy="22.5" r="22.5" />
    <Path d={covidTest} fill="#FFF" />
  </>,
  '0 0 45 45',
);
