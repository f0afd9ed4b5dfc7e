import { CreateIcon } from '../CreateIcon';
import { Circle, Path } from '../vector';

export const PointsExpiring = CreateIcon(
  <>
    <Circle cx="7.5" cy="7.5" r="7.5" fill="#C30B12" />
    <Path d="M7.5 3.7v4.6" stroke="#FFF" strokeWidth="1.7" strokeLinecap="round" />
    <Circle cx="7.5" cy="11.1" r="1" fill="#FFF" />
  </>,
  '0 0 15 15',
);
