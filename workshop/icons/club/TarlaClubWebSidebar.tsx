/*
 * Fills the shared logoDisc with the gradient set up by RedGradient; the id passed there must
 * match the Path's url reference.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { RedGradient } from '#/icons/frames';
import { Path } from '#/icons/vector';

import { logoDisc } from './shapes';

export const TarlaClubWebSidebar = CreateIcon(
  <>
    <RedGradient id="TarlaClubWebSidebar-red" />
    <Path d={logoDisc} fill="url(#TarlaClubWebSidebar-red)" fillRule="evenodd" />
  </>,
  '0 0 20 20',
);
