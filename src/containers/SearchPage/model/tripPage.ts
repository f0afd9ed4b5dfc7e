import { readBookingPageQuery } from '#/utils/bookingPageQuery';

/** The booking whose flight is being changed. */
export interface BookingReference {
  readonly pnr: string;
  readonly lastname: string;
}

/** The page of a booked trip as the results' address holds it: with "_" in place of "&", which would end it there. */
export const tripPageOf = ({ pnr, lastname }: BookingReference) => `/trips/details/modify?pnr=${pnr}_last=${lastname}`;

export const tripPageAddress = (tripPage: string) => tripPage.replace(/_(?=(first|last|email)=)/g, '&');

export const bookingOnTripPage = (tripPage = '') => readBookingPageQuery(tripPageAddress(tripPage).split('?')[1] ?? '');
