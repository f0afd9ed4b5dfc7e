/*
 * Draws a green disc with the tick cut out; the white rectangle beneath is what makes the tick
 * look white.
 */
import { CreateIcon } from '../CreateIcon';
import { Path, Rect } from '../vector';

export const GreenCheck = CreateIcon(
  <>
    <Rect width="100%" height="100%" fill="#ffffff" />
    <Path
      d="M0 20a20 20 0 1 1 40 0 20 20 0 1 1-40 0m17.33 3.8-4.42-4.41a2 2 0 0 0-2.82 2.82l5.9 5.9a2 2 0 0 0 2.9-.07l11.4-12.6a2 2 0 1 0-2.97-2.68z"
      fill="#1CAF5E"
    />
  </>,
);
