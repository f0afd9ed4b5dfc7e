/*
 * Draws the shared desktop seat shaded from bright to dark red.
 */
import { CreateIcon } from '#/icons/CreateIcon';

import { DesktopSeat } from './shapes';

export const TarlaMaxSeatDesktopIcon = CreateIcon(
  <DesktopSeat id="TarlaMaxSeatDesktopIcon" frame={['#F92F3E', '#AB0007']} />,
  '0 0 32 35',
);
