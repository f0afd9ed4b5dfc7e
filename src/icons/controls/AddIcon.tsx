/*
 * Outlines a plus as one closed shape with 1.5-unit arms, leaving its fill unset.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const AddIcon = CreateIcon(
  <Path d="M6.25 4.75h4a.75.75 0 0 1 0 1.5h-4v4a.75.75 0 0 1-1.5 0v-4h-4a.75.75 0 0 1 0-1.5h4v-4a.75.75 0 0 1 1.5 0z" />,
);
