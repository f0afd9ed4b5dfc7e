import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const ChangeNoBackArrow = CreateIcon(
  <Path d="M2.56 3.25h6.69a.75.75 0 0 1 0 1.5H2.56l1.97 1.97a.75.75 0 1 1-1.06 1.06L.22 4.53a.75.75 0 0 1 0-1.06L3.47.22a.75.75 0 0 1 1.06 1.06z" />,
);
