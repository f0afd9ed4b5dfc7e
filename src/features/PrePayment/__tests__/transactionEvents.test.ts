import { read, sampleOf } from '#/utils/booking/__tests__/samples';
import { bookingTransaction, flightConversion } from '../transactionEvents';

it.each(['ONEWAY', 'FAMILY', 'EXTRAS', 'ONHOLD'])('reports what %s costs, add-ons and fees once each', (locator) => {
  const booking = read(sampleOf(locator));
  const { transactionTotal, transactionProducts } = bookingTransaction(booking);
  expect(transactionTotal).toBe(booking.breakdown.totalAmount);
  expect(transactionProducts[0]).toMatchObject({ sku: 'Flights', quantity: Object.keys(booking.passengers).length });
});

it('adds the fees where they are not among the services', () => {
  const booking = read(sampleOf('ONEWAY'));
  const { breakdown } = booking;
  const passengerTotals = { ...breakdown.passengerTotals, services: undefined };
  const apart = { ...booking, breakdown: { ...breakdown, passengerTotals } };
  expect(bookingTransaction(apart).transactionTotal).toBe(breakdown.totalAmount);
});

it('counts children and infants apart from adults', () => {
  expect(flightConversion(read(sampleOf('FAMILY')))).toMatchObject({
    trip_type: 'RoundTrip',
    passengers_child: '1',
    passengers_infant_in_lap: '1',
  });
});
