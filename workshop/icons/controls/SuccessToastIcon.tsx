/*
 * Draws a green tick over a white disc that fills the 20 by 20 canvas; the tick is an open stroked
 * line, so its fill is off.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

export const SuccessToastIcon = CreateIcon(
  <>
    <Circle cx="10" cy="10" r="10" fill="#FFF" />
    <Path
      d="m5.8 10.3 3 3 5.4-6"
      fill="none"
      stroke="#38C172"
      strokeWidth="2"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
  '0 0 20 20',
);
