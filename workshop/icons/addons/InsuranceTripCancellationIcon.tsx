/*
 * Uses a 36-unit square with corner radius 18, which renders as a full disc, behind the white
 * struckAircraft path.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path, Rect } from '#/icons/vector';
import { struckAircraft } from '../shapes';

export const InsuranceTripCancellationIcon = CreateIcon(
  <>
    <Rect width="36" height="36" rx="18" fill="currentColor" />
    <Path d={struckAircraft} fill="#fff" transform="translate(0.75 0.75) scale(1.38)" />
  </>,
  '0 0 36 36',
);
