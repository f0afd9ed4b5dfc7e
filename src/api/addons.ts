import type { AddSsrsRequest, DeleteSsrRequest } from '#/types/addonRequests';
import type { AvailableSsrTable } from '#/types/addons';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

/** What can be added to the current booking. */
export const readAvailableSsrs = () =>
  clientApi.post<AvailableSsrTable>(`${endpoints.getAvailableSSRsForBooking}?t=${Date.now()}`, { currencyCode: 'INR' });

export const addSsrs = (request: AddSsrsRequest) => clientApi.post<unknown>(endpoints.addSSRBulk, request);

export const deleteSsr = (request: DeleteSsrRequest) => clientApi.delete<unknown>(endpoints.deleteSSR, request);
