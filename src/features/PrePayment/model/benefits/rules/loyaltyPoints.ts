import type { Booking } from '#/types/booking';
import type { ClubWalletInfo, UserInfo } from '#/types/user';
import * as messages from './benefitMessages';
import { pendingBenefits, takenFrom } from './benefits';

export const TARLA_LOYALTY_TO_INR_CONVERSION = 0.5;
const FEWEST = 2;

/** What is due, in rupees. */
const billOf = (booking: Booking, rate: number) =>
  takenFrom(booking, Number.POSITIVE_INFINITY, booking.breakdown.balanceDue, rate);

/** What points pay: the whole bill where they are worth it, and whole rupees of it where not. */
export function rupeesFor(points: number, booking: Booking, rate: number) {
  const worth = points * TARLA_LOYALTY_TO_INR_CONVERSION;
  const bill = billOf(booking, rate);
  return worth >= bill ? bill : Math.trunc(worth);
}

export const walletOf = ({ clubInfo }: UserInfo) => clubInfo?.clubWalletInfo;

/** The most points that a member may give towards a booking. The last one may be worth more than what is left to pay. */
export function getLoyaltyPointsToBeApplied(
  booking: Booking,
  { AvailableLoyaltyPoints = 0 }: ClubWalletInfo,
  rate: number | undefined,
) {
  if (rate === undefined) return 0;
  return Math.min(AvailableLoyaltyPoints, Math.ceil(billOf(booking, rate) / TARLA_LOYALTY_TO_INR_CONVERSION));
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
  return Number.isInteger(points) && points >= FEWEST ? undefined : messages.tooFewPoints;
}

/** The points that pay for the booking. An odd number is worth no more than the even one below: the device knows. */
export function pointsOn(booking: Booking, known: number) {
  const [payment] = pendingBenefits(booking, 'TL');
  if (!payment) return undefined;
  const { amount: paid } = payment.amounts;
  return { paid, points: known || Math.round(paid / TARLA_LOYALTY_TO_INR_CONVERSION) };
}
