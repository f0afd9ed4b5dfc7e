import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const DetailDownArrow = CreateIcon(
  <Path d="M4 3.22 6.81.42a.55.55 0 1 1 .78.77l-3.2 3.2a.55.55 0 0 1-.78 0l-3.2-3.2A.55.55 0 1 1 1.2.4z" />,
  '0 0 8 5',
);
