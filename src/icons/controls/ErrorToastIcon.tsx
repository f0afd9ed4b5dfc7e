/*
 * Draws a red exclamation mark on a white disc; the stem's round cap ends at 16.3, clear of the
 * dot, which starts at 18.
 */
import { CreateIcon } from '../CreateIcon';
import { Circle, Path } from '../vector';

export const ErrorToastIcon = CreateIcon(
  <>
    <Circle cx="13.5" cy="13.5" r="13.5" fill="#FFF" />
    <Path d="M13.5 6.8v8" stroke="#C23824" strokeWidth="3" strokeLinecap="round" />
    <Circle cx="13.5" cy="19.8" r="1.8" fill="#C23824" />
  </>,
  '0 0 27 27',
);
