/*
 * Fills the shared tag outline with red at 10% opacity.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

import { tag } from './shapes';

export const ExclusiveBG = CreateIcon(<Path d={tag} fill="red" fillOpacity="0.1" />);
