import { savePdf, showPrintable } from '#/platform/documents';
import type { Booking, PersonName } from '#/types/booking';
import { clientApi, withinLimit } from '#/utils/clientApi';
import { endpoints } from './endpoints';

type BookingName = Pick<Booking, 'recordLocator'>;

/** The one passenger whom the user picked from a group booking. */
type GroupPassenger = PersonName | null | undefined;

const itineraryRequest = ({ recordLocator }: BookingName, passenger: GroupPassenger) => ({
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

/** Goes around the client: the ticket service must get neither the session token nor the device's headers. */
const requestItinerary = <T>(
  address: string,
  read: (answer: Response) => Promise<T>,
  booking: BookingName,
  passenger?: GroupPassenger,
) =>
  withinLimit(async (signal) => {
    const answer = await fetch(address, {
      method: 'POST',
      headers: { 'Content-type': 'application/json', 'Access-Control-Allow-Headers': 'Content-Type' },
      body: JSON.stringify(itineraryRequest(booking, passenger)),
      signal,
    });
    if (!answer.ok) throw new Error(`The itinerary request was answered with status ${answer.status}`);
    return read(answer);
  });

/** Saves the e-ticket as a PDF file. */
export async function downloadItinerary(booking: BookingName, passenger?: GroupPassenger) {
  try {
    const pdf = await requestItinerary(endpoints.downloadEticket, (answer) => answer.arrayBuffer(), booking, passenger);
    await savePdf(pdf, `${booking.recordLocator}_Itinerary.pdf`);
  } catch (failure) {
    console.error(failure);
  }
}

/** Shows the itinerary as a page to print. */
export async function printEticket(booking: BookingName, passenger?: GroupPassenger) {
  try {
    await showPrintable(
      await requestItinerary(endpoints.printItinerary, (answer) => answer.text(), booking, passenger),
    );
  } catch (failure) {
    console.error(failure);
  }
}
