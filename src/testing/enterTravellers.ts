/*
 * Names the travellers of the open booking and adds a contact, with request bodies built by the
 * booking page's own rules. The saves run one after another, the contact last, and all of them use
 * the booking as it was read at the start.
 */
import { addPrimaryContact, savePassenger } from '#/api/bookings';
import { readOpenBooking } from '#/api/openBooking';
import { contactRequest } from '#/features/BookingPage/model/rules/contactRequest';
import { travellerForm } from '#/features/BookingPage/model/rules/travellerForm';
import { passengerUpdate } from '#/features/BookingPage/model/rules/travellerRequest';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';

/** A new booking is paid with its travellers. */
export async function enterTravellers(last: string) {
  const booking = await readOpenBooking();
  const name = { title: 'MS', first: 'Anita', last };
  for (const traveller of Object.values(booking.passengers)) {
    // The name is spread last, so it replaces what the form held.
    await savePassenger(booking, passengerUpdate(booking, traveller, { ...travellerForm(traveller), ...name }));
  }
  const mobile = { countryDetails: defaultCountryInfo, mobileNumberWithoutCC: '9876500000' };
  await addPrimaryContact(booking, contactRequest(booking, { ...name, emailAddress: 'anita@example.com', mobile }, {}));
}
