import { createMiddleware } from 'hono/factory';
import type * as benefits from '#/api/benefits';
import type * as game from '#/api/game';
import type { PaymentRequest } from '#/api/payments';
import type { Cancellation } from '#/api/tripChanges';
import type * as addons from '#/types/addonRequests';
import type * as search from '#/types/availability';
import type { BoardingPassRequest, PassDocumentsRequest } from '#/types/boardingPass';
import type { ByKey } from '#/types/byKey';
import type { CheckinContactsRequest, CheckinRequest, CheckoutSegment } from '#/types/checkin';
import type { ClaimPnrPassenger, OtpRequest, PanData } from '#/types/club';
import type { OrderRequest } from '#/types/payment';
import type * as travellers from '#/types/travellers';
import type { MemberUpdate } from '#/types/user';
import type { Env } from './env';
import { Refusal } from './refusal';

// The airline's backend wants to be told more than this stand-in needs to know, which would hide what the app leaves out.
// With BACKEND=bare it refuses requests that lack some of that.

/** A field by the way that leads to it: "name.first". It is wanted of each entry of a list, and "*" is any key. */
type Field<T> = T extends readonly (infer Entry)[]
  ? Field<Entry>
  : T extends object
    ? string extends keyof T
      ? `*.${Field<T[keyof T]>}`
      : { [K in keyof T & string]: K | `${K}.${Field<T[K]>}` }[keyof T & string]
    : never;

function isSent(value: unknown, [name, ...rest]: readonly string[]): boolean {
  if (name === undefined) return value !== undefined;
  if (Array.isArray(value)) return value.every((entry) => isSent(entry, [name, ...rest]));
  const fields = (value ?? {}) as ByKey<unknown>;
  return name === '*' ? Object.values(fields).every((entry) => isSent(entry, rest)) : isSent(fields[name], rest);
}

/** Lists the fields that a request lacks. */
type Reader<T> = (request: T) => readonly string[];

const wants =
  <T>(...fields: readonly Field<T>[]): Reader<T> =>
  (request) =>
    fields.filter((field) => !isSent(request, field.split('.')));

const all =
  <T>(...readers: readonly Reader<T>[]): Reader<T> =>
  (request) =>
    readers.flatMap((read) => read(request));

const when =
  <T>(isMeant: (request: T) => unknown, read: Reader<T>): Reader<T> =>
  (request) =>
    isMeant(request) ? read(request) : [];

const contact = wants<travellers.PrimaryContactRequest>(
  'emailAddress',
  'phoneNumbers.number',
  'phoneNumbers.mobileNumberWithoutCC',
  'name.title',
  'name.first',
  'name.last',
  'address.countryCode',
  'address.city',
  'cultureCode',
  'distributionOption',
  'country',
  'tripDetailsFlow',
  'sourceOrganization',
  'companyName',
);

/** Those of a booked trip come without documents. */
const infant = all<travellers.InfantRequest>(
  wants('gender', 'name.title', 'name.first', 'name.last'),
  when(({ specialCategoryInfo }) => specialCategoryInfo, wants('tripDetailsFlow')),
);

const panCard = wants<{ readonly panData: PanData; readonly personTravelDocumentKey: string | null }>(
  'panData.documentTypeCode',
  'panData.number',
  'panData.name.first',
  'panData.gender',
  'personTravelDocumentKey',
);

const passDocuments = wants<PassDocumentsRequest>('recordLocator', 'segmentKeyList', 'type', 'format');

const person = ['email', 'mobile', 'firstName', 'lastName'] as const;

