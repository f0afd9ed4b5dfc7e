/*
 * Draws a walking figure with a case as one path. Each part starts relative to the start of the
 * part before, so moving one moves those after it.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const TravellersList = CreateIcon(
  <Path
    d="M4 2a2 2 0 1 1 4 0 2 2 0 1 1-4 0z m0.6 2.8h2a1.5 1.5 0 0 1 1.4 1l0.8 2.2 1 0.8a0.8 0.8 0 0 1-1 1.2l-1.3-1-0.4-0.8-0.3 3.4 1.5 3.2 0.6 4.8a1 1 0 0 1-2 0.3l-0.6-4.4-1.8-3-0.7 3.3-2 4.2a1 1 0 0 1-1.8-0.9l1.8-3.9 0.9-4.6-0.1-4.8z m-3.8 0.8h2.1v6h-1.5a1.4 1.4 0 0 1-1.4-1.4v-3.8a0.8 0.8 0 0 1 0.8-0.8z"
    fill="#999"
  />,
  '0 0 10 21',
);
