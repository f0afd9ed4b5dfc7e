import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const DownArrowIcon = CreateIcon(
  <Path d="M5 3.87 8.53.33a.8.8 0 0 1 1.14 1.14l-4.1 4.1a.8.8 0 0 1-1.14 0l-4.1-4.1A.8.8 0 1 1 1.47.33z" />,
);
