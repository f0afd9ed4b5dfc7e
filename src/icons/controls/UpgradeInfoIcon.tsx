/*
 * Lays the shared exclamationMark, unscaled, over a 12-unit grey disc; CheckinReasonAlertIcon
 * enlarges the same path.
 */
import { CreateIcon } from '../CreateIcon';
import { exclamationMark } from '../shapes';
import { Circle, Path } from '../vector';

export const UpgradeInfoIcon = CreateIcon(
  <>
    <Circle cx="6" cy="6" r="6" fill="#AAA" />
    <Path d={exclamationMark} fill="#FFF" />
  </>,
  '0 0 12 12',
);
