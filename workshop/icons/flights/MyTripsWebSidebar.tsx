/*
 * Draws a grey suitcase in one path: a handle, a body in three panels and two feet.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

/**
 * The gaps of 1.2 that start at x 4.8 and x 14 are not drawn at all, so the background shows
 * through between the panels.
 */
export const MyTripsWebSidebar = CreateIcon(
  <Path
    d="M6 4v-1.8a2.2 2.2 0 0 1 2.2-2.2h3.6a2.2 2.2 0 0 1 2.2 2.2v1.8h-1.6v-1.6a0.8 0.8 0 0 0-0.8-0.8h-3.2a0.8 0.8 0 0 0-0.8 0.8v1.6z m-4 0.8h2.8v13.7h-2.8a2 2 0 0 1-2-2v-9.7a2 2 0 0 1 2-2z m4 0h8v13.7h-8z m9.2 0h2.8a2 2 0 0 1 2 2v9.7a2 2 0 0 1-2 2h-2.8z m-12.6 14.4h1a0.6 0.6 0 0 1 0.6 0.6v0.6a0.6 0.6 0 0 1-0.6 0.6h-1a0.6 0.6 0 0 1-0.6-0.6v-0.6a0.6 0.6 0 0 1 0.6-0.6z m13.8 0h1a0.6 0.6 0 0 1 0.6 0.6v0.6a0.6 0.6 0 0 1-0.6 0.6h-1a0.6 0.6 0 0 1-0.6-0.6v-0.6a0.6 0.6 0 0 1 0.6-0.6z"
    fill="#999"
  />,
  '0 0 20 21',
);
