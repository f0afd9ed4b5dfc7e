import type { Booking } from '#/types/booking';
import type { MetaInfo } from '#/types/config';
import {
  getJourneyFare,
  isGovtBooking,
  isLTCBooking,
  isRestrictedPromoClassOfService,
} from '#/utils/booking/productClasses';
import type { Sale } from '../../types';
import { promoBeforeBenefits, promoRedeemed } from './benefitMessages';
import { pendingBenefits } from './benefits';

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

/** Codes go on and off before anything else is redeemed, and stay on a trip that is paid. */
export function promoRefusal({ booking, flow }: Sale, typed: string) {
  const isPaid = booking.recordLocator !== null && booking.info.paidStatus > 0;
  const isPaidTrip = isPaid || flow.redirect.state.tripDetailsFlow || flow.checkin.isCheckinFlow;
  if (!typed && booking.typeOfSale.promotionCode && isPaidTrip) return promoRedeemed;
  return pendingBenefits(booking).length > 0 ? promoBeforeBenefits : undefined;
}

/** A code is good for one payment: whoever goes back from it gets the old price, unless the code came with the fare. */
export const leavesWithPage = ({ typeOfSale }: Booking, { blockNewPromoApplication = [] }: MetaInfo) =>
  Boolean(typeOfSale.promotionCode) && !blockNewPromoApplication.includes(typeOfSale.promotionCode ?? '');
