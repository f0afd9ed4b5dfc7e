import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { doubleArrow } from './shapes';

export const DoubleArrowIcon = CreateIcon(<Path d={doubleArrow} />, '0 0 12 12');
