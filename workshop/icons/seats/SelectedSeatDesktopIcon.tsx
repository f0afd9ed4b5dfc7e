/*
 * Draws the shared desktop seat in greens, with a green panel instead of the white one.
 */
import { CreateIcon } from '#/icons/CreateIcon';

import { DesktopSeat } from './shapes';

export const SelectedSeatDesktopIcon = CreateIcon(
  <DesktopSeat id="SelectedSeatDesktopIcon" frame={['#13D987', '#109D4F']} panel="#37895C" />,
  '0 0 32 35',
);
