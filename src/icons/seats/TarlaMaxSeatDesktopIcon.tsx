/*
 * Draws the desktop seat in shades from bright to dark red.
 */
import { CreateIcon } from '../CreateIcon';
import { desktopSeat } from './shapes';

export const TarlaMaxSeatDesktopIcon = CreateIcon(
  desktopSeat('TarlaMaxSeatDesktopIcon', ['#F92F3E', '#AB0007']),
  '0 0 32 35',
);
