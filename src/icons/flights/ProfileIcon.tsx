/*
 * Draws a person in a radius 10 disc: the area around the shoulders is cut out, and the head is a
 * filled circle inside that hole.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const ProfileIcon = CreateIcon(
  <Path d="M0 10a10 10 0 1 1 20 0 10 10 0 1 1-20 0m3.82 5.84a5 5 0 0 1 2.24-2.86A7.7 7.7 0 0 1 10 12a7.7 7.7 0 0 1 3.94.97 5 5 0 0 1 2.24 2.87A8.5 8.5 0 0 0 10 1.5a8.5 8.5 0 0 0-6.18 14.34M6 17.5a8.5 8.5 0 0 0 8.02 0zm.91-9.7a3.1 3.1 0 1 1 6.2 0 3.1 3.1 0 1 1-6.2 0" />,
);
