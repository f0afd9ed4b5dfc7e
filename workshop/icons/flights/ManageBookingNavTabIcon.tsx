/*
 * Draws three slider rows, each a rounded square handle between two pieces of track. The handles
 * start at x 3.2 in the outer rows and at 7.8 in the middle one.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const ManageBookingNavTabIcon = CreateIcon(
  <Path d="M0 1.45h3.2v1.1h-3.2z m3.8-1.05h2a0.6 0.6 0 0 1 0.6 0.6v2a0.6 0.6 0 0 1-0.6 0.6h-2a0.6 0.6 0 0 1-0.6-0.6v-2a0.6 0.6 0 0 1 0.6-0.6z m2.6 1.05h7.6v1.1h-7.6z m-6.4 5h7.8v1.1h-7.8z m8.4-1.05h2a0.6 0.6 0 0 1 0.6 0.6v2a0.6 0.6 0 0 1-0.6 0.6h-2a0.6 0.6 0 0 1-0.6-0.6v-2a0.6 0.6 0 0 1 0.6-0.6z m2.6 1.05h3v1.1h-3z m-11 5h3.2v1.1h-3.2z m3.8-1.05h2a0.6 0.6 0 0 1 0.6 0.6v2a0.6 0.6 0 0 1-0.6 0.6h-2a0.6 0.6 0 0 1-0.6-0.6v-2a0.6 0.6 0 0 1 0.6-0.6z m2.6 1.05h7.6v1.1h-7.6z" />,
);
