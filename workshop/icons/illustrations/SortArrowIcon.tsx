/*
 * Draws a downward arrow with rounded ends as a single filled outline in the inherited colour.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const SortArrowIcon = CreateIcon(
  <Path d="m5.6 13.85 3.28-3.27a.6.6 0 0 1 .84.84l-4.3 4.3a.6.6 0 0 1-.84 0l-4.3-4.3a.6.6 0 1 1 .84-.84l3.28 3.27V.6a.6.6 0 1 1 1.2 0z" />,
  '0 0 10 16',
);
