/*
 * Draws a solid disc from which a dot and a stem are cut to form a letter i.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const InfoIconv2 = CreateIcon(
  <Path d="M0 6a6 6 0 1 1 12 0 6 6 0 1 1-12 0z m5.15-2.7a0.85 0.85 0 1 0 1.7 0 0.85 0.85 0 1 0-1.7 0z m0.85 1.6a0.7 0.7 0 0 0-0.7 0.7v3.2a0.7 0.7 0 0 0 0.7 0.7h0a0.7 0.7 0 0 0 0.7-0.7v-3.2a0.7 0.7 0 0 0-0.7-0.7z" />,
  '0 0 12 12',
);
