import type { Booking } from '#/types/booking';
import type { ClubVoucher } from '#/types/user';
import { dateUtils } from '#/utils/dateUtils';

const MAX_GIFT_CARDS = 3;

const paymentsWith = ({ payments }: Booking, paymentCode: string) =>
  payments.filter(({ code, amounts }) => code === paymentCode && amounts.amount > 0);

export const isBookingPaidOnce = ({ breakdown }: Booking) => breakdown.authorizedBalanceDue !== breakdown.totalAmount;

const getDueBalanceForBooking = ({ breakdown }: Booking) => breakdown.balanceDue;

/** Also answers for a booking that is not there yet. */
export const checkPromocode = ({ typeOfSale }: Partial<Booking>) => Boolean(typeOfSale?.promotionCode);

/** The button that adds a further gift card. */
export function getGiftCardCtaActiveStatusAndLabel(booking: Booking) {
  const count = paymentsWith(booking, 'GC').length;
  if (!count || !getDueBalanceForBooking(booking)) return { isGiftCardCtaActive: false, giftCardCtaLabel: '' };
  return count < MAX_GIFT_CARDS
    ? { isGiftCardCtaActive: true, giftCardCtaLabel: '' }
    : { isGiftCardCtaActive: false, giftCardCtaLabel: 'Max cards limit reached' };
}

/** A voucher can be used up to the day before its expiry date. */
export const filterExpiredVouchers = ({ ExpiryDate }: ClubVoucher, now = new Date()) =>
  ExpiryDate !== '' && !dateUtils.isAfter(dateUtils.getDateObj(ExpiryDate, 'DDMMYYYY', '/'), now);

export const filterActiveVouchers = (voucher: ClubVoucher, now = new Date()) =>
  !voucher.Status && !filterExpiredVouchers(voucher, now);

export const filterUnusedVouchers = filterActiveVouchers;

export const filterUsedVouchers = ({ Status }: ClubVoucher) => Boolean(Status);
