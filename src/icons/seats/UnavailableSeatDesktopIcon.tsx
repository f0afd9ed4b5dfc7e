/*
 * Draws the desktop seat in greys, its band in shades of its own, with a cross over the panel. The
 * cross has to come after the seat, or the panel would hide it.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { desktopSeat } from './shapes';

export const UnavailableSeatDesktopIcon = CreateIcon(
  <>
    {desktopSeat('UnavailableSeatDesktopIcon', ['#DEDEDE', '#B8B8B8'], '#F3F3F3', ['#EBEBEB', '#BABABA'])}
    <Path
      d="m16 11.75 7.71-8.58a4 4 0 0 1 1.34 1.5l-7.7 8.58 7.45 8.3v2.21l-.33.42L16 14.75l-8.47 9.43-.33-.42v-2.2l7.46-8.31-7.71-8.59a4 4 0 0 1 1.34-1.5z"
      fill="#DADADA"
    />
  </>,
  '0 0 32 35',
);
