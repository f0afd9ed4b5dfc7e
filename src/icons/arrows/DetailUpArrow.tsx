import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const DetailUpArrow = CreateIcon(
  <Path d="m4 1.78-2.81 2.8a.55.55 0 0 1-.78-.77l3.2-3.2a.55.55 0 0 1 .78 0l3.2 3.2a.55.55 0 1 1-.78.78z" />,
  '0 0 8 5',
);
