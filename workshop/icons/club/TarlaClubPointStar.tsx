/*
 * Draws the shared pointStar path in green on a 10 by 10 canvas.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

import { pointStar } from './shapes';

export const TarlaClubPointStar = CreateIcon(<Path d={pointStar} fill="#1CAF5E" />, '0 0 10 10');
