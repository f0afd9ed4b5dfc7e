/*
 * Draws a hollow map pin with a small ring in its head; inner outlines run the opposite way to
 * outer ones, which keeps the gaps open.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const HomeMapLocationIcon = CreateIcon(
  <Path d="M6.5 0a6.5 6.5 0 0 1 6.5 6.5c0 4-4.4 7.6-6.1 9.3a0.6 0.6 0 0 1-0.8 0c-1.7-1.7-6.1-5.3-6.1-9.3a6.5 6.5 0 0 1 6.5-6.5z m0 1.3a5.2 5.2 0 0 0-5.2 5.2c0 2.9 3 5.7 5.2 7.8 2.2-2.1 5.2-4.9 5.2-7.8a5.2 5.2 0 0 0-5.2-5.2z m-2.4 5.2a2.4 2.4 0 1 1 4.8 0 2.4 2.4 0 1 1-4.8 0z m1.2 0a1.2 1.2 0 1 0 2.4 0 1.2 1.2 0 1 0-2.4 0z" />,
  '0 0 13 16',
);
