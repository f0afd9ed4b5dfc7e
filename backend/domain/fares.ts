/*
 * Works out what a journey costs. A base price from distance, nearness of departure and demand is
 * scaled for each product on offer, then split into the charges of each passenger type. Prices are
 * built in rupees and converted charge by charge at the end. Demand and the choice of products
 * come from chance, fed with journey details, so nothing about an offer has to be stored for it to
 * be found again.
 */
import type { Fare, PassengerFare, PassengerTypeCode, ServiceCharge } from '#/types/booking';
import { PASSENGER_FARE_SERVICE_CHARGE_TPYE } from '#/utils/booking/charges';
import { FAMILY_AND_FRIENDS, GOVT, LTC, SENIOR_CITIZEN } from '#/utils/booking/specialFares';
import { defaultMetaInfo } from '#/utils/config/defaultMetaInfo';
import {
  departureFees,
  discounts,
  domesticFees,
  type FareProduct,
  infantFare,
  internationalFees,
  products,
  type RegionalPrice,
} from '../data/fares';
import { chance } from './chance';
import { endsOf, type JourneyPlan } from './journeys';
import { fromRupees, sum } from './money';
import { distance } from './stations';
import { daysBetween, weekday } from './time';

const { Discount, FarePrice, PromotionDiscount, ServiceCharge: ServiceFee, Tax } = PASSENGER_FARE_SERVICE_CHARGE_TPYE;

export interface FareRequest {
  /**
   * Duplicates are welcome: offer makes one fare per type, not one per passenger.
   */
  readonly passengerTypes: readonly PassengerTypeCode[];
  readonly currency: string;
  /** The code of a special fare. */
  readonly category?: string;
  /** The day of the search: the nearer the departure, the dearer. */
  readonly today: string;
}

export const isInIndia = ({ countryCode }: { readonly countryCode: string }) => countryCode === 'IN';

/**
 * A journey counts as domestic only if both ends are in India; stations on the way are not looked
 * at.
 */
export function isInternational({ flights }: JourneyPlan) {
  const { origin, destination } = endsOf(flights);
  return !isInIndia(origin) || !isInIndia(destination);
}

/** The price that holds for a journey, in rupees. */
export const priceOn = (journey: JourneyPlan, { domestic, international }: RegionalPrice) =>
  isInternational(journey) ? international : domestic;

/** The price level of a journey in rupees, before taxes and fees. */
function saverPrice(journey: JourneyPlan, today: string) {
  const { origin, destination, departure } = endsOf(journey.flights);
  const kilometres = distance(origin, destination);
  // Over 1000 kilometres, this starts at 3400 within India and at 6100 otherwise.
  const price = isInternational(journey) ? 3500 + 2.6 * kilometres : 1300 + 2.1 * kilometres;
  // The factor is 1.6 on the day of departure, about 1.13 nine days ahead, and nears 0.85 long
  // before.
  const lastMinute = 0.85 + 0.75 * Math.exp(-daysBetween(today, departure) / 9);
  const weekend = [0, 5].includes(weekday(departure.slice(0, 10))) ? 1.1 : 1;
  // Shared by all journeys between two stations on a day, while the next factor sets single
  // journeys apart.
  const demandOfDay = 0.92 + 0.16 * chance(`${origin.code}${destination.code}${departure.slice(0, 10)}`);
  const demandOfFlight = 0.9 + 0.25 * chance(journey.journeyKey);
  const secondFlight = journey.flights.length > 1 ? 1.15 : 1;
  return Math.round(price * lastMinute * weekend * demandOfDay * demandOfFlight * secondFlight);
}

/**
 * Special categories settle the list before any luck is involved, so their products don't vary
 * from journey to journey.
 */
function productsFor(journey: JourneyPlan, { category, today }: FareRequest): readonly FareProduct[] {
  if (category === GOVT) return [products.government];
  if (category === LTC) return [products.leaveTravel];
  const higher = [products.flex, products.max];
  if (category === FAMILY_AND_FRIENDS) return [products.familyAndFriends, ...higher];
  if (category) return [products.saver, ...higher];

  const days = daysBetween(today, endsOf(journey.flights).departure);
  const luck = chance(`offer ${journey.journeyKey}`);
  // A few journeys close to departure have no cheap product left.
  if (days < 10 && luck < 0.06) return higher;
  // Has to come before the next check, which would also catch these journeys. At 40 days a luck of
  // 0.95 gives the flash sale and 0.8 the sale; at 25 days 0.8 gives just the usual products.
  if (days > 20 && luck > 0.9) return [products.flashSale, products.saver, ...higher];
  if (days > 30 && luck > 0.7) return [products.sale, ...higher];
  return [products.saver, ...higher];
}

