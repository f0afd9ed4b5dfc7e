import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { chevronDown } from './shapes';

export const HomeDropdownIcon = CreateIcon(<Path d={chevronDown} />, '0 0 12 8');
