import type { Booking } from '#/types/booking';
import type { CheckinRequest, CheckinRules, CheckoutSegment } from '#/types/checkin';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

export const checkIn = (request: CheckinRequest) => clientApi.post<unknown>(endpoints.checkinForBooking, request);

export const checkOut = (request: CheckoutSegment) => clientApi.delete<unknown>(endpoints.checkoutForBooking, request);

export const readCheckinRules = () => clientApi.get<{ readonly data: CheckinRules }>(endpoints.getWebCheckinRules);

/** Leaves the passenger's seats and boarding passes to the airline. */
export const checkInAutomatically = (passengerKey: string) =>
  clientApi.post<{ readonly data: Booking }>(
    `${endpoints.fetchFlightDetails}/autoCheckinForBooking/${encodeURIComponent(passengerKey)}`,
    {},
  );
