/*
 * Draws a grey eye in one path whose nested circles alternate direction: radius 3.7 cuts a hole in
 * the eye, and radius 2.3 fills the pupil again inside it.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const ShowPasswordIcon = CreateIcon(
  <Path
    d="M0 6.5a11.6 11.6 0 0 1 3.83-4.46A9.2 9.2 0 0 1 9 .5a9.2 9.2 0 0 1 5.18 1.54A11.6 11.6 0 0 1 18 6.5a11.6 11.6 0 0 1-3.82 4.46A9.2 9.2 0 0 1 9 12.5a9.2 9.2 0 0 1-5.17-1.54A11.6 11.6 0 0 1 0 6.5m5.3 0a3.7 3.7 0 1 0 7.4 0 3.7 3.7 0 1 0-7.4 0m1.4 0a2.3 2.3 0 1 1 4.6 0 2.3 2.3 0 1 1-4.6 0"
    fill="#CCC"
  />,
);
