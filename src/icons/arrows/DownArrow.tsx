import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const DownArrow = CreateIcon(
  <Path d="M4 .7v8.6M.7 6 4 9.3 7.3 6" fill="none" stroke="#000000" strokeLinecap="round" strokeLinejoin="round" />,
  '0 0 15 10',
);
