import type { CreditBalance, PaymentRestrictions } from '#/types/payment';

export interface VoucherStatus {
  readonly text: string;
  readonly type: 'success' | 'error' | '';
  /** The voucher that was applied from this device. */
  readonly referenceCode?: string;
}

export interface OtpInfo {
  readonly isSendingOtp: boolean;
  readonly isOtpSent: boolean;
  readonly otpSentMsg: string;
  readonly errorMsg: string;
  readonly isResendActive: boolean;
}

/** What a gift card was worth when its balance was asked for, in rupees. */
interface GiftCardBalance {
  readonly cardNumber: string;
  readonly Amount: number;
}

/** The booking holds its payment, but not its number. */
export interface RedeemedGiftCard extends GiftCardBalance {
  /** In the booking's currency. */
  readonly paid: number;
}

/** The booking holds the payment, but not where it came from. */
export interface PnrCredit {
  /** The record locator of the cancelled booking. */
  readonly pnr: string;
  readonly balanceInfo: CreditBalance;
}

export interface BenefitsState {
  /** Presses that wait for their answer; Pay waits for them. */
  readonly pendingBenefits: number;
  readonly voucherStatus: VoucherStatus;
  readonly voucherRestrictions: PaymentRestrictions | null;
  readonly promoRestrictions: PaymentRestrictions | null;
  readonly loyaltyPoints: {
    readonly isUsed: boolean;
    /** Redeemed for this booking. */
    readonly amount: number;
    readonly otpInfo: OtpInfo;
  };
  readonly giftCard: { readonly checked: GiftCardBalance | null; readonly redeemed: readonly RedeemedGiftCard[] };
  readonly pnrCredit: PnrCredit | null;
}
