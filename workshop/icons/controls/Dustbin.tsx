/*
 * Draws a half-transparent black bin in one path: a rounded lid, a handle arching over it, and a
 * body with rounded bottom corners.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const Dustbin = CreateIcon(
  <Path
    d="M0.9 2h10.2a0.9 0.9 0 0 1 0.9 0.9v0a0.9 0.9 0 0 1-0.9 0.9h-10.2a0.9 0.9 0 0 1-0.9-0.9v0a0.9 0.9 0 0 1 0.9-0.9z m2.7 0.2v0.2a2.4 2.4 0 0 1 4.8 0v-0.2h-1v0.2a1.4 1.4 0 0 0-2.8 0v-0.2z m-2.6 2.8h10v9a2 2 0 0 1-2 2h-6a2 2 0 0 1-2-2z"
    fill="#000"
    opacity="0.5"
  />,
);
