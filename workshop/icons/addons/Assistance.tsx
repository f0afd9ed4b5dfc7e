/*
 * Draws a thumbs-up hand and its cuff in the inherited text colour over a faint cream disc, 10%
 * opaque, that spans the 26 by 26 canvas.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Circle, Path } from '#/icons/vector';

export const Assistance = CreateIcon(
  <>
    <Circle cx="13" cy="13" r="13" fill="#FEF4E8" opacity="0.1" />
    <Path
      d="M14.87 11.3h3.53a1.64 1.64 0 0 1 1.58 2.23l-1.4 4.49a1.5 1.5 0 0 1-1.48.98h-6.9a.4.4 0 0 1-.4-.4v-6l.04-.17 2.6-5.4a.4.4 0 0 1 .3-.23 2.1 2.1 0 0 1 1.96.62 2.3 2.3 0 0 1 .5 1.94zM7 11.7h1.1a.7.7 0 0 1 .7.7v5.9a.7.7 0 0 1-.7.7H7a.7.7 0 0 1-.7-.7v-5.9a.7.7 0 0 1 .7-.7"
      fill="currentColor"
    />
  </>,
  '0 0 26 26',
);
