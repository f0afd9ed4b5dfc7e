import { CreateIcon } from '../CreateIcon';
import { Path } from '../vector';
import { bankCard, walletClasp } from './shapes';

export const PaytmWallet = CreateIcon(
  <>
    <Path d={bankCard} />
    <Path d={walletClasp} />
  </>,
  '0 0 18 13',
);
