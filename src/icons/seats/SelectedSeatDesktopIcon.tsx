/*
 * Draws the desktop seat in green shades, with a darker green panel.
 */
import { CreateIcon } from '../CreateIcon';
import { desktopSeat } from './shapes';

export const SelectedSeatDesktopIcon = CreateIcon(
  desktopSeat('SelectedSeatDesktopIcon', ['#13D987', '#109D4F'], '#37895C'),
  '0 0 32 35',
);
