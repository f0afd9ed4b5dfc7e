import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { singleArrow } from './shapes';

export const SingleArrowIconColor = CreateIcon(<Path d={singleArrow} fill="rgb(195, 11, 18)" />, '0 0 10 6');
