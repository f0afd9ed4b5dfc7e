import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { triangle } from './shapes';

export const DropdownTriangleIconV2 = CreateIcon(
  <>
    <Path d={triangle} fill="#FFF" stroke="#FFF" />
    <Path d="M.23 13 11 .26 21.77 13" fill="none" stroke="#DDD" />
  </>,
);
