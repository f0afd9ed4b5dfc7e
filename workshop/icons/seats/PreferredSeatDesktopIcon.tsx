/*
 * Draws the shared desktop seat shaded from yellow to orange, with a white panel.
 */
import { CreateIcon } from '#/icons/CreateIcon';

import { DesktopSeat } from './shapes';

export const PreferredSeatDesktopIcon = CreateIcon(
  <DesktopSeat id="PreferredSeatDesktopIcon" frame={['#FCC63E', '#F7941D']} />,
  '0 0 32 35',
);
