/*
 * Draws the shared desktop seat in pale greys under a cross. The band gets shades of its own here,
 * and the cross comes last to lie on top.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

import { DesktopSeat } from './shapes';

export const UnavailableSeatDesktopIcon = CreateIcon(
  <>
    <DesktopSeat
      id="UnavailableSeatDesktopIcon"
      frame={['#DEDEDE', '#B8B8B8']}
      panel="#F3F3F3"
      band={['#EBEBEB', '#BABABA']}
    />
    <Path
      d="m16 11.75 7.71-8.58a4 4 0 0 1 1.34 1.5l-7.7 8.58 7.45 8.3v2.21l-.33.42L16 14.75l-8.47 9.43-.33-.42v-2.2l7.46-8.31-7.71-8.59a4 4 0 0 1 1.34-1.5z"
      fill="#DADADA"
    />
  </>,
  '0 0 32 35',
);
