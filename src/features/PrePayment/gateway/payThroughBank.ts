import type { OpenOrder } from '../model/types';
import type { BankChoice } from './bankChoice';
import { endUrls, payOnPhone } from './payOnPhone';

const actions = { NB: 'nbTxn', WALLET: 'walletTxn', CONSUMER_FINANCE: 'consumerFinanceTxn', UPI: 'upiTxn' } as const;

/** Lets the traveller pay on the pages of a bank, a wallet or a lender. */
export function payThroughBank(order: OpenOrder, { payment_method_type, payment_method, upi_vpa }: BankChoice) {
  const action = actions[payment_method_type];
  if (upi_vpa === undefined) return payOnPhone(order, { action, paymentMethod: payment_method, endUrls });
  const request = { custVpa: upi_vpa, upiSdkPresent: false, endUrls, displayNote: 'UPI Collect' };
  return payOnPhone(order, { action, ...request });
}
