import { savePdf } from '#/platform/documents';
import type { Booking } from '#/types/booking';
import { endpoints } from './endpoints';

type BookingName = Pick<Booking, 'recordLocator'>;

/** The one passenger whom the user picked from a group booking. */
export interface GroupPassenger {
  readonly fname: string;
  readonly lName: string;
  readonly paxKey: string;
}

const itineraryRequest = ({ recordLocator }: BookingName, passenger?: GroupPassenger) => ({
  RecordLocator: recordLocator,
  Channel: 'WEB',
  IsHtml: 'False',
  ...(passenger && {
    ClassOfService: 'G',
    Passengers: [{ FirstName: passenger.fname, LastName: passenger.lName, Suffix: '' }],
  }),
});

/** Goes around the client: the ticket service must get neither the session token nor the device's headers. */
async function requestItinerary(address: string, booking: BookingName, passenger?: GroupPassenger) {
  const answer = await fetch(address, {
    method: 'POST',
    headers: { 'Content-type': 'application/json', 'Access-Control-Allow-Headers': 'Content-Type' },
    body: JSON.stringify(itineraryRequest(booking, passenger)),
  });
  if (!answer.ok) throw new Error(`The itinerary request was answered with status ${answer.status}`);
  return answer;
}

/** Saves the e-ticket as a PDF file. */
export async function downloadItinerary(booking: BookingName, passenger?: GroupPassenger) {
  try {
    const answer = await requestItinerary(endpoints.downloadEticket, booking, passenger);
    await savePdf(await answer.arrayBuffer(), `${booking.recordLocator}_Itinerary.pdf`);
  } catch (failure) {
    console.error(failure);
  }
}

/** The itinerary as a page to print; nothing when it can't be had. */
export async function fetchPrintableItinerary(booking: BookingName, passenger?: GroupPassenger) {
  try {
    const answer = await requestItinerary(endpoints.printItinerary, booking, passenger);
    return await answer.text();
  } catch (failure) {
    console.error(failure);
  }
}
