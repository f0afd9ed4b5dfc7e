/*
 * Draws a solid magnifier; a curved highlight running against the outline is cut out of the lens
 * to suggest glass.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const SearchAutocompleteIcon = CreateIcon(
  <Path d="m10.38 8.96 3.33 3.33a1 1 0 0 1-1.42 1.42l-3.33-3.34A5.7 5.7 0 0 1 0 5.7 5.7 5.7 0 0 1 5.7 0a5.7 5.7 0 0 1 4.68 8.96M2.05 5.7a.55.55 0 1 0 1.1 0A2.55 2.55 0 0 1 5.7 3.15a.55.55 0 1 0 0-1.1A3.65 3.65 0 0 0 2.05 5.7" />,
);
