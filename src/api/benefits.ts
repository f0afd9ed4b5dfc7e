import type { Booking } from '#/types/booking';
import type { OtpRequest } from '#/types/club';
import type { TripFlow } from '#/types/flow';
import type { CreditBalance, LoyaltyPayment, PaymentRestrictions } from '#/types/payment';
import type { StoredUserDetails } from '#/types/user';
import { clientApi, MONEY_LIMIT } from '#/utils/clientApi';
import { change } from './answer';
import { endpoints } from './endpoints';
import { memberCredentials } from './members';
import type { OpenBooking } from './openBooking';
import { readBooking, readBookingAnswer, readTripAnswer } from './records/booking';
import { needed, or, record } from './records/reading';

/** Codes and record locators are typed by travellers. */
const asPart = encodeURIComponent;

const redeem = (address: string, request: unknown) => clientApi.post(address, request, undefined, MONEY_LIMIT);

export const applyVoucher = (_: OpenBooking, referenceCode: string, flow?: TripFlow) =>
  redeem(`${endpoints.applyVoucher}/${asPart(referenceCode)}`, { modificationFlow: flow === 'modificationFlow' }).then(
    readBookingAnswer,
  );

/** Takes it off a booked trip. */
export const deleteVoucher = (_: OpenBooking, voucherNumber: string) =>
  clientApi
    .delete(`${endpoints.deleteVoucher}/${asPart(voucherNumber)}`, {}, undefined, MONEY_LIMIT)
    .then(readBookingAnswer);

export const deleteVoucherPayment = (_: OpenBooking, voucherCode: string) =>
  change('POST', endpoints.deleteVoucherPayment, { voucherCode }, undefined, MONEY_LIMIT);

export const getVoucherRestrictions = (referenceCode: string) =>
  clientApi.get(`${endpoints.getVoucherRestrictions}/${asPart(referenceCode)}`).then(record<PaymentRestrictions>({}));

export interface PromocodeRequest {
  readonly promocode: string;
  readonly isCheckin: boolean;
  readonly edit: false;
  readonly isModify: boolean;
}

const readRestrictions = record<{ readonly data: { readonly restrictions: PaymentRestrictions } }>({
  data: { restrictions: {} },
});

export const applyPromocode = (_: OpenBooking, request: PromocodeRequest) =>
  redeem(endpoints.applyPromocode, request).then(readRestrictions);

export const removePromocode = (_: OpenBooking, isBooked: boolean) =>
  change('DELETE', `${endpoints.removePromocode}/${isBooked}`, {}, undefined, MONEY_LIMIT);

export const getAppliedPromoRestrictions = (promocode: string) =>
  clientApi.get(`${endpoints.getAppliedPromoRestrictions}/${asPart(promocode)}`).then(readRestrictions);

export interface RedemptionOtpRequest extends OtpRequest {
  readonly loyalty: { readonly amount: number; readonly amountInRs: number; readonly paymentMode: 'TL' };
  readonly isResend?: boolean;
}

export interface PointsRequest {
  readonly otpInfo: { readonly userId: string; readonly otp: string; readonly email?: string };
  readonly loyalty: LoyaltyPayment;
  readonly redirect: { readonly url: string; readonly state: object };
}

interface PointsAnswer {
  /** Unless `text` is true, the one-time password was a wrong one. */
  readonly data: { readonly text: boolean; readonly bookingResponse?: Booking };
}

const readPointsAnswer = record<PointsAnswer>({ data: { text: false, bookingResponse: or(undefined, readBooking) } });

export const verifyOtpAndAddLoyaltyPoints = (_: OpenBooking, request: PointsRequest) =>
  redeem(endpoints.verifyOtpAndAddLoyaltyPoints, request).then(readPointsAnswer);

export interface GiftCardRequest {
  readonly index: number;
  readonly cardNumber: string;
  readonly cardPIN: string;
}

/** In rupees. */
export const balanceEnquiryGC = (_: OpenBooking, card: GiftCardRequest) =>
  clientApi.post<{ readonly data: { readonly Amount?: number } }>(endpoints.balanceEnquiryGC, card);

export interface GiftCardPayment extends GiftCardRequest {
  /** Both in rupees. */
  readonly amount: number;
  readonly billAmount: number;
  /** The record locator, empty for a new booking. */
  readonly notes: string;
  readonly currencyCode: 'INR';
}

export const addGC = (_: OpenBooking, payment: GiftCardPayment) =>
  redeem(endpoints.addGC, payment).then(readTripAnswer);

export const removeGC = (_: OpenBooking, card: Omit<GiftCardRequest, 'cardPIN'>) =>
  redeem(endpoints.removeGC, card).then(readTripAnswer);

const readCredit = record<{ readonly data: CreditBalance }>({
  data: { amount: needed, currencyCode: needed, currencyConversionData: { exchangeRate: needed } },
});

export const getPnrCredit = (recordLocator: string, bookingCurrency: string) =>
  clientApi
    .post(`${endpoints.pnrCredit}?recordLocator=${asPart(recordLocator)}`, { method: 'GET', bookingCurrency })
    .then(readCredit);

export interface CreditPayment {
  /** With two decimals, in the credit's currency like the total. */
  readonly amount: string;
  readonly totalAmount: number;
  readonly recordLocator: string;
  readonly currencyCode: string;
}

export const redeemPnrCredit = (_: OpenBooking, payload: CreditPayment, member: StoredUserDetails | null) =>
  redeem(endpoints.pnrCredit, { payload, userData: memberCredentials(member), method: 'POST' }).then(readTripAnswer);
