/*
 * Draws a white square with a currentColor border, inset by 1 so the 2-unit stroke fits in 20.
 */
import { CreateIcon } from '../CreateIcon';
import { Rect } from '../vector';

export const CheckboxOffIconWeb = CreateIcon(
  <Rect x="1" y="1" width="18" height="18" rx="2" fill="#FFF" stroke="currentColor" strokeWidth="2" />,
  '0 0 20 20',
);
