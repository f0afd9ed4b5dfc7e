/*
 * Draws a stepped building on a ground line, with three windows and a door cut out by outlines
 * running the other way.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const HotelsIcon = CreateIcon(
  <Path d="M9.3 0h1.4v2.5h3.3v2.5h3.5a1 1 0 0 1 1 1v13h1.5v1h-20v-1h1.5v-13a1 1 0 0 1 1-1h3.5v-2.5h3.3z m-4.7 8v2.5h2.5v-2.5z m4.15 0v2.5h2.5v-2.5z m4.15 0v2.5h2.5v-2.5z m-4.9 6v5h4v-5z" />,
);
