import { Platform } from 'react-native';
import type { PendingPaymentsRequest } from '#/types/addonRequests';
import type { TripFlow } from '#/types/flow';
import type { GatewayReference, OrderRequest } from '#/types/payment';
import { clientApi, MONEY_LIMIT } from '#/utils/clientApi';
import { scriptUtils } from '#/utils/scriptUtils';
import { change } from './answer';
import { endpoints } from './endpoints';
import { handOver, type OpenBooking } from './openBooking';
import { readBookingAnswer } from './records/booking';
import {
  readCards,
  readFeeAnswer,
  readIssuer,
  readNewOrder,
  readOrderRecord,
  readPromocodes,
  readRate,
} from './records/payments';

/** From rupees to the currency. */
export const readExchangeRate = (currency: string) =>
  clientApi.get(`${endpoints.currencyConverter}/${currency}`).then(readRate);

export const readExchangeRateToRupees = (currency: string) =>
  clientApi.get(`${endpoints.currencyConverterToINR}/${currency}`).then(readRate);

/** Nearly every page takes back first what another one has left halfway. None must wait long for that. */
const RESET_LIMIT = 5000;

/** Takes back what was paid with points and vouchers towards whatever is open, which was left halfway. */
export const resetPartialPayment = () =>
  change('DELETE', endpoints.resetPartialPaymentState, undefined, undefined, RESET_LIMIT);

/** Takes back what was paid with points, gift cards and vouchers and never booked. */
export const removePendingPayments = (_: OpenBooking, request: PendingPaymentsRequest) =>
  change('POST', endpoints.removePendingPayments, request);

/** Phones name their system to the gateway. */
const system = Platform.OS === 'web' ? '' : `?OS=${Platform.OS}`;

export const fetchConvenienceFee = (_: OpenBooking) => clientApi.get(endpoints.fetchConvenienceFee).then(readFeeAnswer);

export const fetchLivePromocodes = (_: OpenBooking, isCheckinFlow: boolean) =>
  clientApi.get(`${endpoints.fetchLivePromocodes}/${isCheckinFlow}`).then(readPromocodes);

/** Changes the session's booking by what its traveller is entitled to. */
export const applyBenefits = (_: OpenBooking) => change('POST', endpoints.applyBenefits);
export const applyComboAddonBenefits = (_: OpenBooking) => change('POST', endpoints.applyComboAddonBenefits);

export const createOrder = (_: OpenBooking, request: OrderRequest & GatewayReference) =>
  clientApi
    .post(endpoints.createOrder + system, { ...request, return_url: endpoints.juspayReturnUrl })
    .then(readNewOrder);

export const readOrder = (orderId: string) =>
  clientApi.get(`${endpoints.getCurrencyConversionDataFromOrderId}/${orderId}${system}`).then(readOrderRecord);

export interface OrderEdit {
  readonly orderId: string;
  /** What is due, without the convenience fee: the backend adds that. Without an amount, the order keeps its own. */
  readonly amount?: number;
  readonly currency: string;
}

/** Who takes a card; for the other ways of paying, null takes that off again. */
export type PayingReference = GatewayReference | { readonly metadata: null };

export const editOrder = (_: OpenBooking, edit: OrderEdit & Partial<PayingReference>) =>
  change('POST', `${endpoints.editOrder}/${edit.orderId}`, edit);

/** Keeps the session's booking for as long as it is being paid. */
export const holdForPayment = (_: OpenBooking, orderId: string, flow: TripFlow) =>
  change(
    'POST',
    endpoints.createHoldBooking,
    { orderId },
    { isCheckinFlow: String(flow === 'webCheckInFlow'), isModifyFlow: String(flow === 'modificationFlow') },
  );

/** Books now, to be paid later. */
export const holdUnpaid = (_: OpenBooking, orderId: string | undefined, bookingType: 'LTC' | 'GOVT') =>
  change('POST', endpoints.createHoldBooking, { orderId, bookingType }, undefined, MONEY_LIMIT);

export interface PaymentRequest {
  readonly paymentGateway: {
    /** Missing when nothing is due. */
    readonly paymentMethodCode?: 'JP';
    readonly amount: number;
    readonly paymentFields: { readonly ORDERID?: string; readonly AUTHCD?: string };
    readonly currencyCode: string;
    readonly installments: 1;
  };
}

/** Books what the order has paid for. Asked again, it answers with the same booking. */
export async function makePayment(_: OpenBooking, request: PaymentRequest) {
  const booked = readBookingAnswer(await clientApi.post(endpoints.makePayment, request, undefined, MONEY_LIMIT));
  handOver(booked.data);
  return booked;
}

export const readPaymentStatus = (orderId: string) =>
  clientApi.get<{ readonly paymentMethod?: string; readonly status: string }>(
    `${endpoints.getJuspayPaymentStatus}?orderId=${orderId}`,
  );

export const readSavedCards = (customerId: string) =>
  clientApi.get(`${endpoints.getCustomerSavedCards}/u?customer_id=${customerId}`).then(readCards);

/** For the web: brings the gateway's card form. */
export const loadCardForm = () => scriptUtils.loadScript(endpoints.juspayScript, () => 'Juspay' in globalThis);

/** Who issued the cards that begin with these six digits. */
export const readCardInfo = (cardBin: string, merchantId: string) =>
  clientApi.get(`${endpoints.getCardInfo}?cardBin=${cardBin}&merchantId=${merchantId}`).then(readIssuer);

/** Whether somebody can be asked for money at a UPI address: then it is "VALID". */
export const checkUserVPA = (vpa: string, merchant_id: string) =>
  clientApi.post<{ readonly status: string }>(endpoints.checkUserVPA, { vpa, merchant_id });
