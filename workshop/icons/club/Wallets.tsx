/*
 * Layers the bankCard and walletClasp paths over a white background that fills the 18 by 13
 * canvas.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path, Rect } from '#/icons/vector';

import { bankCard, walletClasp } from './shapes';

export const Wallets = CreateIcon(
  <>
    <Rect width="100%" height="100%" fill="#fff" />
    <Path d={bankCard} />
    <Path d={walletClasp} />
  </>,
  '0 0 18 13',
);
