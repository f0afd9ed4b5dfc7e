import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { triangle } from './shapes';

export const DropdownTriangleIcon = CreateIcon(<Path d={triangle} />, '0 0 22 13');
