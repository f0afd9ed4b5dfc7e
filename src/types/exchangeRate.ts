export interface ExchangeRate {
  readonly exchangeRate: number;
}
