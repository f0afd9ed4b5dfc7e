/*
 * Fills the shared tag outline with green at 10% opacity.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

import { tag } from './shapes';

export const RecommendedBG = CreateIcon(<Path d={tag} fill="#1CAF5E" fillOpacity="0.1" />);
