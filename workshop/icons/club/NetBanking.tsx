/*
 * Adds a bank building, made of a triangular roof, four columns and a base, over bankCard on a
 * white background.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path, Rect } from '#/icons/vector';

import { bankCard } from './shapes';

export const NetBanking = CreateIcon(
  <>
    <Rect width="100%" height="100%" fill="#fff" />
    <Path d={bankCard} />
    <Path d="M9 2.4l4.6 2.6-9.2 0z m-4 3.2h1.1v3.2h-1.1z m2.2 0h1.1v3.2h-1.1z m2.5 0h1.1v3.2h-1.1z m2.2 0h1.1v3.2h-1.1z m-7.5 3.8h9.2v1.1h-9.2z" />
  </>,
  '0 0 18 13',
);
