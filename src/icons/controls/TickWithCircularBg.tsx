/*
 * Strokes a white tick over a green disc; as the tick is painted and not cut out, it stays white
 * on every background.
 */
import { CreateIcon } from '../CreateIcon';
import { Circle, Path } from '../vector';

export const TickWithCircularBg = CreateIcon(
  <>
    <Circle cx="8" cy="8" r="8" fill="#38C172" />
    <Path
      d="M4.6 8.2 7 10.6l4.4-4.9"
      fill="none"
      stroke="#FFF"
      strokeWidth="1.6"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
  '0 0 16 16',
);
