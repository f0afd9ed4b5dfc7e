import type { Booking } from '#/types/booking';
import type { MetaInfo } from '#/types/config';
import {
  getJourneyFare,
  isGovtBooking,
  isLTCBooking,
  isRestrictedPromoClassOfService,
} from '#/utils/booking/productClasses';
import type { BenefitsState } from '../types';
import { promoBeforeBenefits, promoRedeemed } from './benefitMessages';
import { pendingBenefits } from './benefits';

const GROUP_CLASS = 'G';
const NOT_FOR_PROMOS = 'NONGRPBKNG';

/** Some fares and sellers rule them out, and some codes rule out a further one. */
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

type Restrictions = Pick<BenefitsState, 'promoRestrictions'>;

/** The code that lowers this payment. One that has lowered an earlier payment has no restrictions here. */
export const pendingPromoCode = ({ typeOfSale }: Booking, { promoRestrictions }: Restrictions) =>
  (promoRestrictions && typeOfSale.promotionCode) || undefined;

/** Codes go on and off before anything else is redeemed, and stay with what they have paid for. */
export function promoRefusal(booking: Booking, restrictions: Restrictions) {
  if (booking.typeOfSale.promotionCode && !pendingPromoCode(booking, restrictions)) return promoRedeemed;
  return pendingBenefits(booking).length > 0 ? promoBeforeBenefits : undefined;
}

/** A code is good for one payment: whoever goes back from it gets the old price, unless the code came with the fare. */
export function leavesWithPage(
  booking: Booking,
  restrictions: Restrictions,
  { blockNewPromoApplication = [] }: MetaInfo,
) {
  const promotionCode = pendingPromoCode(booking, restrictions);
  return promotionCode !== undefined && !blockNewPromoApplication.includes(promotionCode);
}