/** By method and address. The query is read with the body. */
const requests: ByKey<Reader<never>> = {
  'POST /search/availability': wants<search.AvailabilityRequest>(
    'originStationCode',
    'destinationStationCode',
    'onWardDate',
    'currency',
    'pax',
  ),
  'POST /search/lowfare': wants<search.LowFareRequest>('origin', 'destination', 'centerDate', 'codes.currency', 'pax'),
  'POST /search/availabilityLowFare': wants<search.AvailabilityLowFareRequest>(
    'availabilityBody.currency',
    'lowFareBody.centerDate',
    'lowFareReturnBody',
  ),
  'POST /booking/create': all<search.CreateBookingRequest>(
    wants('passengers.types.count', 'keys.fareAvailabilityKey', 'keys.journeyKey', 'currencyCode', 'infantCount'),
    when(({ flow }) => flow === 'rebook', wants('origin', 'destination', 'journeys', 'continueBtnClk', 'credentials')),
  ),

  'PUT /booking/updatePassengerDetails': wants<travellers.PassengerUpdate>(
    'passengerKey',
    'waiveNameChangeFees',
    'data.name.title',
    'data.name.first',
    'data.name.last',
    'data.info.gender',
  ),
  'POST /booking/postPassengerDocuments': all<{ readonly data: travellers.PassengerDocument }>(
    wants(
      'data.passengerKey',
      'data.gender',
      'data.name.first',
      'data.number',
      'data.documentTypeCode',
      'data.nationality',
      'data.issuedByCode',
    ),
    when(({ data }) => data.documentTypeCode === 'P', wants('data.expirationDate')),
  ),
  'POST /booking/infant/add': infant,
  'PUT /booking/infant/update': infant,
  'POST /booking/contacts/primary': contact,
  'PUT /booking/contacts/primary': contact,
  'PUT /booking/contacts/primaryContact': wants<travellers.ContactChange>(
    'cultureCode',
    'distributionOption',
    'emailAddress',
    'name.first',
    'address.city',
    'address.countryCode',
    'phoneNumbers.countryCode',
    'phoneNumbers.countryDetails',
    'phoneNumbers.mobileNumberWithoutCC',
    'phoneNumbers.number',
  ),
  'POST /booking/addGSTDetails': wants<travellers.GstContactRequest>(
    'emailAddress',
    'customerNumber',
    'companyName',
    'phoneNumbers',
    'name',
    'address.countryCode',
  ),
  'POST /booking/webCommitPaxDetailsV2': wants<travellers.HeldTravellersRequest>(
    'primaryContactApiData.emailAddress',
    'primaryContactApiData.phoneNumbers.number',
    'primaryContactApiData.name.first',
    'primaryContactApiData.address.city',
    'primaryContactApiData.cultureCode',
    'primaryContactApiData.distributionOption',
    'primaryContactApiData.country',
    'primaryContactApiData.notificationPreference',
    'passengers.*.name.first',
    'passengers.*.name.middle',
    'passengers.*.info.gender',
    'infants.*.dateOfBirth',
    'infants.*.name.first',
    'GSTDetails',
  ),
  'POST /booking/passengerNameCorrection': wants<travellers.NameCorrectionRequest>(
    'changedPassengers.isNameChanged',
    'changedPassengers.isTitleChanged',
    'userData',
    'isMsite',
  ),
  'POST /booking/split': wants<travellers.SplitRequest>('recordLocator', 'newPaxList'),

  'POST /booking/addSSRBulk': wants<addons.AddSsrsRequest>('keys.ssrCode', 'pnr'),
  'DELETE /booking/deleteSSR': wants<addons.DeleteSsrRequest>('ssrKey', 'ssrCode', 'pnr'),
  'DELETE /booking/insuranceFee': wants<{ readonly passengerFeeKeys: readonly string[] }>('passengerFeeKeys'),
  'PUT /booking/zeroCancellation': wants<{ readonly collectedCurrencyCode: string }>('collectedCurrencyCode'),
  'POST /booking/seat/getEmptySeatFare': wants<addons.EmptySeatFareRequest>(
    'DepatureStation',
    'ArrivalStation',
    'DepatureDate',
    'Flightnumber',
    'CurrencyCode',
    'PaxContactno',
    'EmailAddress',
    'ProductClass',
    'ExistingBaseFare',
    'PaxCount',
  ),
  'POST /booking/seat/createHoldBooking': wants<{ readonly CreateHoldBookings: readonly addons.SeatHoldOrder[] }>(
    'CreateHoldBookings.TXNID',
    'CreateHoldBookings.PaxFirstName',
    'CreateHoldBookings.PaxLastName',
    'CreateHoldBookings.PaxTitle',
    'CreateHoldBookings.PaxType',
    'CreateHoldBookings.SeatNo',
  ),
  'POST /booking/seat/cancelHoldBooking': wants<addons.CancelHoldRequest>(
    'CancelPsuedoPNR.TXNID',
    'CancelPsuedoPNR.PseudoPNR',
    'passengers',
    'info',
  ),
  'POST /booking/adjacentSeats': wants<addons.AdjacentSeatFeeRequest>(
    'passangerKeys',
    'origin',
    'collectedCurrencyCode',
    'VirtualPNR',
  ),
  'DELETE /booking/deleteAdjacentSeats': wants<addons.DeleteAdjacentSeatsRequest>('paxKeys', 'passengers', 'info'),

  'POST /booking/updateBookingContactDetailsAndSsrs': wants<CheckinContactsRequest>(
    'contactDetails',
    'primaryPassengerKey',
    'journeyKey',
    'ssrsToAdd',
  ),
  'POST /booking/checkinForBooking': wants<CheckinRequest>(
    'passengers.passengerKey',
    'passengers.transitType',
    'passengers.processApps',
    'seatsRequired',
    'skipSecurityChecks',
    'isStandBy',
    'journeyKey',
    'segmentKeyList',
    'PassengerNumberList.title',
    'PassengerNumberList.suffix',
    'PassengerNumberList.firstName',
    'PassengerNumberList.middleName',
    'PassengerNumberList.lastName',
    'recordLocator',
    'email',
  ),
  'DELETE /booking/checkoutForBooking': wants<CheckoutSegment>('segmentKey', 'passengers.passengerKey'),
  'POST /booking/boardingPassWithJourneyKey': wants<BoardingPassRequest>(
    'passengerKeys',
    'journeyKey',
    'segmentKeys',
    'skipLogToHistory',
    'emailAddress',
    'recordLocator',
    'isSodOrEltBooking',
  ),
  'POST /booking/downloadBoardingPassV2': passDocuments,
  'POST /booking/sendMailForBoardingPassV2': passDocuments,
  'POST /booking/cancelWithVoucher': wants<Cancellation & { readonly modificationFlow: true }>(
    'modificationFlow',
    'journeyKey',
  ),

  'POST /payment/createJuspayOrder': wants<OrderRequest & { readonly return_url: string }>(
    'merchant_id',
    'timestamp',
    'customer_id',
    'customer_phone',
    'return_url',
    'amount',
    'currency',
  ),
  'POST /payment/editJuspayOrder': wants<{ readonly orderId: string }>('orderId'),
  'POST /payment/createHoldBooking': wants<{ readonly orderId: string }>('orderId'),
  'POST /payment/makePayment': all<PaymentRequest>(
    wants('paymentGateway.amount', 'paymentGateway.currencyCode', 'paymentGateway.installments'),
    when(({ paymentGateway }) => paymentGateway.paymentMethodCode, wants('paymentGateway.paymentFields.ORDERID')),
  ),
  'POST /payment/removePendingPayments': wants<addons.PendingPaymentsRequest>(
    'removeTL',
    'removeGC',
    'removeVoucher',
    'gcKeyData',
  ),
  'POST /payment/verifyOtpAndAddLoyaltyPoints': wants<benefits.PointsRequest>(
    'otpInfo.userId',
    'otpInfo.otp',
    'otpInfo.email',
    'loyalty.paymentMethodCode',
    'loyalty.amount',
    'loyalty.currencyCode',
    'loyalty.installments',
    'loyalty.loyaltyPointsApplied',
    'redirect',
  ),
  'POST /booking/payments/voucher': wants<{ readonly modificationFlow: boolean }>('modificationFlow'),
  'POST /promocode/applyPromocode': wants<benefits.PromocodeRequest>('promocode', 'isCheckin', 'edit', 'isModify'),
  'POST /gc/add': wants<benefits.GiftCardPayment>(
    'index',
    'cardNumber',
    'cardPIN',
    'amount',
    'billAmount',
    'notes',
    'currencyCode',
  ),

  'POST /otp/generate': all<OtpRequest>(
    wants('smsType', 'templateId', 'userId'),
    when(({ smsType }) => ['CHANGEBOOKING', 'CANCELBOOKING'].includes(smsType), wants('isModify')),
  ),
  'PUT /profile/saveUserDetails': wants<{ readonly userData: MemberUpdate }>(
    'userData.name.title',
    'userData.name.suffix',
    'userData.type',
    'userData.status',
    'userData.details.gender',
    'userData.notificationPreference',
  ),
  'POST /profile/addPanCard': panCard,
  'PUT /profile/updatePanCard': panCard,
  'POST /profile/claimPnr': wants<{ readonly passengerList: readonly ClaimPnrPassenger[] }>(
    'passengerList.PNR',
    'passengerList.PassengerID',
    'passengerList.CustomerNumber',
    'passengerList.JourneyNumber',
    'passengerList.Mobile',
  ),
  'POST /offer/addGameUserToRedis': wants<game.GameTry>(...person, 'gameId'),
  'POST /userGeneratedVoucher/generateVoucher': wants<game.VoucherRequest>(...person, 'offerId', 'note'),
};

export const readStrictly = createMiddleware<Env>(async (c, next) => {
  const address = `${c.req.method} ${c.req.path.replace(/^\/api\/v\d/, '')}`;
  const name = Object.keys(requests).find((key) => address === key || address.startsWith(`${key}/`));
  const read = name && (requests[name] as Reader<unknown>);
  if (read) {
    const lacking = read({ ...c.req.query(), ...(await c.req.json()) });
    if (lacking.length > 0) throw new Refusal(400, `${name} lacks ${lacking.join(', ')}`);
  }
  await next();
});
