import { CreateIcon } from '../CreateIcon';
import { RedGradient } from '../frames';
import { Path } from '../vector';
import { logoDisc } from './shapes';

export const TarlaClubWebSidebar = CreateIcon(
  <>
    <RedGradient id="TarlaClubWebSidebar-red" />
    <Path d={logoDisc} fill="url(#TarlaClubWebSidebar-red)" fillRule="evenodd" />
  </>,
  '0 0 20 20',
);
