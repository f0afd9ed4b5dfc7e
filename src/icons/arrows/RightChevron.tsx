import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const RightChevron = CreateIcon(
  <Path d="M3.95 5 .47 1.48A.75.75 0 1 1 1.53.42l4 4.05a.75.75 0 0 1 0 1.06l-4 4.05A.75.75 0 1 1 .47 8.52z" />,
  '0 0 6 10',
);
