/*
 * Draws the same pointStar path in white, so it needs a darker background to show.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

import { pointStar } from './shapes';

export const TarlaClubPointStarWhite = CreateIcon(<Path d={pointStar} fill="#FFF" />, '0 0 10 10');
