import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const UpArrowGrey = CreateIcon(
  <Path d="M6 2.81 1.76 7.06A1 1 0 0 1 .34 5.64L5.3.7a1 1 0 0 1 1.42 0l4.95 4.95a1 1 0 0 1-1.42 1.42z" />,
  '0 0 16 12',
);
