/*
 * Draws the desktop seat in shades from yellow to orange.
 */
import { CreateIcon } from '../CreateIcon';
import { desktopSeat } from './shapes';

export const PreferredSeatDesktopIcon = CreateIcon(
  desktopSeat('PreferredSeatDesktopIcon', ['#FCC63E', '#F7941D']),
  '0 0 32 35',
);
