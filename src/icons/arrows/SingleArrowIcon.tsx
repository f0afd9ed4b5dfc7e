import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { singleArrow } from './shapes';

export const SingleArrowIcon = CreateIcon(<Path d={singleArrow} />, '0 0 10 6');
