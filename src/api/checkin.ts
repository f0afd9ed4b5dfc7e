import type { BoardingPassRequest, PassDocumentsRequest } from '#/types/boardingPass';
import type { CheckinContactsRequest, CheckinRequest, CheckinRules, CheckoutSegment } from '#/types/checkin';
import { clientApi } from '#/utils/clientApi';
import { change } from './answer';
import { endpoints } from './endpoints';
import type { OpenBooking } from './openBooking';
import { readPassesAnswer } from './records/boardingPass';
import { readBookingAnswer } from './records/booking';
import { record } from './records/reading';

export const checkIn = (request: CheckinRequest) => change('POST', endpoints.checkinForBooking, request);

export const checkOut = (_: OpenBooking, request: CheckoutSegment) =>
  change('DELETE', endpoints.checkoutForBooking, request);

const readRules = record<{ readonly data: CheckinRules }>({ data: { covidQuestions: '', checkinInfoText: '' } });

export const readCheckinRules = () => clientApi.get(endpoints.getWebCheckinRules).then(readRules);

/** Leaves the passenger's seats and boarding passes to the airline. */
export const checkInAutomatically = (_: OpenBooking, passengerKey: string) =>
  clientApi
    .post(`${endpoints.fetchFlightDetails}/autoCheckinForBooking/${encodeURIComponent(passengerKey)}`)
    .then(readBookingAnswer);

export const saveCheckinContacts = (_: OpenBooking, request: CheckinContactsRequest) =>
  change('POST', endpoints.updateBookingContactDetailsAndSsrs, request);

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
