import { keptText } from '#/platform/keptText';

const kept = keptText('bookedOrders');

function read(): ReadonlyMap<string, string> {
  try {
    return new Map(JSON.parse(kept.read()));
  } catch {
    return new Map();
  }
}

/** Which page shows what this tab's orders have paid for: stepping back to the bank leads to the payment page again. */
export const bookedOrders = {
  keep: (orderId: string, address: string) => kept.write(JSON.stringify([...read(), [orderId, address]])),
  find: (orderId: string) => read().get(orderId),
  forget: () => kept.write(''),
};
