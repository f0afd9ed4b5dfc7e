/*
 * Paints bankCard over a white background, then adds two full-width lines at y 3 and 5.2.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path, Rect } from '#/icons/vector';

import { bankCard } from './shapes';

export const CreditCard = CreateIcon(
  <>
    <Rect width="100%" height="100%" fill="#fff" />
    <Path d={bankCard} />
    <Path d="M1 3h16v1h-16z m0 2.2h16v1h-16z" />
  </>,
  '0 0 18 13',
);
