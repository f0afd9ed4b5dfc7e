import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { pointStar } from './shapes';

export const TarlaClubPointStarWhite = CreateIcon(<Path d={pointStar} fill="#FFF" />, '0 0 10 10');
