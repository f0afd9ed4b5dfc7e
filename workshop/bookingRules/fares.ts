import { type FaresByKey, faresOfClasses } from '#/utils/booking/fares';

/** The key of the cheapest fare of the product classes; of equal prices the first one counts. */
export function getFareAvailabilityKey(
  faresAvailable: FaresByKey,
  fareKeys: readonly string[],
  productClasses: readonly string[],
) {
  const [first, ...others] = faresOfClasses(faresAvailable, fareKeys, productClasses);
  if (!first) return null;
  return others.reduce((chosen, offer) => (offer.price < chosen.price ? offer : chosen), first).fare
    .fareAvailabilityKey;
}
