import type { AvailableSsrTable } from '#/types/addons';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

/** What can be added to the current booking. */
export const readAvailableSsrs = () =>
  clientApi.post<AvailableSsrTable>(`${endpoints.getAvailableSSRsForBooking}?t=${Date.now()}`, { currencyCode: 'INR' });
