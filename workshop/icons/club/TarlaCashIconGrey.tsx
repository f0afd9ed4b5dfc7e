/*
 * Draws a grey wallet as one filled path. The clasp is a separate piece in the body's right-hand
 * recess, and its round stud winds the other way to stay open.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

export const TarlaCashIconGrey = CreateIcon(
  <Path
    d="M2.5 2h14a1.5 1.5 0 0 1 1.5 1.5v0.9h-15.4a0.6 0.6 0 0 0 0 1.2h15.4a1.5 1.5 0 0 1 1.5 1.4v1h-5.5a3 3 0 0 0 0 6h5.5v2.5a1.5 1.5 0 0 1-1.5 1.5h-15.5a2.5 2.5 0 0 1-2.5-2.5v-11a2.5 2.5 0 0 1 2.5-2.5z m11.5 7.2h5.1a0.9 0.9 0 0 1 0.9 0.9v1.8a0.9 0.9 0 0 1-0.9 0.9h-5.1a1.8 1.8 0 0 1 0-3.6z m-0.7 1.8a0.8 0.8 0 1 0 1.6 0 0.8 0.8 0 1 0-1.6 0z"
    fill="#999"
  />,
  '0 0 20 20',
);
