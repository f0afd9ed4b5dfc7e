/*
 * Strokes a green envelope; the half-unit inset keeps a default 1-unit stroke within the box's
 * 32-unit width.
 */
import { CreateIcon } from '../CreateIcon';
import { G, Path, Rect } from '../vector';

export const MailIcon = CreateIcon(
  <G fill="none" stroke="#1caf5e" strokeLinejoin="round">
    <Rect x="0.5" y="5.5" width="31" height="21" rx="1.5" />
    <Path d="m1 6.2 15 12 15-12M1 25.8l10.8-11m19.2 11-10.8-11" />
  </G>,
  '0 0 32 32',
);
