import { type BookingName, type GroupPassenger, itineraryRequest } from '#/api/itinerary';
import { withinLimit } from '#/utils/clientApi';
import { endpoints } from '../endpoints';
import { savePdf, showPrintable } from './documents';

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
