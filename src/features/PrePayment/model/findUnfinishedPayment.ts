import { readOrder } from '#/api/payments';
import { MINUTE } from '#/utils/durations';
import { errorRecord } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';

/** How long a bank's page waits for its customer. */
const BANK_TIME = 15 * MINUTE;

/** Whether the gateway has taken money for an order; undefined where it can't be asked. */
async function isCharged(orderId: string) {
  try {
    return (await readOrder(orderId)).status === 'CHARGED';
  } catch (failure) {
    return errorRecord(failure).status === 404 ? false : undefined;
  }
}

/** The last payment that was made, or may have been, and whose booking has not come yet. */
export async function findUnfinishedPayment() {
  for (const { orderId, sale } of await storageUtils.retrieveOrdersAtBank()) {
    const hasArrived = await isCharged(orderId);
    if (hasArrived !== false) return { orderId, recordLocator: sale.recordLocator, hasArrived: hasArrived === true };
  }
  return undefined;
}

/** Whether the session has to last: only there can be booked what was paid for, or is being paid for in another tab. */
export async function isPaymentUnderWay() {
  const orders = await storageUtils.retrieveOrdersAtBank();
  const isAtBank = orders.some(({ handedOverAt = 0 }) => Date.now() < handedOverAt + BANK_TIME);
  return isAtBank || (await findUnfinishedPayment()) !== undefined;
}
