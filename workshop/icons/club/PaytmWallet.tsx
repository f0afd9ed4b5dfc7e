/*
 * Layers walletClasp over bankCard with no background rectangle; neither path sets a fill.
 */
import { CreateIcon } from '#/icons/CreateIcon';
import { Path } from '#/icons/vector';

import { bankCard, walletClasp } from './shapes';

export const PaytmWallet = CreateIcon(
  <>
    <Path d={bankCard} />
    <Path d={walletClasp} />
  </>,
  '0 0 18 13',
);
