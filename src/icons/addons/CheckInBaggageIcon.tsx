import { CreateIcon } from '../CreateIcon';
import { Circle, Path } from '../vector';
import { trolley } from './shapes';

export const CheckInBaggageIcon = CreateIcon(
  <>
    <Circle cx="13" cy="13" r="13" fill="#FEF4E8" opacity="0.1" />
    <Path d={trolley} fill="currentColor" />
  </>,
  '0 0 26 26',
);
