/** What the gateway needs for a payment without a card, by the names that it knows. */
export interface BankChoice {
  readonly payment_method_type: 'NB' | 'WALLET' | 'CONSUMER_FINANCE' | 'UPI';
  readonly payment_method: string;
  /** The traveller's address at their UPI provider, who is asked for the money. */
  readonly upi_vpa?: string;
  readonly txn_type?: 'UPI_COLLECT';
}
