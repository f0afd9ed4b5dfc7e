/*
 * Draws an envelope as separate flap and body shapes; the gap between their points, from 5.98 to
 * 7.42, reads as the fold.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const EmailTicketIcon = CreateIcon(
  <Path d="M13.98 1.26 7 5.98.02 1.26A1.5 1.5 0 0 1 1.5 0h11a1.5 1.5 0 0 1 1.48 1.26M0 2.7l7 4.72 7-4.72v6.8a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 0 9.5z" />,
);
