/*
 * Draws an orange plus from two bars, each 2.5 thick, that cross at the centre of a 10 by 10 box.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const TarlaClubFAQPlus = CreateIcon(
  <Path d="M3.75 0h2.5v3.75H10v2.5H6.25V10h-2.5V6.25H0v-2.5h3.75z" fill="#F7941D" />,
  '0 0 10 10',
);
