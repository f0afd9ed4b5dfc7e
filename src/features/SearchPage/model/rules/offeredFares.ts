import type { MetaInfo } from '#/types/config';
import { disabledAddonsOf } from '#/utils/booking/disabledAddons';
import { leavesWithin } from '#/utils/booking/flight';
import { flowOfSearch } from '#/utils/booking/flow';
import { GOVT, LTC, SPECIAL_CAT_CODES, UNACCOMPANIED_MINOR } from '#/utils/booking/specialFares';
import { CHECKIN_BAGGAGE_SSR_KEY, TARLA_MAX_SEAT } from '#/utils/booking/ssrCodes';
import type { FareType } from '../fareTypes';
import type { FareTypePrice, FlightSearch, ResultJourney } from '../types';

export function offeredTypes(category = ''): readonly FareType['id'][] {
  if (category === LTC) return ['ltcprice'];
  if (category === GOVT) return ['govtprice'];
  if (category === UNACCOMPANIED_MINOR) return ['tarlasaver', 'tarlaflex'];
  return SPECIAL_CAT_CODES.includes(category) ? ['tarlasaver'] : ['tarlasaver', 'tarlaflex', 'tarlamax'];
}

/** What a journey costs as each of the fare types that the search can be booked with. */
export function offeredFares(
  { priceArray }: ResultJourney,
  search: Pick<FlightSearch, 'specialCategory' | 'flow'>,
  settings: Pick<MetaInfo, 'disabledAddons'>,
) {
  const disabled = disabledAddonsOf(settings, flowOfSearch(search));
  const hasMaxSeats = !disabled.includes(TARLA_MAX_SEAT);
  const types = offeredTypes(search.specialCategory);
  return priceArray.filter(
    ({ fareType }) => types.includes(fareType.id) && (hasMaxSeats || fareType.id !== 'tarlamax'),
  );
}

type BuyableFare = FareTypePrice & { readonly price: number; readonly fareAvailabilityKey: string };

/** A special fare may have no seats left for all of the travellers. */
export const isOnOffer = (offer: FareTypePrice): offer is BuyableFare =>
  typeof offer.price === 'number' && offer.fareAvailabilityKey !== undefined && offer.specialCatInventoryAvailable;

/** Undefined where no fare of the journey can be bought. */
export function lowestPrice(...[journey, search, settings]: Parameters<typeof offeredFares>) {
  const prices = offeredFares(journey, search, settings)
    .filter(isOnOffer)
    .map(({ price }) => price);
  return prices.length ? Math.min(...prices) : undefined;
}

/** What the fare brings along on the journey. */
export function describeFare(
  { id, ...texts }: FareType,
  journey: ResultJourney,
  { disabledAddons, disabledTarlaMaxMealDates }: Pick<MetaInfo, 'disabledAddons' | 'disabledTarlaMaxMealDates'>,
) {
  const { isInternational } = journey;
  // Where bags are sold at check-in, this fare comes without them.
  if (id === 'tarlasaver' && !disabledAddons?.webCheckInFlow?.includes(CHECKIN_BAGGAGE_SSR_KEY)) return '';
  if (id === 'tarlamax' && leavesWithin(journey, disabledTarlaMaxMealDates)) {
    return isInternational ? texts.internationalSubtitleWithMealDisabled : texts.subTitleWithMealDisabled;
  }
  return (isInternational && texts.internationalSubtitle) || texts.subTitle;
}
