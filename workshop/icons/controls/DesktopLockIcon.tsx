/*
 * Draws a white padlock with a keyhole. The shackle reaches y 9 and the body starts at 8.5, so the
 * two overlap and join without a seam.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const DesktopLockIcon = CreateIcon(
  <Path
    d="M2.1 9v-3.6a5.4 5.4 0 0 1 10.8 0v3.6h-1.95v-3.6a3.45 3.45 0 0 0-6.9 0v3.6z m0-0.5h10.8a2.1 2.1 0 0 1 2.1 2.1v7.3a2.1 2.1 0 0 1-2.1 2.1h-10.8a2.1 2.1 0 0 1-2.1-2.1v-7.3a2.1 2.1 0 0 1 2.1-2.1z m3.9 4.5a1.5 1.5 0 1 0 3 0 1.5 1.5 0 1 0-3 0z m1.5 1a0.6 0.6 0 0 0-0.6 0.6v1.8a0.6 0.6 0 0 0 0.6 0.6h0a0.6 0.6 0 0 0 0.6-0.6v-1.8a0.6 0.6 0 0 0-0.6-0.6z"
    fill="#FFF"
  />,
  '0 0 15 20',
);
