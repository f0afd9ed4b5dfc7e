import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const UpArrow = CreateIcon(
  <Path d="M7 2.57 1.84 7.65a1.05 1.05 0 0 1-1.48-1.5l5.9-5.8a1.05 1.05 0 0 1 1.48 0l5.9 5.8a1.05 1.05 0 0 1-1.48 1.5z" />,
  '0 0 15 10',
);
