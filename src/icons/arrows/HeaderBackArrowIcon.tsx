import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const HeaderBackArrowIcon = CreateIcon(
  <Path d="M2.95 5.15h9.15a.85.85 0 1 1 0 1.7H2.95L6.6 10.5a.85.85 0 0 1-1.2 1.2L.3 6.6a.85.85 0 0 1 0-1.2L5.4.3a.85.85 0 0 1 1.2 1.2z" />,
);
