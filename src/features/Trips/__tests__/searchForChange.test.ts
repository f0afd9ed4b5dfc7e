import { bookingOf, journeyOf, passengerOf, segmentOf } from '#/utils/booking/__tests__/bookings';
import { searchForChange } from '../ModifyTrip/searchForChange';

test('the flights for a change are for those on the booking, and lead back to its trip', () => {
  const journey = journeyOf([segmentOf('DEL', 'GOI', '2024-03-10T06:00:00', '2024-03-10T08:40:00')]);
  const booking = bookingOf({
    recordLocator: 'ABC123',
    passengers: [passengerOf('anna'), passengerOf('ben', { passengerTypeCode: 'CHD' })],
    journeys: [journey],
  });
  expect(searchForChange(booking, journey)).toMatch(
    /^\/search\?from=DEL&to=GOI&tripType=1&departure=2024-03-10&adult=1&child=1&srCitizen=0&infant=0&flow=rebook&currency=INR&category=0&currency=INR&redirectTo=\/trips\/details\/modify\?pnr=ABC123/,
  );
});
