import type { OpenBooking } from '#/api/openBooking';
import type { ShownPage } from '#/platform/navigation';
import type { Booking } from '#/types/booking';
import type { BookingLookup } from '#/types/bookingLookup';
import type { Maybe } from '#/types/maybe';
import type { CardSummary, LivePromocode, OrderStatus, PaymentMethodName, SavedCard } from '#/types/payment';
import type { PaymentFlow, StoredPaymentOrder } from '#/types/storage';
import type { BenefitsState } from './benefits/types';

/** What is being paid. */
export interface Sale {
  readonly booking: Booking;
  readonly flow: PaymentFlow;
  /** Unknown until the backend has told it. */
  readonly fee?: number;
}

/** The same for the workers, with the page that sells it: leaving that empties the store, and it leads nobody on then. */
export interface PressedSale extends Sale {
  readonly page: ShownPage;
}

/** Once its booking is open. */
export interface OpenSale extends PressedSale {
  readonly booking: OpenBooking;
}

/** An order that the gateway will take money for. */
export interface OpenOrder extends StoredPaymentOrder {
  /** Lets the payment SDK act on it. */
  readonly clientAuthToken: string;
}

/** What a way of paying gives when Pay is pressed. A card's number and code stay in its form until `start`. */
export interface Payment extends CardSummary {
  readonly selectedPaymentMethod: PaymentMethodName;
  /** Hands the order to the gateway. Fails with an `ErrorItem` to show. */
  start(order: OpenOrder): Promise<HandedOver>;
}

/** The gateway has the order. What becomes of it may take as long as the traveller does, in another app. */
export interface HandedOver {
  readonly outcome: Promise<OrderStatus>;
}

/** Instalments with the bank of a credit card. Both are needed. */
export interface EmiPlan {
  readonly bankCode?: string;
  /** In months. */
  readonly tenure?: number;
}

export type LoadingFlag =
  | 'currentBooking'
  | 'payment'
  | 'applyPromocode'
  | 'removePromocode'
  | 'savedCards'
  | 'creatingOrder'
  | 'redirecting'
  | 'paying'
  | 'deleteVoucherPayment';

/** What is told of a payment in place of a booking to pay. */
export interface EarlierPayment {
  readonly notice: string;
  /** What it was for, to be opened from here. */
  readonly trip?: BookingLookup;
  /** The booking may load next time. */
  readonly canTryAgain?: boolean;
  /** There was no payment so far: the way back leads to what was chosen. */
  readonly isUnpaid?: boolean;
}

export interface PrePaymentState extends BenefitsState {
  readonly loading: Readonly<Record<LoadingFlag, boolean>>;
  readonly flow: Maybe<PaymentFlow>;
  readonly currentBooking: Maybe<Booking>;
  readonly convenienceFee: { readonly feeAmount?: number };
  readonly livePromocodes: readonly LivePromocode[];
  readonly savedCards: readonly SavedCard[];
  /** Whose cards were read last. */
  readonly juspayCustomerId: string | null;
  /** Whose row is open: it is the one that pays. */
  readonly selectedPaymentMethod: PaymentMethodName | null;
  readonly emiPlan: EmiPlan;
  readonly typedCard: CardSummary;
  readonly orderId: string | null;
  readonly currencyConversionData: { readonly convertedInrAmount?: number; readonly exchangeRate?: number };
  /** Why the last payment failed. */
  readonly paymentErrorMessage: string | null;
  readonly earlierPayment: EarlierPayment | null;
  /** The money was taken, but the booking came back without its record locator. */
  readonly retryPayment: boolean;
}
