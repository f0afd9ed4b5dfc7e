/*
 * Draws an orange minus: a bar 10 wide and 2.5 high, centred in a box 4 high.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const TarlaClubFAQMinus = CreateIcon(<Path d="M0 .75h10v2.5H0z" fill="#F7941D" />, '0 0 10 4');
