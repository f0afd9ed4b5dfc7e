import { clientConfig } from '#/clientConfig';
import type { Booking } from '#/types/booking';
import type { GatewayReference, OrderRequest } from '#/types/payment';
import type { UserInfo } from '#/types/user';
import { defaultMetaInfo } from '#/utils/config/defaultMetaInfo';
import type { Sale } from '../types';

/** How the gateway names its customers: by the end of their mobile number. */
export const customerIdOf = (phoneNumber = '') => phoneNumber.replace(/\D/g, '').slice(-10);

/** The gateway takes no money in some currencies: an order in rupees pays for those bookings. */
export const orderCurrency = (
  { currencyCode }: Booking,
  unsupportedCurrency: readonly string[] = defaultMetaInfo.unsupportedCurrency,
) => (unsupportedCurrency.includes(currencyCode) ? 'INR' : currencyCode);

/** The key that each acquirer's reference stands under. */
const acquirers: Readonly<Record<string, keyof GatewayReference>> = {
  MPGS: 'metadata.MPGS:gateway_reference_id',
  HDFC: 'metadata.MIGS:gateway_reference_id',
  VAS: 'metadata.CCAVENUE_V2:gateway_reference_id',
  RAZORPAY: 'metadata.RAZORPAY:gateway_reference_id',
};
const OTHER_ACQUIRER = 'metadata.MIGS:gateway_reference_id';

const acquirerOf = (currency: string) =>
  clientConfig.jupsayMetadataMap.find(({ currencies }) => currencies.includes(currency))?.code;

function referenceFor(code: string, currency: string) {
  if (code === 'RAZORPAY') return currency === 'INR' ? 'RAZORPAY' : 'RAZORPAY_INTL';
  return `${code}_${currency}`;
}

/** Names who takes the cards of a new order; nothing where nobody does. */
function gatewayReference(currency: string): GatewayReference {
  const code = acquirerOf(currency);
  const key = code && acquirers[code];
  return key ? { [key]: referenceFor(code, currency) } : {};
}

/** The same for an order that is about to be paid by card. Nothing when no acquirer takes the currency. */
export function cardReference(currency: string): GatewayReference | undefined {
  const code = acquirerOf(currency);
  return code ? { [acquirers[code] ?? OTHER_ACQUIRER]: referenceFor(code, currency) } : undefined;
}

const contactOf = ({ contacts }: Booking) => customerIdOf(contacts.P?.phoneNumbers[0]?.number);

/** Whose saved cards can pay an order: the member's, or those of the booking's contact. */
export const orderCustomer = (booking: Booking, { phoneNumbers = [] }: UserInfo) =>
  phoneNumbers[0] ? customerIdOf(phoneNumbers[0].number) : contactOf(booking);

/** Asks for an order over what is due, with the convenience fee. */
export function orderRequest(
  { booking, flow: { checkin }, fee = 0 }: Sale,
  user: UserInfo,
  unsupportedCurrency?: readonly string[],
  now = Date.now(),
): OrderRequest & GatewayReference {
  const currency = orderCurrency(booking, unsupportedCurrency);
  return {
    merchant_id: clientConfig.juspayMerchantId,
    timestamp: String(now),
    customer_id: orderCustomer(booking, user),
    customer_phone: contactOf(booking),
    amount: (booking.breakdown.balanceDue + fee).toFixed(2),
    ...(checkin.isCheckinFlow && {
      udf6: checkin.checkinJourneyKey,
      udf7: checkin.checkinSegmentKey,
      udf8: checkin.checkinPassengerKeys,
    }),
    ...gatewayReference(currency),
    currency,
  };
}
