/*
 * Draws a red footed bowl beneath three rounded steam bars, the middle one taller, all in one path
 * that shares a single fill.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const TarlaMaxMealIcon = CreateIcon(
  <Path
    d="M0 9h14a7 6.3 0 0 1-4 5.8v1.2h2a0.9 0.9 0 0 1 0 1.8h-10a0.9 0.9 0 0 1 0-1.8h2v-1.2a7 6.3 0 0 1-4-5.8z m4.25-5.6l0 3.2a0.65 0.65 0 0 1-1.3 0l0-3.2a0.65 0.65 0 0 1 1.3 0z m3.4-2.5l0 5.7a0.65 0.65 0 0 1-1.3 0l0-5.7a0.65 0.65 0 0 1 1.3 0z m3.4 2.5l0 3.2a0.65 0.65 0 0 1-1.3 0l0-3.2a0.65 0.65 0 0 1 1.3 0z"
    fill="#C30B12"
  />,
);
