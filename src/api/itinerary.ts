import type { Booking, PersonName } from '#/types/booking';
import { clientApi } from '#/utils/clientApi';
import { endpoints } from './endpoints';

export type BookingName = Pick<Booking, 'recordLocator'>;

/** The one passenger whom the user picked from a group booking. */
export type GroupPassenger = PersonName | null | undefined;

export const itineraryRequest = ({ recordLocator }: BookingName, passenger: GroupPassenger) => ({
  RecordLocator: recordLocator,
  Channel: 'WEB',
  IsHtml: 'False',
  ...(passenger && {
    ClassOfService: 'G',
    Passengers: [{ FirstName: passenger.first, LastName: passenger.last, Suffix: '' }],
  }),
});

/** Sends the ticket to the booking's e-mail address. */
export const emailItinerary = (booking: BookingName, passenger?: GroupPassenger) =>
  clientApi.postText(endpoints.emailItinerary, itineraryRequest(booking, passenger));

/** The same, from the booking service. */
export const sendItinerary = (booking: BookingName) =>
  clientApi.postText(endpoints.sendItinerary, itineraryRequest(booking, undefined));
