import { clientConfig } from '#/clientConfig';
import { thisPage } from '#/platform/navigation';
import { paymentNotStarted } from '../model/rules/messages';
import type { HandedOver, OpenOrder } from '../model/types';
import type { BankChoice } from './bankChoice';
import { bindForm } from './bindForm.web';

const FORM = 'payment_form_bank';

/** The gateway reads each entry by the name of its class. */
function hiddenEntry([className, value]: [string, string]) {
  const entry = document.createElement('input');
  return Object.assign(entry, { type: 'hidden', className, value });
}

/** Takes the traveller to the pages of a bank, a wallet or a lender, which lead back to the payment page. */
export async function payThroughBank({ orderId }: OpenOrder, choice: BankChoice) {
  const page = thisPage();
  const form = Object.assign(document.createElement('form'), { id: FORM, className: 'juspay_inline_form' });
  const entries = { merchant_id: clientConfig.juspayMerchantId, order_id: orderId, ...choice, redirect: 'true' };
  document.getElementById(FORM)?.remove();
  form.append(...Object.entries(entries).map(hiddenEntry));
  document.body.append(form);
  const handlers = { success_handler: () => undefined, error_handler: () => undefined };
  await bindForm({ payment_form: `#${FORM}`, ...handlers }).catch(() => {
    throw paymentNotStarted;
  });
  if (page.shows()) form.onsubmit?.(new SubmitEvent('submit'));
  return new Promise<HandedOver>(() => undefined);
}
