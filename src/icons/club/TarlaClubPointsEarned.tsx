import { CreateIcon } from '../CreateIcon';
import { Circle, Path } from '../vector';

export const TarlaClubPointsEarned = CreateIcon(
  <>
    <Circle cx="10" cy="10" r="10" fill="#000" opacity="0.2" />
    <Path d="M10 5.5v9M5.5 10h9" stroke="#FFF" strokeWidth="2" strokeLinecap="round" />
  </>,
  '0 0 20 20',
);
