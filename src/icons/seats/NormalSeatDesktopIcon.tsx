/*
 * Draws the desktop seat in grey-brown shades, darker towards the bottom.
 */
import { CreateIcon } from '../CreateIcon';
import { desktopSeat } from './shapes';

export const NormalSeatDesktopIcon = CreateIcon(
  desktopSeat('NormalSeatDesktopIcon', ['#C0A9A9', '#6A5F5F']),
  '0 0 32 35',
);
