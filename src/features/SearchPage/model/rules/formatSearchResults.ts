/*
 * Turns the backend's availability into the results that the page lists. Each journey gets a
 * flight label and a price for each fare type, in the order of fareTypes. Prices are found first,
 * then replaced where a fare counts as sold out, and last checked against the seats of a special
 * fare. The answer itself is not changed: trips, journeys and offers are copied.
 */
import type { AvailabilityResult, AvailableJourney } from '#/types/availability';
import type { MetaInfo } from '#/types/config';
import { getFlightPrice, soldOutPriceLabel } from '#/utils/booking/fares';
import { getAircraftType } from '#/utils/booking/flight';
import {
  INFANT_ONLY_SPECIAL_CATS,
  PLATINUM_CITIZENS,
  SPECIAL_CAT_SSR_CODE_MAP,
  SPECIAL_CAT_SSR_CODES_LABELS,
} from '#/utils/booking/specialFares';
import { fareTypes } from '../fareTypes';
import type { FareTypePrice, FlightResults, ResultJourney } from '../types';
import { getFlightType } from './flightType';
import { SEAT_STOCKS } from './refusals';

type GstSettings = Pick<MetaInfo, 'gstForEconomyFlights' | 'gstExemptedStations'>;

/**
 * Takes the place of a price, which is why isDearer checks for numbers before it compares.
 */
const SOLD_OUT = soldOutPriceLabel();
const SALE_CLASSES = ['P1', 'P2'];
const SUPER_SENIOR_CITIZEN = 'SSCT';
/** The stock that all senior citizens' fares draw on. */
const SENIOR_CITIZENS = 'SNST';
/** Its front rows take no infants. */
const SMALL_AIRCRAFT = 'Q-400';

/**
 * Drops the fares of the sale classes before pricing, so that the lowest price can't come from one
 * of them.
 */
const withoutSaleFares = (fares: AvailableJourney['fares']) =>
  Object.fromEntries(Object.entries(fares).filter(([, { classOfService }]) => !SALE_CLASSES.includes(classOfService)));

/**
 * False unless both prices are numbers, so a fare without a price never makes another one sold
 * out.
 */
const isDearer = (one: FareTypePrice, other?: FareTypePrice) =>
  typeof one.price === 'number' && typeof other?.price === 'number' && one.price > other.price;

/** A leg that names no stock of the special fare has seats enough. */
const hasInventory = ({ segments }: AvailableJourney, stocks: readonly string[], travellers: number) =>
  segments
    .flatMap(({ legs }) => legs)
    .map(({ ssrs }) => ssrs?.find(({ ssrNestCode }) => stocks.includes(ssrNestCode)))
    .every((stock) => !stock || stock.available >= travellers);

/** Special fares that take a seat of their stock with any fare of the flight. The others do with the saver fare alone. */
const NEED_A_SEAT: readonly string[] = [PLATINUM_CITIZENS, ...SEAT_STOCKS.map(({ category }) => category)];

/**
 * Marks an offer that the special fare can't be had with. Only the super seniors' fare loses its
 * price; the others keep it and carry the flag and the text, which chooseFare reads to refuse the
 * booking.
 */
function offerSpecialFare(offer: FareTypePrice, ssrCode: string, hasSeats: boolean): FareTypePrice {
  const isSuperSenior = ssrCode === SUPER_SENIOR_CITIZEN;
  // Only an explicit false counts as no discount; a missing value lets the offer pass.
  if (hasSeats && !(isSuperSenior && offer.superSrCitizenHaveDiscount === false)) return offer;
  return {
    ...offer,
    price: isSuperSenior ? SOLD_OUT : offer.price,
    specialCatInventoryAvailable: false,
    toolTipText: `Inventory is not available for ${SPECIAL_CAT_SSR_CODES_LABELS[ssrCode] ?? 'this'} fare`,
  };
}

/**
 * Judges by the first leg of the journey's last segment; without details of that leg the answer is
 * no.
 */
function isOnSmallAircraft({ segments }: AvailableJourney) {
  const legInfo = segments.at(-1)?.legs[0]?.legInfo;
  return legInfo && getAircraftType(legInfo.equipmentType, legInfo.equipmentTypeSuffix) === SMALL_AIRCRAFT;
}

/** Makes the backend's answer ready to be shown: with what each journey costs as each fare type. */
export function formatSearchResults(answer: AvailabilityResult, settings: GstSettings): FlightResults {
  const { pax, specialCategory } = answer.searchParams;
  const ssrCode = specialCategory && SPECIAL_CAT_SSR_CODE_MAP[specialCategory];
  // Such a search may draw on the common senior stock as well as on its own.
  const isForSeniors = specialCategory !== undefined && INFANT_ONLY_SPECIAL_CATS.includes(specialCategory);
  // Infants are left out of the seats needed: two adults, a child and an infant need 3, so a stock
  // of 2 is too small.
  const travellers = pax.adult + pax.child + pax.srCitizen;

  const priceFares = (journey: AvailableJourney, isGstExempted: boolean) => {
    const fareKeys = Object.keys(journey.fares);
    const prices = fareTypes.map((fareType): FareTypePrice => {
      const { minPrice, ...details } = getFlightPrice(
        answer.faresAvailable,
        fareKeys,
        fareType.productClass,
        settings.gstForEconomyFlights,
        isGstExempted,
      );
      return { ...details, fareType, price: minPrice, specialCatInventoryAvailable: true };
    });
    // Taken from the prices as found, before any of them is replaced by the sold-out label.
    const flex = prices.find(({ fareType }) => fareType.id === 'tarlaflex');
    // A saver fare at 5200 beside a flex fare at 5000 counts as sold out; at 5000 each it stays.
    // The second case is the front rows of the small aircraft, closed to a party with an infant.
    const isSoldOut = (offer: FareTypePrice) =>
      (offer.fareType.id === 'tarlasaver' && isDearer(offer, flex)) ||
      (offer.fareType.id === 'tarlamax' && pax.infant > 0 && isOnSmallAircraft(journey));
    const offers = prices.map((offer) => (isSoldOut(offer) ? { ...offer, price: SOLD_OUT } : offer));
    // Without a special fare there is no stock to check.
    if (!ssrCode) return offers;
    const hasSeats = hasInventory(journey, isForSeniors ? [ssrCode, SENIOR_CITIZENS] : [ssrCode], travellers);
    // The saver fare is always checked, the others only for categories that take a seat of their
    // stock with any fare.
    return offers.map((offer) =>
      offer.fareType.id === 'tarlasaver' || NEED_A_SEAT.includes(specialCategory)
        ? offerSpecialFare(offer, ssrCode, hasSeats)
        : offer,
    );
  };

  const formatJourney = (given: AvailableJourney, isGstExempted: boolean): ResultJourney => {
    // Any special category loses the sale fares, in the journey's own list as well as in its
    // prices.
    const journey = specialCategory === undefined ? given : { ...given, fares: withoutSaleFares(given.fares) };
    return { ...journey, flightTypeLabel: getFlightType(journey), priceArray: priceFares(journey, isGstExempted) };
  };

  return {
    ...answer,
    trips: answer.trips.map((trip) => {
      if (!trip) return trip;
      // One exempted end of the trip is enough; without a list in the settings none is.
      const isGstExempted = [trip.origin, trip.destination].some((code) =>
        settings.gstExemptedStations?.includes(code),
      );
      return { ...trip, journeysAvailable: trip.journeysAvailable.map((item) => formatJourney(item, isGstExempted)) };
    }),
  };
}
