/*
 * Strokes a white tick on a red disc. A darker crescent follows the lower right rim as shading and
 * is painted before the tick so that it cannot cover it.
 */
import { CreateIcon } from '../CreateIcon';
import { Circle, Path } from '../vector';

export const SplitBookingSuccess = CreateIcon(
  <>
    <Circle cx="25" cy="25" r="25" fill="#C30B12" />
    <Path
      d="M5.89 41.11A25 25 0 0 0 47 22a25 25 0 0 0-5.89-16.11A25 25 0 0 1 25 50a25 25 0 0 1-19.11-8.89"
      fill="#B00A11"
    />
    <Path
      d="m15 26 7 7 13.5-15"
      fill="none"
      stroke="#FFF"
      strokeWidth="4"
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>,
  '0 0 50 50',
);
