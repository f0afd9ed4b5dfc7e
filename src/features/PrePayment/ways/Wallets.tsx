/*
 * Offers the configured wallets as picture choices and sends the picked one to payThroughBank once
 * start gets an order.
 */
import { useState } from 'react';
import { clientConfig } from '#/clientConfig';
import { payThroughBank } from '../gateway/payThroughBank';
import { useWayOfPaying } from '../wayOfPaying';
import { PictureChoices } from './PictureChoices';

const wallets = clientConfig.walletsList.map(({ value, label, img }) => ({ id: value, text: label, picture: img }));

/** Money that the traveller keeps with somebody else. */
export function Wallets() {
  const [wallet, setWallet] = useState<string>();

  // There is no press until a wallet is picked; from then on the picked id is sent as the payment
  // method.
  useWayOfPaying(
    'wallet',
    wallet === undefined
      ? undefined
      : () => ({
          start: (order) => payThroughBank(order, { payment_method_type: 'WALLET', payment_method: wallet }),
        }),
  );

  return <PictureChoices label="Wallets" choices={wallets} chosen={wallet} onChoose={setWallet} testID="wallet" />;
}
