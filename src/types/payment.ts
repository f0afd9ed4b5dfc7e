/** The names by which the settings list the ways of paying. */
export type PaymentMethodName =
  | 'saved-cards'
  | 'credit-debit-cards'
  | 'net-banking'
  | 'wallet'
  | 'upi'
  | 'paylater'
  | 'emi'
  | 'hold'
  | 'credit-shell'
  | 'gift-card'
  | 'loyalty-points'
  | 'voucher';

/** A row of the payment page's list. */
export interface PaymentMethod {
  readonly id: string;
  readonly label: string;
  readonly name: PaymentMethodName;
  /** The address of its picture. */
  readonly icon?: string;
  readonly disabled?: boolean;
}

/** What is read of a card: never its number, its code or its owner. */
export interface CardSummary {
  /** The bank that issued it. */
  readonly bank?: string;
  readonly card_brand?: string;
  /** "CREDIT" for a credit card. */
  readonly card_type?: string;
  /** The first digits, which tell the card's series. */
  readonly card_isin?: string;
}

export interface SavedCard extends CardSummary {
  readonly card_issuer: string;
  /** All but the last group are hidden: "XXXX-XXXX-XXXX-1234". */
  readonly card_number: string;
  readonly card_exp_month: string;
  readonly card_exp_year: string;
  readonly name_on_card: string;
  readonly card_token: string;
}

/** "NEW" and "CREATED" orders can still be paid; any other status but "CHARGED" is a failure. */
export type OrderStatus = 'NEW' | 'CREATED' | 'CHARGED' | (string & {});

export interface OrderRecord {
  readonly order_id: string;
  readonly status: OrderStatus;
  /** Empty where no rate is known. */
  readonly currencyConversionData: { readonly convertedInrAmount?: number; readonly exchangeRate?: number };
}

export interface NewOrderRecord extends OrderRecord {
  readonly juspay?: { readonly client_auth_token: string };
}

/** Names the gateway that takes the cards of an order, under a key of its own. */
export type GatewayReference = Readonly<Record<`metadata.${string}:gateway_reference_id`, string>>;

export interface OrderRequest {
  readonly merchant_id: string;
  /** In milliseconds. */
  readonly timestamp: string;
  readonly customer_id: string;
  readonly customer_phone: string;
  readonly amount: string;
  readonly currency: string;
  /** The journey, the segment and the passengers who check in. */
  readonly udf6?: string;
  readonly udf7?: string;
  readonly udf8?: string;
}

/** What an applied voucher or promo code allows as payment. An absent field allows anything. */
export interface PaymentRestrictions {
  readonly paymentMethodType?: 'CARD' | 'NB' | 'WALLET' | 'UPI' | (string & {});
  readonly paymentCardIssuer?: string;
  /** The card's brand. */
  readonly paymentMethod?: string;
  readonly paymentCardType?: string;
  /** The first digits of the cards; an empty list allows all. */
  readonly paymentBinSeries?: readonly string[];
}

/** Club points as a payment towards a booking. */
export interface LoyaltyPayment {
  readonly paymentMethodCode: 'TL';
  /** In whole rupees. */
  readonly amount: number;
  readonly currencyCode: 'INR';
  readonly installments: 1;
  readonly loyaltyPointsApplied: number;
}

/** The credit that a cancelled booking has left. */
export interface CreditBalance {
  readonly amount: number;
  readonly currencyCode: string;
  /** From the credit's currency to the booking's. */
  readonly currencyConversionData: { readonly exchangeRate: number };
  readonly expiryDate?: string;
}

export interface LivePromocode {
  readonly promocode: string;
  readonly description: string;
}
