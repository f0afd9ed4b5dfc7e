import type { BoardingPassRequest, PassDocumentsRequest } from '#/types/boardingPass';
import type { CheckinContactsRequest, CheckinRequest, CheckinRules, CheckoutSegment } from '#/types/checkin';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';
import type { OpenBooking } from './openBooking';
import { readPassesAnswer } from './records/boardingPass';
import { readBookingAnswer } from './records/booking';

export const checkIn = (request: CheckinRequest) => clientApi.post<unknown>(endpoints.checkinForBooking, request);

export const checkOut = (_: OpenBooking, request: CheckoutSegment) =>
  clientApi.delete<unknown>(endpoints.checkoutForBooking, request);

export const readCheckinRules = () => clientApi.get<{ readonly data: CheckinRules }>(endpoints.getWebCheckinRules);

/** Leaves the passenger's seats and boarding passes to the airline. */
export const checkInAutomatically = (_: OpenBooking, passengerKey: string) =>
  clientApi
    .post(`${endpoints.fetchFlightDetails}/autoCheckinForBooking/${encodeURIComponent(passengerKey)}`)
    .then(readBookingAnswer);

export const saveCheckinContacts = (_: OpenBooking, request: CheckinContactsRequest) =>
  clientApi.post<unknown>(endpoints.updateBookingContactDetailsAndSsrs, request);

export const readBoardingPasses = (request: BoardingPassRequest) =>
  clientApi.post(endpoints.fetchBoardingPassWithJourneyKey, request).then(readPassesAnswer);

/** Gives the addresses of the PDFs. */
export const writePassDocuments = (request: PassDocumentsRequest & { readonly isDesktop: boolean }) =>
  clientApi.post<readonly string[]>(endpoints.downloadBoardingPassV2, request);

export const mailPasses = (request: PassDocumentsRequest) =>
  clientApi.post<{ readonly message: string }>(endpoints.sendBoardingPassMailV2, request);

/** The address of the picture that is read at the gate. */
export function codePicture(qrCodeData: string) {
  const data = encodeURIComponent(qrCodeData);
  return `${endpoints.qrCodeURL}?name=barcode&barcode=${data}&payload=${data}`;
}
