/*
 * Fills the shared personDisc path with a gradient. The url in the fill must match the id given to
 * RedGradient.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { RedGradient } from '#/icons/frames';
import { Path } from '#/icons/vector';

import { personDisc } from './shapes';

export const MyProfileIcon = CreateIcon(
  <>
    <RedGradient id="MyProfileIcon-red" />
    <Path d={personDisc} fill="url(#MyProfileIcon-red)" fillRule="evenodd" />
  </>,
  '0 0 20 20',
);
