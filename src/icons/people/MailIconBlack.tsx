/*
 * Draws a near-black envelope as separate flap and body shapes; the gap between them reads as the
 * fold.
 */
import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';

export const MailIconBlack = CreateIcon(
  <Path
    d="M10.92.77 5.5 4.74.08.77A1.2 1.2 0 0 1 1.2 0h8.6a1.2 1.2 0 0 1 1.12.77M0 1.83l5.5 4.03L11 1.83V7.8A1.2 1.2 0 0 1 9.8 9H1.2A1.2 1.2 0 0 1 0 7.8z"
    fill="#111"
  />,
  '0 0 11 9',
);
