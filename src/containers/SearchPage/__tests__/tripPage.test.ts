/*
 * Checks that bookingOnTripPage reads the pnr with a last name or an email from fields joined by
 * underscores, even when the email holds one itself.
 */
import { bookingOnTripPage } from '../model/tripPage';

it.each([
  ['pnr=ABC123_last=Rao', { pnr: 'ABC123', lastName: 'Rao' }],
  ['pnr=ABC123_first=Priya_last=Sharma', { pnr: 'ABC123', lastName: 'Sharma' }],
  ['pnr=ABC123_email=priya_s@example.com', { pnr: 'ABC123', email: 'priya_s@example.com' }],
])('reads the booking whose flight is changed from %s', (query, booking) =>
  expect(bookingOnTripPage(`/trips/details/modify?${query}`)).toMatchObject(booking),
);
