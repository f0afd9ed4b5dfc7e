/*
 * Draws a black telephone handset as a single closed outline, so both ends and the curved grip can
 * only be reshaped together.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const NewCallIcon = CreateIcon(
  <Path
    d="M2.9 4.05a5.3 5.3 0 0 0 2.48 2.74l.97-.9a.2.2 0 0 1 .25-.02l2.24 1.29a.3.3 0 0 1 .12.23 3 3 0 0 1-.7 1.86 2.1 2.1 0 0 1-1.6.65 6.7 6.7 0 0 1-4.53-2.25A8 8 0 0 1 .1 2.62 2.6 2.6 0 0 1 .72.87 2.4 2.4 0 0 1 2.36.1a.2.2 0 0 1 .22.13l1.16 2.48a.3.3 0 0 1-.03.27z"
    fill="#000"
  />,
);