const taxOn = (amount: number) => Math.round((amount * defaultMetaInfo.gstForEconomyFlights) / 100);

/** What one passenger pays, in rupees. */
function chargesFor(journey: JourneyPlan, price: number, category = '') {
  const { origin, destination } = endsOf(journey.flights);
  // A category without an entry gets no discount, and the charge is then left out altogether.
  const discount = Math.round(price * (discounts[category] ?? 0));
  // One exempt station at either end frees the whole journey from this tax.
  const isExempt = [origin, destination].some(({ code }) => defaultMetaInfo.gstExemptedStations.includes(code));
  // Departure fees depend on the country of origin, so the two directions of a trip can differ.
  const fees = isInternational(journey)
    ? [...internationalFees, ...(departureFees[origin.countryCode] ?? [])]
    : domesticFees;
  // Discounts are listed as positive amounts, and their type tells signed to subtract them. The
  // tax is on the reduced price: at a rate of 5, a price of 4000 with 400 off is taxed 200 - 20 =
  // 180.
  return [
    { amount: price, code: null, type: FarePrice },
    ...(discount ? [{ amount: discount, code: category, type: PromotionDiscount }] : []),
    ...(isExempt ? [] : [{ amount: taxOn(price) - taxOn(discount), code: 'IGST', type: Tax }]),
    ...fees,
  ];
}

const signed = ({ amount, type }: ServiceCharge) =>
  type === PromotionDiscount || type === Discount ? -amount : amount;

/**
 * Leaves out taxes and fees, so a sum over these charges is the net fare.
 */
export const isFarePrice = ({ type }: ServiceCharge) => type === FarePrice || type === PromotionDiscount;

export const totalOf = (charges: readonly ServiceCharge[]) => sum(charges.map(signed));

function offer(journey: JourneyPlan, product: FareProduct, request: FareRequest): Fare {
  const { currency, category, today, passengerTypes } = request;
  // The surcharge is added after scaling: 4000 with a factor of 1.2 and a surcharge of 500 makes
  // 5300.
  const price = Math.round(saverPrice(journey, today) * product.factor) + priceOn(journey, product.surcharge);
  const fareOf = (passengerType: PassengerTypeCode): PassengerFare => {
    // A special fare takes the place of the senior citizen's discount; the two never add up.
    const discounted = category || (passengerType === 'SNCT' ? SENIOR_CITIZEN : undefined);
    const serviceCharges = chargesFor(journey, price, discounted).map((charge) => ({
      ...charge,
      amount: fromRupees(charge.amount, currency),
      currencyCode: currency,
      detail: '',
    }));
    // Totals are summed from the converted charges, so they agree with the list even where
    // converting rounds.
    return {
      passengerType,
      fareAmount: totalOf(serviceCharges),
      revenueFare: totalOf(serviceCharges.filter(isFarePrice)),
      serviceCharges,
    };
  };
  // createBooking finds the fare again by this key, so a product class may occur only once among a
  // journey's offers.
  return {
    fareAvailabilityKey: `${journey.journeyKey}_${product.productClass}`,
    productClass: product.productClass,
    classOfService: product.classOfService,
    isGoverning: true,
    passengerFares: [...new Set(passengerTypes)].map(fareOf),
  };
}

/** The fares of a journey, the cheapest first. */
export const faresOf = (journey: JourneyPlan, request: FareRequest) =>
  productsFor(journey, request).map((product) => offer(journey, product, request));

/** What an infant pays to travel on an adult's lap. */
export function infantCharges(journey: JourneyPlan, currencyCode: string): ServiceCharge[] {
  // A fixed price by region, whatever the adult's fare is.
  const price = priceOn(journey, infantFare);
  return [
    { amount: fromRupees(price, currencyCode), code: 'INFT', type: ServiceFee, currencyCode, detail: '' },
    { amount: fromRupees(taxOn(price), currencyCode), code: 'IGST', type: Tax, currencyCode, detail: '' },
  ];
}
