import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const StraightUpArrow = CreateIcon(
  <Path d="M4 9.3V.7M.7 4 4 .7 7.3 4" fill="none" stroke="#000000" strokeLinecap="round" strokeLinejoin="round" />,
  '0 0 10 10',
);
