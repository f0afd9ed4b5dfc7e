import type { CreateBookingRequest } from '#/types/availability';
import type { Booking, JourneyFee } from '#/types/booking';
import type { GstInvoiceAnswer, GstRequest } from '#/types/home';
import type {
  CorrectedPassenger,
  GstContactRequest,
  HeldTravellersRequest,
  InfantRequest,
  PassengerDocument,
  PassengerUpdate,
  PrimaryContactRequest,
  SplitRequest,
} from '#/types/travellers';
import type { StoredUserDetails } from '#/types/user';
import { letOthersFinish } from '#/utils/changeTurns';
import { clientApi, MONEY_LIMIT } from '#/utils/clientApi';
import { askIfAny, change } from './answer';
import { endpoints } from './endpoints';
import { memberCredentials } from './members';
import { handOver, type OpenBooking, readBooked, readOwn } from './openBooking';
import { readContact, readCreateAnswer } from './records/booking';
import { readBookingList, readCheckinList } from './records/bookingList';
import { listOf, needed, or, record } from './records/reading';

export const addPrimaryContact = (booking: OpenBooking, contact: PrimaryContactRequest) =>
  clientApi.post(endpoints.updateBookingContactInfo, contact).then(readOwn(booking));

export const changePrimaryContact = (booking: OpenBooking, contact: PrimaryContactRequest) =>
  clientApi.put(endpoints.updateBookingContactInfo, contact).then(readOwn(booking));

export const addGstDetails = (_: OpenBooking, contact: GstContactRequest) =>
  change('POST', endpoints.addGSTDetails, contact);

export const deleteGstDetails = (_: OpenBooking) => change('DELETE', endpoints.deleteGSTDetails);

/** The message tells what the backend made of the details. */
export const savePassenger = (_: OpenBooking, passenger: PassengerUpdate) =>
  clientApi.put<{ readonly message?: string }>(endpoints.updatePassengerDetails, passenger, {
    source: 'android',
  });

/** Makes the chosen fares the booking that the session works on. */
export async function bookFlights(request: CreateBookingRequest) {
  await letOthersFinish();
  const answer = readCreateAnswer(await clientApi.post(endpoints.createBooking, request));
  if (answer.data) handOver(answer.data);
  return answer;
}

/** Puts them in the place of flights of a booked trip. */
export const changeFlights = (_: OpenBooking, request: CreateBookingRequest) => bookFlights(request);

/** The signed-in member's bookings. */
export const listBookings = () => clientApi.get(endpoints.fetchUserBookings).then(readBookingList);

/** The signed-in member's bookings that are open for check-in, and those that are checked in. */
export const listCheckinBookings = () =>
  clientApi
    .post(endpoints.fetchUserBookings, { upcoming: { isCheckinable: true, isCheckedin: true } })
    .then(readCheckinList);

const gstBody = (request: GstRequest) => ({
  ...request,
  PNRNumber: request.PNR,
  Invoice: request.InvoiceNumber,
});

export const listGstInvoices = (request: GstRequest) =>
  clientApi.post<GstInvoiceAnswer>(endpoints.gstDownload, gstBody(request));

/** The answer's text contains "Success" once the invoices are on their way. */
export const emailGstInvoices = (request: GstRequest) => clientApi.postText(endpoints.gstDownload, gstBody(request));

/** Books what was chosen, where nothing is left to pay. */
export const commitBooking = (booking: OpenBooking) =>
  clientApi.post(endpoints.updateBooking, {}, undefined, MONEY_LIMIT).then(readBooked(booking));

/** The same for the infants of a trip, who may still have to be paid for. */
export const commitInfants = (trip: OpenBooking, loggedInUserType: 'TarlaClub' | 'Guest') =>
  clientApi
    .post(endpoints.updateBooking, { loggedInUserType, addUpdateInfant: true }, undefined, MONEY_LIMIT)
    .then(readBooked(trip));

export const savePassengerDocument = (_: OpenBooking, data: PassengerDocument) =>
  change('POST', endpoints.updatePassengerDocuments, { data });

/** Infants are known by the passenger whose lap they sit on. */
export const addInfant = (_: OpenBooking, passengerKey: string, infant: InfantRequest) =>
  change('POST', `${endpoints.addInfant}?passengerKey=${passengerKey}`, infant);

export const changeInfant = (_: OpenBooking, passengerKey: string, infant: InfantRequest) =>
  change('PUT', `${endpoints.updateInfant}?passengerKey=${passengerKey}`, infant);

export const removeInfant = (_: OpenBooking, passengerKey: string) =>
  change('DELETE', `${endpoints.deleteInfant}?passengerKey=${passengerKey}`);

export const saveHeldTravellers = (_: OpenBooking, travellers: HeldTravellersRequest) =>
  askIfAny<{ readonly error?: unknown }>('POST', endpoints.webCommitPaxDetailsV2, travellers);

/** Corrects the names until the booking is committed. The message tells why it was refused. */
export const correctNames = (
  _: OpenBooking,
  changedPassengers: readonly CorrectedPassenger[],
  member: StoredUserDetails | null,
) =>
  clientApi.post<{ readonly data: { readonly success: boolean; readonly message?: string } }>(
    endpoints.passengerNameCorrection,
    { changedPassengers, userData: memberCredentials(member), isMsite: true },
  );

const readNewTrip = record<{ readonly data: Pick<Booking, 'recordLocator' | 'contacts'> }>({
  data: { recordLocator: needed, contacts: { P: or(undefined, readContact) } },
});

/** Answers with what the new booking is found by. */
export const splitBooking = ({ recordLocator }: OpenBooking, newPaxList: SplitRequest['newPaxList']) =>
  clientApi.post(endpoints.splitBooking, { recordLocator, newPaxList }, undefined, MONEY_LIMIT).then(readNewTrip);

/** What is free of charge has no amount. */
const readFees = record<{ readonly data: readonly JourneyFee[] }>({
  data: listOf(record<JourneyFee>({ journeykey: '', data: { amount: 0 } })),
});

export const readCancelFees = (_: OpenBooking) => clientApi.get(endpoints.fetchCancelBookingFee).then(readFees);

export const readModifyFees = (_: OpenBooking) => clientApi.get(endpoints.fetchModifyBookingFee).then(readFees);
