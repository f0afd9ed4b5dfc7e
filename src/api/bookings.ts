import type { Booking } from '#/types/booking';
import type { PassengerUpdate, PrimaryContactRequest } from '#/types/travellers';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

interface BookingAnswer {
  readonly data: Booking;
}

/** The booking that the session works on: being made, opened or changed. */
export const readCurrentBooking = () =>
  clientApi.get<BookingAnswer>(`${endpoints.fetchCurrentBooking}?t=${Date.now()}`);

export const addPrimaryContact = (contact: PrimaryContactRequest) =>
  clientApi.post<BookingAnswer>(endpoints.updateBookingContactInfo, contact);

export const changePrimaryContact = (contact: PrimaryContactRequest) =>
  clientApi.put<BookingAnswer>(endpoints.updateBookingContactInfo, contact);

/** The message tells what the backend made of the details. */
export const savePassenger = (passenger: PassengerUpdate) =>
  clientApi.put<BookingAnswer & { readonly message?: string }>(endpoints.updatePassengerDetails, passenger, {
    source: 'android',
  });
