import { FLEX_CLASSES, TARLA_MAX_CLASSES } from '#/utils/booking/productClasses';
import { forFlexFares, products, type RegionalPrice } from './fares';

export const SIX_HOURS: RegionalPrice = { domestic: 6, international: 6 };

/** An add-on as it is sold: the price holds for one passenger on one journey, or on one flight or leg. */
export interface Product {
  readonly ssrCode: string;
  readonly name: string;
  /** In rupees. */
  readonly price: RegionalPrice;
  /** How many the journey or flight has left; unless told there are always enough. */
  readonly available?: number;
  readonly limitPerPassenger?: number;
  /** How many hours before the departure its sale ends; unless told it goes on till then. */
  readonly closes?: RegionalPrice;
  readonly soldOn?: 'international' | 'international connections';
  /** The one market, "DELBOM", on which it is not sold. */
  readonly exceptOn?: string;
  /** The product classes of the only fares that it is sold with. */
  readonly fares?: readonly string[];
  /** The product classes of the fares that include it, with which it is not sold. */
  readonly includedIn?: readonly string[];
  /** The share of the price that it costs with some fares, by product class: 0 where the fare includes it. */
  readonly shares?: Readonly<Record<string, number>>;
}

const product = (
  ssrCode: string,
  name: string,
  domestic = 0,
  international = domestic,
  details: Partial<Product> = {},
): Product => ({ ssrCode, name, price: { domestic, international }, ...details });

type Prices = [domestic: number, international: number, details?: Partial<Product>];

/** On this way no baggage is sold, on the way back it is. */
const bag = (...[ssrCode, name, domestic, international, details]: Parameters<typeof product>) =>
  product(ssrCode, name, domestic, international, { exceptOn: 'DELDHM', ...details });

/** Leave travel includes as many kilograms of excess baggage. */
const FREE_KILOGRAMS = 5;

const excessBaggage = (ssrCode: string, kilograms: number, ...[domestic, international, details]: Prices) =>
  bag(ssrCode, `Excess Baggage ${kilograms} KG`, domestic, international, {
    closes: { domestic: 3, international: 6 },
    shares: { [products.leaveTravel.productClass]: 1 - FREE_KILOGRAMS / kilograms },
    ...details,
  });

const slabForConnections = (ssrCode: string, kilograms: number, rupees: number) =>
  excessBaggage(ssrCode, kilograms, rupees, rupees, { soldOn: 'international connections' });

/** Offered with each journey, by the groups under which the app finds them. */
export const journeyProducts = {
  baggage: [
    excessBaggage('EB20', 20, 9000, 11000),
    excessBaggage('EB05', 5, 2250, 2750),
    excessBaggage('EB10', 10, 4500, 5500),
    excessBaggage('EB15', 15, 6750, 8250),
    slabForConnections('IB08', 8, 3200),
    slabForConnections('IB15', 15, 6000),
    slabForConnections('IB30', 30, 12000),
  ],
  additionalBaggage: [bag('XTB1', '1 Additional Bag', 1500, 3000), bag('XTB2', '2 Additional Bags', 3000, 6000)],
  carryonBoard: [1, 2, 3, 4, 5].map((kilograms) =>
    bag(`CMO${kilograms}`, `Carry More On-board ${kilograms} KG`, 400 * kilograms, 550 * kilograms),
  ),
  checkInBaggage: [
    bag('BAG1', '1 Baggage', 900, 1800),
    bag('BAG2', '2 Baggages', 1800, 3600),
    bag('BAG3', '3 Baggages', 2700, 5400),
  ],
  prevo: [product('PCBF', 'Prevo', 499, 699, { shares: { [products.government.productClass]: 0.5 } })],
  blueRibbonBag: [product('BRBP', 'Holdsafe', 95)],
  assurance: [product('TASR', 'TarlaAssurance', 59, 59)],
  coronaTest: [product('RTPC', 'RT-PCR test', 540, 950, { shares: forFlexFares(0) })],
  /** No list of the app has these two; its workshop shows them. */
  zeroCancellation: [product('ZXXL', 'Zero Cancellation', 399)],
  tarlaCredit: [product('TLCR', 'TarlaCredit', 749)],
  autoCheckIn: [product('AUTC', 'Automatic check-in')],
  /** Ordered by the app itself when passengers check in. */
  webCheckInJourneySsrs: [product('WEBC', 'Web check-in')],
  healthCheckOkJourneySsrs: [product('HCOK', 'Health declaration', 0, 0, { soldOn: 'international' })],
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
} satisfies Record<string, readonly Product[]>;

const { visuallyImpaired, visuallyImpairedEscorted, visuallyImpairedUnEscorted } = journeyProducts;
const { hearingImpaired, speechImpaired, wheelChair } = journeyProducts;

/** What helps travellers on their way. It is free, and they need it on any flight. */
export const helpCodes = [
  visuallyImpaired,
  visuallyImpairedEscorted,
  visuallyImpairedUnEscorted,
  hearingImpaired,
  speechImpaired,
  wheelChair,
].flatMap((products) => products.map(({ ssrCode }) => ssrCode));

const includedIn = [...FLEX_CLASSES, ...TARLA_MAX_CLASSES];

export const flightProducts = {
  /** Pays for the seat and one meal. */
  seatMealCombo: [product('STML', 'Seat + Meal Combo', 649, 849, { closes: SIX_HOURS, includedIn })],
  /** Comes with priority services and a meal; the seat is paid apart. */
  tarlaPlus: [product('TPLS', 'TarlaPlus', 500, 800)],
} satisfies Record<string, readonly Product[]>;

/** The services of the TarlaMax bundle. They are paid with the seat, or with the fare. */
export const tarlaMaxProducts = {
  seats: [product('MAXP', 'TarlaMax')],
  priorityCheckIn: [product('PRCK', 'Priority check-in')],
} satisfies Record<string, readonly Product[]>;
