/*
 * Draws a small padlock as one path, with the shackle's legs reaching 0.5 into the body so the two
 * parts join.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const LockIcon = CreateIcon(
  <Path d="M0.98 3.8v-1.28a2.52 2.52 0 0 1 5.04 0v1.28h-0.91v-1.28a1.61 1.61 0 0 0-3.22 0v1.28z m0-0.5h5.04a0.98 0.98 0 0 1 0.98 0.98v2.74a0.98 0.98 0 0 1-0.98 0.98h-5.04a0.98 0.98 0 0 1-0.98-0.98v-2.74a0.98 0.98 0 0 1 0.98-0.98z" />,
  '0 0 8 8',
);
