import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const LeftChevron = CreateIcon(
  <Path d="m1.79 5 2.86 3.67a.7.7 0 0 1-1.1.86l-3.2-4.1a.7.7 0 0 1 0-.86l3.2-4.1a.7.7 0 0 1 1.1.86z" />,
  '0 0 5 10',
);
