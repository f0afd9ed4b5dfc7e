import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { wheelchairUser } from './shapes';

export const SpecialAssistanceIcon = CreateIcon(
  <Path d={wheelchairUser} fill="#F7941D" transform="scale(0.28 0.31)" />,
  '0 0 11 14',
);
