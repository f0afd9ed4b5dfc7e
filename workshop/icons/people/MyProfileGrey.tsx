/*
 * Paints the shared personDisc path in grey, using the even-odd fill rule.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

import { personDisc } from './shapes';

export const MyProfileGrey = CreateIcon(<Path d={personDisc} fill="#999999" fillRule="evenodd" />, '0 0 20 20');
