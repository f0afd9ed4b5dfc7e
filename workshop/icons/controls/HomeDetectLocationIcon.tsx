/*
 * Draws a crosshair: two concentric rings with four short round-ended ticks at the compass points.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

/**
 * The inner circle of each ring runs against its outer one, so the nonzero fill leaves the space
 * inside open.
 */
export const HomeDetectLocationIcon = CreateIcon(
  <Path d="M2.2 8a5.8 5.8 0 1 1 11.6 0 5.8 5.8 0 1 1-11.6 0z m1.2 0a4.6 4.6 0 1 0 9.2 0 4.6 4.6 0 1 0-9.2 0z m2.3 0a2.3 2.3 0 1 1 4.6 0 2.3 2.3 0 1 1-4.6 0z m1.2 0a1.1 1.1 0 1 0 2.2 0 1.1 1.1 0 1 0-2.2 0z m1.7-7.4l0 2a0.6 0.6 0 0 1-1.2 0l0-2a0.6 0.6 0 0 1 1.2 0z m0 12.8l0 2a0.6 0.6 0 0 1-1.2 0l0-2a0.6 0.6 0 0 1 1.2 0z m-8-6l2 0a0.6 0.6 0 0 1 0 1.2l-2 0a0.6 0.6 0 0 1 0-1.2z m12.8 0l2 0a0.6 0.6 0 0 1 0 1.2l-2 0a0.6 0.6 0 0 1 0-1.2z" />,
  '0 0 16 16',
);
