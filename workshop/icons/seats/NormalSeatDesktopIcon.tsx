/*
 * Draws the shared desktop seat in greyish browns, with the default white panel.
 */
import { CreateIcon } from '#/icons/CreateIcon';

import { DesktopSeat } from './shapes';

export const NormalSeatDesktopIcon = CreateIcon(
  <DesktopSeat id="NormalSeatDesktopIcon" frame={['#C0A9A9', '#6A5F5F']} />,
  '0 0 32 35',
);
