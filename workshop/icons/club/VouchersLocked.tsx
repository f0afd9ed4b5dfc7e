/*
 * Draws a grey padlock in one path. The shackle's legs end at y 5.3, below the body's top at 4.8,
 * so no gap shows between them.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const VouchersLocked = CreateIcon(
  <Path
    d="M1.26 5.3v-2.06a3.24 3.24 0 0 1 6.48 0v2.06h-1.17v-2.06a2.07 2.07 0 0 0-4.14 0v2.06z m0-0.5h6.48a1.26 1.26 0 0 1 1.26 1.26v4.68a1.26 1.26 0 0 1-1.26 1.26h-6.48a1.26 1.26 0 0 1-1.26-1.26v-4.68a1.26 1.26 0 0 1 1.26-1.26z"
    fill="#9B9B9B"
  />,
  '0 0 9 12',
);
