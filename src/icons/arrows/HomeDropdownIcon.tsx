import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const HomeDropdownIcon = CreateIcon(
  <Path d="M6 5.2 10.3.9a.85.85 0 1 1 1.2 1.2L6.6 7a.85.85 0 0 1-1.2 0L.5 2.1A.85.85 0 1 1 1.7.9z" />,
  '0 0 12 8',
);
