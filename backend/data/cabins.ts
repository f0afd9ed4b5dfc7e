import { forFlexFares, products, type RegionalPrice } from './fares';

export interface Cabin {
  readonly rows: number;
  /** The letters of a row; a blank is an aisle. */
  readonly layout: string;
  /** TarlaMax rows have extra legroom. */
  readonly maxRows: readonly number[];
  readonly exitRows: readonly number[];
  /** The first and the last row over the wing. */
  readonly wing: readonly [number, number];
  /** Rows that differ from the layout, with a dot for each missing seat. */
  readonly otherRows?: Readonly<Record<number, string>>;
}

/** By equipment type and suffix. */
export const cabins: Readonly<Record<string, Cabin>> = {
  '73H-186': { rows: 31, layout: 'ABC DEF', maxRows: [1, 2, 15, 16], exitRows: [15, 16], wing: [12, 19] },
  '7M8-189': {
    rows: 32,
    layout: 'ABC DEF',
    maxRows: [1, 2, 15, 16],
    exitRows: [15, 16],
    wing: [12, 19],
    otherRows: { 1: 'ABC...' },
  },
  '73G-A04': { rows: 24, layout: 'ABC DEF', maxRows: [1, 2, 12], exitRows: [12], wing: [9, 15] },
  'DH8-90A': { rows: 20, layout: 'AC DF', maxRows: [1, 2], exitRows: [1], wing: [7, 12] },
  '340-313': {
    rows: 50,
    layout: 'AC DEFG HK',
    maxRows: [1, 2, 20, 21],
    exitRows: [20, 21],
    wing: [17, 28],
    otherRows: { 39: 'ACD..GHK', 40: 'ACDE.GHK', 41: 'ACDE.GHK' },
  },
};

/** What passengers with a business fare see of any aircraft. */
export const businessCabin: Cabin = { rows: 4, layout: 'AC DF', maxRows: [], exitRows: [], wing: [0, 0] };

export interface SeatGroup {
  /** By some numbers the app knows a TarlaMax seat. */
  readonly number: number;
  readonly price: RegionalPrice;
  readonly brand?: 'tarlaMax' | 'businessClass';
}

const free: RegionalPrice = { domestic: 0, international: 0 };

/** From 500 rupees on, a TarlaMax seat brings a meal. */
export const tarlaMaxGroups = {
  front: { number: 1, price: { domestic: 1100, international: 1900 }, brand: 'tarlaMax' },
  exit: { number: 4, price: { domestic: 900, international: 1600 }, brand: 'tarlaMax' },
} as const satisfies Record<string, SeatGroup>;

/** Divide the other rows evenly, from the front to the back. */
export const zones = [
  { number: 2, price: { domestic: 400, international: 600 } },
  { number: 3, price: { domestic: 250, international: 400 } },
  { number: 6, price: free },
] as const satisfies readonly SeatGroup[];

export const businessGroup: SeatGroup = { number: 7, price: free, brand: 'businessClass' };

/** The share of its price that a TarlaMax seat costs with the fares that include all others, by product class. */
export const tarlaMaxShares: Readonly<Record<string, number>> = {
  ...forFlexFares(1),
  [products.leaveTravel.productClass]: 1,
  [products.government.productClass]: 0.6, // both groups stay dear enough to bring their meal
  [products.max.productClass]: 0,
};
