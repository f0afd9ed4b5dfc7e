import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { clubEmblem } from './shapes';

export const clubComfort = CreateIcon(
  <Path d={`M1 9a9 9 0 1 1 18 0A9 9 0 1 1 1 9${clubEmblem}`} transform="scale(0.777) translate(-1 0)" />,
);
