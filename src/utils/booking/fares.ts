/*
 * Picks and prices fares, both for search results and for a booking already made. For results, the
 * fares on offer are lined up by product class, the cheapest is chosen and its flags and
 * undiscounted price are derived from its charges. For a booking, totals are read from its
 * breakdown and spread over its journeys.
 */
import type { Booking, Fare, ServiceCharge } from '#/types/booking';
import { amountOfType, PASSENGER_FARE_SERVICE_CHARGE_TPYE as CHARGE, sum, totalWithTaxes } from './charges';

const SOLD_OUT = 'Sold Out';
const SALE_CLASSES = ['TS', 'SS', 'SU', 'KS', 'SK'];

export type FaresByKey = Readonly<Record<string, Fare>>;

export interface FarePrice {
  /** For one passenger. */
  readonly minPrice: number;
  readonly fareAvailabilityKey: string;
  readonly isSalePrice: boolean;
  readonly p1SalePrice: boolean;
  readonly p2SalePrice: boolean;
  /** What the fare costs without its promotion discount. */
  readonly nonDiscountedFare: number;
  readonly isFamilyAndFriendsFare: boolean;
  readonly srCitizenPrice: number;
  readonly superSrCitizenHaveDiscount: boolean;
  readonly baseFare: number;
}

/**
 * Every other field of a price may be read here too and is undefined, so minPrice is what tells a
 * sold-out flight from a priced one.
 */
type SoldOut = { readonly minPrice: typeof SOLD_OUT } & {
  readonly [field in Exclude<keyof FarePrice, 'minPrice'>]?: undefined;
};

export const soldOutPriceLabel = () => SOLD_OUT;

const sumCharges = (charges: readonly ServiceCharge[]) => sum(charges.map(({ amount }) => amount));

const sumOfType = (charges: readonly ServiceCharge[], type: number) =>
  sumCharges(charges.filter((charge) => charge.type === type));

/** The fares on offer in the order in which they are compared: by product class, then as the backend lists them. */
export const faresOfClasses = (
  faresAvailable: FaresByKey,
  fareKeys: readonly string[],
  productClasses: readonly string[],
) => {
  // Keys without a fare, or whose fare has no passenger fares, are dropped. Price and charges come
  // from the first passenger fare.
  const offers = fareKeys.flatMap((key) => {
    const fare = faresAvailable[key];
    const passengerFare = fare?.passengerFares[0];
    if (!passengerFare) return [];
    return [{ key, fare, price: passengerFare.fareAmount, charges: passengerFare.serviceCharges }];
  });
  // Classes that aren't asked for fall away. The order matters to getFlightPrice, where it settles
  // equal prices.
  return productClasses.flatMap((productClass) => offers.filter(({ fare }) => fare.productClass === productClass));
};

function priceBeforeDiscount(charges: readonly ServiceCharge[], gstPercentage: number) {
  // The tax is charged on the reduced fare, so the tax on the discount is added back. With fare
  // 5000, tax 250, discount 1000, fees 300 and 5 percent, that is 5000 + 250 + 50 + 300 = 5600.
  const gstOnDiscount = Math.round((amountOfType(charges, CHARGE.PromotionDiscount) * gstPercentage) / 100);
  return (
    amountOfType(charges, CHARGE.FarePrice) +
    amountOfType(charges, CHARGE.Tax) +
    gstOnDiscount +
    sumOfType(charges, CHARGE.TravelFee)
  );
}

/** The cheapest fare of the product classes. Of equal prices the later one counts, and a "P2" fare is never replaced. */
export function getFlightPrice(
  faresAvailable: FaresByKey,
  fareKeys: readonly string[],
  productClasses: readonly string[],
  gstPercentage = 0,
  isGstExempted = false,
): FarePrice | SoldOut {
  const [first, ...others] = faresOfClasses(faresAvailable, fareKeys, productClasses);
  if (!first) return { minPrice: SOLD_OUT };

  // Prices of 4000, 3500 and 3500 lead to the third offer, because an equal price replaces the
  // chosen one. Once a "P2" fare is chosen, cheaper offers after it are passed over.
  const { key, fare, price, charges } = others.reduce(
    (chosen, offer) => (chosen.fare.classOfService !== 'P2' && offer.price <= chosen.price ? offer : chosen),
    first,
  );
  const { classOfService, productClass, passengerFares } = fare;
  const isDiscounted = charges.some(({ type }) => type === CHARGE.PromotionDiscount);

  return {
    minPrice: price,
    fareAvailabilityKey: key,
    isSalePrice: SALE_CLASSES.includes(productClass) && classOfService !== 'P1' && classOfService !== 'P2',
    p1SalePrice: classOfService === 'P1',
    p2SalePrice: classOfService === 'P2' || classOfService === 'D1',
    nonDiscountedFare: isDiscounted ? priceBeforeDiscount(charges, isGstExempted ? 0 : gstPercentage) : price,
    isFamilyAndFriendsFare: productClass === 'XB',
    srCitizenPrice: passengerFares.find(({ passengerType }) => passengerType === 'SNCT')?.fareAmount ?? 0,
    superSrCitizenHaveDiscount: charges.some(({ code }) => code === 'SSTZ'),
    baseFare: amountOfType(charges, CHARGE.FarePrice) - amountOfType(charges, CHARGE.PromotionDiscount),
  };
}

export function getBaseFare(serviceCharges: readonly ServiceCharge[] = []) {
  // Charges without a code make up the fare. Two of them at 3000 and 200 with a discount of 500
  // give 2700; if there are none, the amount is 0 and the currency ''.
  const fareCharges = serviceCharges.filter(({ code }) => code === null);
  const [first] = fareCharges;
  return {
    amount: first ? sumCharges(fareCharges) - amountOfType(serviceCharges, CHARGE.Discount) : 0,
    taxIncluded: false,
    currencyCode: first?.currencyCode ?? '',
  };
}

export const getFaresAmountForTrip = ({ breakdown: { journeyTotals } }: Booking) =>
  journeyTotals.totalAmount + journeyTotals.totalTax;

export const getFaresAmountForInfant = ({ breakdown }: Booking) => totalWithTaxes(breakdown.passengerTotals.infant);

export function getFaresAmountJourneyWise(booking: Booking): Readonly<Record<string, number>> {
  const journeys = Object.entries(booking.breakdown.journeys);
  const passengerCount = Object.keys(booking.passengers).length;
  // The infants' total is split evenly over the journeys, while the other amounts are per
  // passenger. With 3000 for infants, two journeys and two passengers at 4000 plus 500 tax, a
  // journey comes to 2 * 4500 + 1500 = 10500. Without journeys the share goes unused and the
  // result is empty.
  const infantShare = getFaresAmountForInfant(booking) / journeys.length;
  return Object.fromEntries(
    journeys.map(([key, { totalAmount, totalTax }]) => [key, passengerCount * (totalAmount + totalTax) + infantShare]),
  );
}
