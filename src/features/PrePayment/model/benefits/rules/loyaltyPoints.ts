import type { Booking } from '#/types/booking';
import type { ClubWalletInfo, UserInfo } from '#/types/user';
import * as messages from './benefitMessages';
import { pendingBenefits, redeemable } from './benefits';

export const TARLA_LOYALTY_TO_INR_CONVERSION = 0.5;
const FEWEST = 2;

/** Whole rupees. */
export const rupeesFor = (points: number) => Math.trunc(points * TARLA_LOYALTY_TO_INR_CONVERSION);

export const walletOf = ({ clubInfo }: UserInfo) => clubInfo?.clubWalletInfo;

/** The most points that a member may give towards a booking. */
export function getLoyaltyPointsToBeApplied(
  booking: Booking,
  { AvailableLoyaltyPoints = 0 }: ClubWalletInfo,
  rate: number | undefined,
) {
  const due = redeemable(booking, AvailableLoyaltyPoints * TARLA_LOYALTY_TO_INR_CONVERSION, rate);
  return rate === undefined ? 0 : Math.floor(due / rate / TARLA_LOYALTY_TO_INR_CONVERSION);
}

export const isSuspended = ({ MemberStatus }: ClubWalletInfo) => MemberStatus === 'Suspended';
export const needsBirthDate = ({ MemberStatus, AllowRedemption }: ClubWalletInfo) =>
  MemberStatus === 'Active' && !AllowRedemption;

function memberRefusal(wallet: ClubWalletInfo) {
  if (isSuspended(wallet)) return messages.memberSuspended;
  return needsBirthDate(wallet) ? messages.memberNeedsBirthDate : undefined;
}

/** Why points can't be used at all. */
export function usageRefusal(booking: Booking, wallet: ClubWalletInfo) {
  if (pendingBenefits(booking, 'TL').length > 0) return memberRefusal(wallet) ?? messages.pointsRedeemed;
  return memberRefusal(wallet) ?? (booking.breakdown.balanceDue > 0 ? undefined : messages.nothingDue);
}

/** Why these points can't be redeemed. */
export function pointsRefusal(points: number, most: number, wallet: ClubWalletInfo) {
  const refusal = memberRefusal(wallet);
  if (refusal) return refusal;
  if (points > most) return messages.morePointsThanDue(most);
  return points < FEWEST ? messages.tooFewPoints : undefined;
}

/** The points that pay for the booking. An odd number is worth no more than the even one below: the device knows. */
export function pointsOn(booking: Booking, known: number) {
  const [payment] = pendingBenefits(booking, 'TL');
  if (!payment) return undefined;
  const { amount: paid } = payment.amounts;
  return { paid, points: known || Math.round(paid / TARLA_LOYALTY_TO_INR_CONVERSION) };
}
