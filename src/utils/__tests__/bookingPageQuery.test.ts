import { read, sampleOf } from '#/utils/booking/__tests__/samples';
import { bookingOnTripPage, bookingPageQuery, lookupOf, readBookingPageQuery, tripPageOf } from '../bookingPageQuery';
import { mapValues } from '../mapValues';
import { queryParams } from '../queryParams';

describe('the booking in an address', () => {
  it.each([
    ['key=booking_%2B1', { key: 'booking_+1', pnr: '' }],
    ['pnr=ABC123&email=priya%2Bsons%40example.com', { pnr: 'ABC123', email: 'priya+sons@example.com' }],
    ['pnr=ABC123&last=Rao%20%26%20Sons', { pnr: 'ABC123', lastName: 'Rao & Sons' }],
  ])('is the one that was written there: %s', (query, booking) => {
    expect(bookingPageQuery(booking)).toBe(query);
    expect(readBookingPageQuery(`?${query}`)).toMatchObject(booking);
  });

  it.each([
    ['pnr=ABC123_last=Rao', { pnr: 'ABC123', lastName: 'Rao' }],
    ['pnr=ABC123_first=Priya_last=Sharma', { pnr: 'ABC123', lastName: 'Sharma' }],
    ['pnr=ABC123_email=priya_s@example.com', { pnr: 'ABC123', email: 'priya_s@example.com' }],
  ])('is found on the way back from the results: %s', (query, booking) =>
    expect(bookingOnTripPage(`/trips/details/modify?${query}`)).toMatchObject(booking),
  );

  it('keeps a name with an "&" on the way to the results and back', () => {
    const booking = { pnr: 'ABC123', lastName: 'Rao & Sons' };
    const { redirectTo } = queryParams(`?flow=rebook&redirectTo=${tripPageOf(booking)}`);
    expect(bookingOnTripPage(redirectTo)).toMatchObject(booking);
  });
});

it.each([
  ['the last name of its contact', 'Sharma', 'Rao', { lastName: 'Sharma' }],
  ['that of whoever travels', '', 'Rao', { lastName: 'Rao' }],
  ['the e-mail address, where nobody has one', '', '', { email: 'priya.sharma@example.com' }],
])('a booking is found again by %s', (_, holder, traveller, found) => {
  const booking = read(sampleOf('RETURN'));
  const named = (last: string) => ({ title: 'MS', first: 'Priya', last });
  const contacts = { P: booking.contacts.P && { ...booking.contacts.P, name: named(holder) } };
  // The first traveller may have left for a booking of their own.
  const { passenger1, ...others } = booking.passengers;
  const passengers = mapValues(others, (passenger) => ({ ...passenger, name: named(traveller) }));
  expect(lookupOf({ ...booking, contacts, passengers })).toEqual({ pnr: 'RETURN', ...found });
});
