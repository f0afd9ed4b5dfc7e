/*
 * Draws a radius 7 disc with a cross cut out of it; the cross runs in the opposite direction,
 * which makes it a hole.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const SearchAutocompleteCloseIcon = CreateIcon(
  <Path d="M0 7a7 7 0 1 1 14 0A7 7 0 1 1 0 7m8.06 0 1.87-1.87a.75.75 0 1 0-1.06-1.06L7 5.94 5.13 4.07a.75.75 0 0 0-1.06 1.06L5.94 7 4.07 8.87a.75.75 0 1 0 1.06 1.06L7 8.06l1.87 1.87a.75.75 0 0 0 1.06-1.06z" />,
);
