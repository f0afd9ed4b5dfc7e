import { CreateIcon } from '../CreateIcon';
import { Circle, Path } from '../vector';

export const HomeFlipArrowIcon = CreateIcon(
  <>
    <Circle cx="12" cy="12" r="12" fill="#FFF" />
    <Path
      d="M17.5 9h-11m3-3-3 3 3 3m-3 3h11m-3-3 3 3-3 3"
      fill="none"
      stroke="#C30B12"
      strokeWidth="1.5"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
  '0 0 24 24',
);
