/*
 * Draws an orange disc with its tick cut out as a hole, so the background shows through the tick.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const CheckboxOnIcon = CreateIcon(
  <Path
    d="M0 9a9 9 0 1 1 18 0A9 9 0 1 1 0 9m7.87 1.76L5.8 8.7a.85.85 0 0 0-1.2 1.2l2.7 2.7a.85.85 0 0 0 1.23-.03l5-5.6a.85.85 0 1 0-1.26-1.14z"
    fill="#F7941D"
  />,
  '0 0 18 18',
);
