import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const RightChveron = CreateIcon(
  <Path d="M4.87 6 .43 1.57A.8.8 0 0 1 1.57.43l5 5a.8.8 0 0 1 0 1.14l-5 5a.8.8 0 1 1-1.14-1.14z" />,
);
