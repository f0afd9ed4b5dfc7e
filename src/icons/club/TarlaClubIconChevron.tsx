import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { clubEmblem } from './shapes';

export const TarlaClubIconChevron = CreateIcon(
  <Path
    d={`M1.06 10H.4a.4.4 0 0 1-.4-.4V8.4A.4.4 0 0 1 .4 8h.66A9 9 0 0 1 10 0a9 9 0 0 1 8.94 8h.66a.4.4 0 0 1 .4.4v1.2a.4.4 0 0 1-.4.4h-.66A9 9 0 0 1 10 18a9 9 0 0 1-8.94-8${clubEmblem}`}
    fill="#F7941D"
  />,
);
