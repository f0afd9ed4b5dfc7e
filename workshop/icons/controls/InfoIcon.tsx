/*
 * Draws a ring around a question mark, not a letter i, built from a hook, a slanted stem and a
 * separate dot.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const InfoIcon = CreateIcon(
  <Path d="M0 7a7 7 0 1 1 14 0 7 7 0 1 1-14 0z m1.1 0a5.9 5.9 0 1 0 11.8 0 5.9 5.9 0 1 0-11.8 0z m3.61-1.3a2.3 2.3 0 1 1 3.37 1.83 0.6 0.6 0 0 1-0.56-1.06 1.1 1.1 0 1 0-1.62-0.87 0.6 0.6 0 0 1-1.19 0.1z m3.51 1.64l-0.7 1.25a0.6 0.6 0 0 1-1.04-0.58l0.7-1.25a0.6 0.6 0 0 1 1.04 0.58z m-1.97 3.06a0.75 0.75 0 1 1 1.5 0 0.75 0.75 0 1 1-1.5 0z" />,
);
