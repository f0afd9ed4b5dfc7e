import type { Booking } from '#/types/booking';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

/** The booking that the session works on: being made, opened or changed. */
export const readCurrentBooking = () =>
  clientApi.get<{ readonly data: Booking }>(`${endpoints.fetchCurrentBooking}?t=${Date.now()}`);
