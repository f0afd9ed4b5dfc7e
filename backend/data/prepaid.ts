/** In rupees. The README lists them. */
export const giftCards = [
  { key: '47231345893633', pin: '123456', amount: 20_000 },
  { key: '47231345893641', pin: '123456', amount: 1_500 },
  { key: '47231345893658', pin: '123456', amount: 750.5 },
  { key: '47231345893666', pin: '123456', amount: 0 },
] as const;

interface Credit {
  /** The record locator of the cancelled booking. */
  readonly key: string;
  readonly amount: number;
  readonly currencyCode: string;
}

export const credits: readonly Credit[] = [
  { key: 'CANCEL', amount: 2_500, currencyCode: 'INR' },
  { key: 'GULFCR', amount: 80, currencyCode: 'AED' },
  { key: 'NOTHNG', amount: 0, currencyCode: 'INR' },
];
