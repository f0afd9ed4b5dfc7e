import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const PointAccural = CreateIcon(
  <Path d="m8.48 4.13 3.96.4a.4.4 0 0 1 .22.7L9.7 7.9l.84 3.9a.4.4 0 0 1-.6.42l-3.44-2-3.44 2a.4.4 0 0 1-.6-.43l.84-3.9L.34 5.24a.4.4 0 0 1 .22-.7l3.96-.4L6.13.49a.4.4 0 0 1 .74 0z" />,
);
