/*
 * Marks bankCard with a top line, a chip and two short lines over a white background. The chip's
 * inner rectangle winds the opposite way, which leaves it hollow.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path, Rect } from '#/icons/vector';

import { bankCard } from './shapes';

export const DebitCard = CreateIcon(
  <>
    <Rect width="100%" height="100%" fill="#fff" />
    <Path d={bankCard} />
    <Path d="M1 3.1h16v1h-16z m2.3 3.2h2.8a0.5 0.5 0 0 1 0.5 0.5v2.6a0.5 0.5 0 0 1-0.5 0.5h-2.8a0.5 0.5 0 0 1-0.5-0.5v-2.6a0.5 0.5 0 0 1 0.5-0.5z m0.7 0.8a0.4 0.4 0 0 0-0.4 0.4v1.2a0.4 0.4 0 0 0 0.4 0.4h1.4a0.4 0.4 0 0 0 0.4-0.4v-1.2a0.4 0.4 0 0 0-0.4-0.4z m6.5-0.1h4.7v0.9h-4.7z m1.5 2h3.2v0.9h-3.2z" />
  </>,
  '0 0 18 13',
);
