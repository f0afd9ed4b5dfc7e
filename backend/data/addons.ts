import type { RegionalPrice } from './fares';

/** An add-on as it is sold: the price holds for one passenger on one journey, or on one flight or leg. */
export interface Product {
  readonly ssrCode: string;
  readonly name: string;
  /** In rupees. */
  readonly price: RegionalPrice;
  /** How many the journey or flight has left; unless told there are always enough. */
  readonly available?: number;
  readonly limitPerPassenger?: number;
  readonly soldOn?: 'international' | 'international connections';
  /** The product classes of the only fares that it is sold with. */
  readonly fares?: readonly string[];
}

const product = (
  ssrCode: string,
  name: string,
  domestic = 0,
  international = domestic,
  details: Partial<Product> = {},
): Product => ({ ssrCode, name, price: { domestic, international }, ...details });

/** By the group under which the app finds them. */
export const journeyProducts = {
  prevo: [product('PCBF', 'Prevo', 595, 795)],
  blueRibbonBag: [product('BRBP', 'Holdsafe', 95)],
  assurance: [product('TASR', 'TarlaAssurance', 249, 449)],
  baggage: [
    product('EB20', 'Excess Baggage 20 KG', 9000, 11000),
    product('EB05', 'Excess Baggage 05 KG', 2250, 2750),
    product('EB10', 'Excess Baggage 10 KG', 4500, 5500),
  ],
  /** Seats that stay empty beside a passenger; the fee for them is charged apart. */
  journey: [product('EXS1', 'Adjacent Seat'), product('EXS2', 'Private Row')],
  visuallyImpaired: [product('BLND', 'Visually impaired')],
  visuallyImpairedEscorted: [product('BLNE', 'Visually impaired, escorted')],
  visuallyImpairedUnEscorted: [product('BLNU', 'Visually impaired, unescorted')],
  hearingImpaired: [product('DEAF', 'Hearing impaired')],
  speechImpaired: [product('MUTE', 'Speech impaired')],
  wheelChair: [
    product('WCHR', 'Wheelchair till aircraft ladder'),
    product('WCHS', 'Wheelchair till cabin entry'),
    product('WCHE', 'Wheelchair till cabin seat (escorted)'),
    product('WCHU', 'Wheelchair till cabin seat (unescorted)', 0, 0, { available: 1 }),
  ],
} as const satisfies Record<string, readonly Product[]>;

export const flightProducts = {
  /** Pays for the seat and one meal. */
  seatMealCombo: [product('STML', 'Seat + Meal Combo', 649, 849)],
} as const satisfies Record<string, readonly Product[]>;

/** The services of the TarlaMax bundle. They are paid with the seat, or with the fare. */
export const tarlaMaxProducts = {
  seats: [product('MAXP', 'TarlaMax')],
  priorityCheckIn: [product('PRCK', 'Priority check-in')],
} as const satisfies Record<string, readonly Product[]>;
