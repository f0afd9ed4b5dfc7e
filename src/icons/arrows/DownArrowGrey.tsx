import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const DownArrowGrey = CreateIcon(
  <Path d="M6 4.59 10.24.34a1 1 0 1 1 1.42 1.42L6.7 6.7a1 1 0 0 1-1.42 0L.34 1.76A1 1 0 1 1 1.76.34z" />,
  '0 0 16 12',
);
