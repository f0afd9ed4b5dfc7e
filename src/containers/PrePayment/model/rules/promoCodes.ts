import type { Booking } from '#/types/booking';
import type { MetaInfo } from '#/types/config';
import {
  getJourneyFare,
  isGovtBooking,
  isLTCBooking,
  isRestrictedPromoClassOfService,
} from '#/utils/booking/productClasses';

const GROUP_CLASS = 'G';
const NOT_FOR_PROMOS = 'NONGRPBKNG';

/** Some fares and sellers rule out promo codes, and some codes rule out a further one. */
export function takesPromoCodes(
  booking: Booking,
  { blockNewPromoApplication = [], corporateProductClass = [] }: MetaInfo,
) {
  const { journeys, sales, typeOfSale } = booking;
  const { promotionCode } = typeOfSale;
  const fare = journeys[0] && getJourneyFare(journeys[0]);
  const isForCompany = fare !== undefined && corporateProductClass.includes(fare.productClass);
  const isRuledOut =
    isLTCBooking(booking) ||
    isGovtBooking(booking) ||
    isRestrictedPromoClassOfService(booking) ||
    (promotionCode && (isForCompany || blockNewPromoApplication.includes(promotionCode))) ||
    fare?.classOfService === GROUP_CLASS ||
    [sales.created, sales.source].some(({ organizationCode }) => organizationCode === NOT_FOR_PROMOS);
  return !isRuledOut;
}
