/*
 * Builds a tick from two filled, round-ended bars that overlap at the lower corner.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const TickIcon2 = CreateIcon(
  <Path d="M4.56 8.43l3.3 3.2a0.8 0.8 0 0 1-1.12 1.14l-3.3-3.2a0.8 0.8 0 0 1 1.12-1.14z m2.14 3.24l6.1-6.8a0.8 0.8 0 0 1 1.2 1.06l-6.1 6.8a0.8 0.8 0 0 1-1.2-1.06z" />,
  '0 0 16 16',
);
