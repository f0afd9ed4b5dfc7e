import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const AddIcon = CreateIcon(
  <Path d="M6 5h4.5a.5.5 0 1 1 0 1H6v4.5a.5.5 0 1 1-1 0V6H.5a.5.5 0 0 1 0-1H5V.5a.5.5 0 0 1 1 0z" />,
);
