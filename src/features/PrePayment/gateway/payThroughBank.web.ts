import { clientConfig } from '#/clientConfig';
import { thisPage } from '#/platform/navigation';
import { paymentNotStarted } from '../model/rules/messages';
import type { HandedOver, OpenOrder } from '../model/types';
import type { BankChoice } from './bankChoice';
import { bindForm } from './bindForm.web';

const FORM = 'payment_form_bank';

/** The gateway reads each entry by the name of its class. */
const hiddenEntry = ([className, value]: [string, string]) =>
  Object.assign(document.createElement('input'), { type: 'hidden', className, value });

/** Banks and wallets are chosen from a list. */
function chosenFrom(className: string, value: string) {
  const list = Object.assign(document.createElement('select'), { className, hidden: true });
  list.add(new Option(value, value));
  return list;
}

/** Takes the traveller to the pages of a bank, a wallet or a lender, which lead back to the payment page. */
export async function payThroughBank({ orderId }: OpenOrder, choice: BankChoice) {
  const page = thisPage();
  const { payment_method, ...details } = choice;
  const { payment_method_type: type } = choice;
  const className = type === 'UPI' ? 'juspay_inline_upi_form' : 'juspay_inline_form';
  const form = Object.assign(document.createElement('form'), { id: FORM, className });
  const entries = { merchant_id: clientConfig.juspayMerchantId, order_id: orderId, ...details, redirect: 'true' };
  document.getElementById(FORM)?.remove();
  form.append(
    ...Object.entries(entries).map(hiddenEntry),
    type === 'NB' || type === 'WALLET'
      ? chosenFrom('payment_method', payment_method)
      : hiddenEntry(['payment_method', payment_method]),
    Object.assign(document.createElement('button'), { className: 'make_payment', hidden: true }),
  );
  document.body.append(form);
  const handlers = { success_handler: () => undefined, error_handler: () => undefined };
  await bindForm({ payment_form: `#${FORM}`, ...handlers }).catch(() => {
    throw paymentNotStarted;
  });
  if (page.shows()) form.onsubmit?.(new SubmitEvent('submit'));
  return new Promise<HandedOver>(() => undefined);
}
