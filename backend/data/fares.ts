import { PASSENGER_FARE_SERVICE_CHARGE_TPYE } from '#/utils/booking/charges';
import { FLEX_CLASSES } from '#/utils/booking/productClasses';

const { TravelFee } = PASSENGER_FARE_SERVICE_CHARGE_TPYE;

/** In rupees, for journeys within India and for all others. */
export interface RegionalPrice {
  readonly domestic: number;
  readonly international: number;
}

export interface FareProduct {
  readonly productClass: string;
  readonly classOfService: string;
  /** Times the saver price, with the surcharge on top. */
  readonly factor: number;
  readonly surcharge: RegionalPrice;
}

const product = (
  productClass: string,
  classOfService: string,
  {
    factor = 1,
    domestic = 0,
    international = domestic,
  }: { factor?: number; domestic?: number; international?: number } = {},
): FareProduct => ({ productClass, classOfService, factor, surcharge: { domestic, international } });

export const products = {
  saver: product('RS', 'V'),
  sale: product('KS', 'V', { factor: 0.9 }),
  flashSale: product('SU', 'P1', { factor: 0.84 }),
  flex: product('TF', 'Y', { domestic: 750, international: 1400 }),
  max: product('TC', 'M', { domestic: 2400, international: 4800 }),
  business: product('BC', 'C', { factor: 2.4, domestic: 4000 }),
  familyAndFriends: product('XB', 'V'),
  government: product('GE', 'GE', { factor: 1.1 }), // "G" is the class of groups
  leaveTravel: product('LC', 'LTC', { factor: 1.15 }),
};

export const forFlexFares = <T>(value: T): Readonly<Record<string, T>> =>
  Object.fromEntries(FLEX_CLASSES.map((productClass) => [productClass, value]));

/** What the special fares take off the price, by the search's category. */
export const discounts: Readonly<Record<string, number>> = {
  F: 0.05,
  SNTZ: 0.08,
  DFNSDISC: 0.1,
  STUDIS: 0.06,
  WMSFDISC: 0.08,
  HCPFDISC: 0.15,
  DDDFDISC: 0.1,
  SSTZ: 0.2,
};

type ChargeRow = readonly [code: string, rupees: number];

const asFees = (rows: readonly ChargeRow[]) => rows.map(([code, amount]) => ({ code, amount, type: TravelFee }));

export const domesticFees = asFees([
  ['YQ', 450],
  ['UDF', 184],
  ['OO', 236],
  ['TRF', 65],
  ['RCS', 50],
]);

export const internationalFees = asFees([
  ['YQ', 1600],
  ['UDF', 540],
  ['OO', 402],
]);

/** Further fees of the country that an international journey leaves from. */
export const departureFees: Readonly<Record<string, ReturnType<typeof asFees>>> = {
  BD: asFees([['UT', 1420]]),
  LK: asFees([['LK', 1750]]),
  OM: asFees([
    ['OAT', 2210],
    ['OSS', 221],
  ]),
  TH: asFees([['CAAT', 37]]),
};

export const infantFare: RegionalPrice = { domestic: 1500, international: 2800 };

/** For each passenger whose flights are changed or cancelled. */
export const changeFee: RegionalPrice = { domestic: 3000, international: 4500 };

interface OwnFees {
  readonly toChange: number;
  readonly toCancel: number;
  readonly hasNoConvenienceFee?: boolean;
}

/** In rupees, of the fares that have fees of their own, by product class. */
export const ownFees: Readonly<Record<string, OwnFees | undefined>> = {
  ...forFlexFares({ toChange: 0, toCancel: 0 }),
  [products.leaveTravel.productClass]: { toChange: 1000, toCancel: 1000, hasNoConvenienceFee: true },
  [products.government.productClass]: { toChange: 500, toCancel: 500, hasNoConvenienceFee: true },
};

/** For each minor who travels alone, on each flight. */
export const unaccompaniedMinorFee: RegionalPrice = { domestic: 4999, international: 9999 };

/** Rupees for each passenger whose fare is held, with and without names. */
export const fareLockFees = { HOSF: 199, HWSF: 299 };
