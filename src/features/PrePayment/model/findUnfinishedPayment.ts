import { readOrder } from '#/api/payments';
import { errorRecord } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';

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
