import { readOrder } from '#/api/payments';
import type { StoredPaymentOrder } from '#/types/storage';
import type { UserInfo } from '#/types/user';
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

/** The last one that was made, or may have been, and whose booking has not come yet. */
async function findUnfinished(orders: readonly StoredPaymentOrder[]) {
  for (const { orderId, sale } of orders) {
    const hasArrived = await isCharged(orderId);
    if (hasArrived !== false) return { orderId, recordLocator: sale.recordLocator, hasArrived: hasArrived === true };
  }
  return undefined;
}

/** Who is signed in, for an order: nobody while the record is empty. */
export const memberIn = (user: UserInfo) => (Object.keys(user).length > 0 ? (user.customerNumber ?? '') : undefined);

/** What a member pays for concerns nobody else at this device. */
export const concerns = (order: StoredPaymentOrder, member?: string) => [undefined, member].includes(order.member);

export async function findUnfinishedPayment(member?: string) {
  const orders = await storageUtils.retrieveOrdersAtBank();
  return findUnfinished(orders.filter((order) => concerns(order, member)));
}

/** Whether somebody may be at their bank's page: this session has to last until they are back. */
export async function isAnybodyAtBank() {
  const orders = await storageUtils.retrieveOrdersAtBank();
  return orders.some(({ handedOverAt = 0 }) => Date.now() < handedOverAt + BANK_TIME);
}

/** Whether a log-out would lose sight of money that has arrived, or may still. */
export async function isPaymentUnderWay() {
  const orders = await storageUtils.retrieveOrdersAtBank();
  return (await isAnybodyAtBank()) || (await findUnfinished(orders)) !== undefined;
}
