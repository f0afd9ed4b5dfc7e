/*
 * Draws a grey person: a ring for the head above an arched, round-ended band for the shoulders.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const TripUserIcon = CreateIcon(
  <Path
    d="M2.5 3.7a3.5 3.5 0 1 1 7 0 3.5 3.5 0 1 1-7 0z m1.1 0a2.4 2.4 0 1 0 4.8 0 2.4 2.4 0 1 0-4.8 0z m-3.55 9.7a5.95 5.95 0 0 1 11.9 0 0.55 0.55 0 0 1-1.1 0 4.85 4.85 0 0 0-9.7 0 0.55 0.55 0 0 1-1.1 0z"
    fill="#BDBDBD"
  />,
);
