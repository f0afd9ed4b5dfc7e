import type { BookingLookup } from '#/containers/Home/model/types';
import { queryParams } from '#/utils/queryParams';

/** The booking whose flight is being changed. */
export interface BookingReference {
  readonly pnr: string;
  readonly lastname: string;
}

/** The page of a booked trip as the results' address holds it: with "_" in place of "&", which would end it there. */
export const tripPageOf = ({ pnr, lastname }: BookingReference) => `/trips/details/modify?pnr=${pnr}_last=${lastname}`;

export const tripPageAddress = (tripPage: string) => tripPage.replace('_', '&');

/** The booking that the page shows; it may be named by an e-mail address too. */
export function bookingOnTripPage(tripPage = ''): BookingLookup {
  const [, query = ''] = tripPageAddress(tripPage).split('?');
  const { pnr = '', email, last } = queryParams(query);
  return { pnr, email, lastName: last };
}
