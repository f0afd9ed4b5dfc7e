/*
 * Draws a radius 10 disc with a left arrow cut out, so the background shows through the arrow.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const RoundedArrowLeft = CreateIcon(
  <Path d="M0 10a10 10 0 1 1 20 0 10 10 0 1 1-20 0m7.7.8h6.5a.8.8 0 0 0 0-1.6H7.7l2.77-2.84a.8.8 0 1 0-1.14-1.12l-4.1 4.2a.8.8 0 0 0 0 1.12l4.1 4.2a.8.8 0 0 0 1.14-1.12z" />,
  '0 0 20 20',
);
