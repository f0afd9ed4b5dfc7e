import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { doubleArrow } from './shapes';

export const DoubleArrowIconColor = CreateIcon(<Path d={doubleArrow} fill="rgb(195, 11, 18)" />, '0 0 12 12');
