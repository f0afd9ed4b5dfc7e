/*
 * Fills the shared logoDisc path in grey; the even-odd rule leaves areas enclosed an even number
 * of times open.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

import { logoDisc } from './shapes';

export const TarlaClubGrey = CreateIcon(<Path d={logoDisc} fill="#999999" fillRule="evenodd" />, '0 0 20 20');
