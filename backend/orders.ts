import type { Reservation } from './domain/reservation';
import { Refusal } from './refusal';
import type { Visitor } from './visitors';

/** What the gateway is to charge for a sale. */
export interface PaymentOrder {
  readonly id: string;
  /** Lets the payment SDK act on the order. */
  readonly clientToken: string;
  readonly visitor: Visitor;
  /** An order pays for one sale, see `saleOf`. */
  readonly sale: string;
  /** In the booking's currency, the convenience fee included. */
  readonly amount: number;
  readonly bookingCurrency: string;
  /** The booking as it was when Pay was pressed, with whatever was redeemed for it. */
  readonly held?: Reservation;
  /** What the card is charged in. */
  readonly currency: string;
  readonly returnUrl: string;
  readonly status: 'NEW' | 'CHARGED' | 'AUTHENTICATION_FAILED';
  /** How the traveller paid. */
  readonly method?: string;
  /** How many times money was taken; more than once would be a fault. */
  readonly charges: number;
  /** The booking that it has paid for. */
  readonly recordLocator?: string;
}

/**
 * A commit begins a new sale, and so do other flights for a new booking. What was chosen for a trip can be paid for and
 * booked after the trip was opened anew, see `held`.
 */
export const saleOf = ({ recordLocator, createdDate, modifiedDate, journeys }: Reservation) =>
  [
    modifiedDate,
    ...(recordLocator ? [recordLocator] : [createdDate, ...journeys.map(({ journeyKey }) => journeyKey)]),
  ].join();

/** The orders of all visitors: neither the gateway nor the way back from it has a session. */
export class OrderBook {
  private readonly orders = new Map<string, PaymentOrder>();

  open(order: Omit<PaymentOrder, 'id' | 'clientToken' | 'status' | 'charges'>): PaymentOrder {
    const id = `VL${crypto.randomUUID().replaceAll('-', '').slice(0, 14).toUpperCase()}`;
    return this.keep({ ...order, id, clientToken: crypto.randomUUID(), status: 'NEW', charges: 0 });
  }

  find(id = '') {
    const order = this.orders.get(id);
    if (!order) throw new Refusal(404, 'Order not found');
    return order;
  }

  /** Everything that was charged, or tried, for the customer of an order. */
  findOthers({ visitor }: PaymentOrder) {
    return [...this.orders.values()].filter((order) => order.visitor === visitor);
  }

  /** The orders go where the booking goes. */
  handOver(from: Visitor, to: Visitor) {
    for (const order of this.orders.values()) if (order.visitor === from) this.keep({ ...order, visitor: to });
  }

  edit(id: string, changes: Partial<Pick<PaymentOrder, 'amount' | 'currency' | 'held'>>) {
    const order = this.find(id);
    if (order.status !== 'NEW') throw new Refusal(409, 'The order is closed');
    return this.keep({ ...order, ...changes });
  }

  /** Takes the money, unless that was done before. */
  charge(id: string, method: string, held: Reservation) {
    const order = this.find(id);
    if (order.status !== 'NEW') return order;
    return this.keep({ ...order, status: 'CHARGED', method, held, charges: order.charges + 1 });
  }

  decline(id: string, method: string) {
    const order = this.find(id);
    if (order.status !== 'NEW') return order;
    return this.keep({ ...order, status: 'AUTHENTICATION_FAILED', method });
  }

  complete(id: string, recordLocator: string) {
    return this.keep({ ...this.find(id), recordLocator });
  }

  private keep(order: PaymentOrder) {
    this.orders.set(order.id, order);
    return order;
  }
}
