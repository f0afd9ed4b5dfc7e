/*
 * Draws a bin in the surrounding text colour at half fill opacity, with a gap of 1.1 between lid
 * and body.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const TrashIcon = CreateIcon(
  <Path
    d="M3.2 2v-0.8a1.2 1.2 0 0 1 1.2-1.2h1.2a1.2 1.2 0 0 1 1.2 1.2v0.8h2.2a1 1 0 0 1 1 1v0.7h-10v-0.7a1 1 0 0 1 1-1z m-2.5 2.8h8.6v8.2a2 2 0 0 1-2 2h-4.6a2 2 0 0 1-2-2z"
    fill="currentColor"
    fillOpacity="0.5"
  />,
  '0 0 10 15',
);
