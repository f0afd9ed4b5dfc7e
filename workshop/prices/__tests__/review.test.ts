/*
 * Checks the main rows and the GST rows of `getReviewFareBreakUp` on small made-up bookings.
 * `flight` puts charges on a segment, `returnTrip` flies it both ways, and `rowsOf` reduces the
 * result to titles and values that can be compared in one go.
 */
import type { PassengerTypeCode, ServiceCharge } from '#/types/booking';
import { bookingOf, chargeOf, fareOf, journeyOf, passengerOf, segmentOf } from '#/utils/booking/__tests__/bookings';
import { getReviewFareBreakUp } from '../review';

const [FARE, DISCOUNT, FEE, PROMOTION] = [0, 1, 6, 7];

/**
 * The fare amounts stay 0, so the figures that the tests expect can only come from the service
 * charges.
 */
const flight = (from: string, to: string, passengerType: PassengerTypeCode, serviceCharges: readonly ServiceCharge[]) =>
  segmentOf(from, to, '2024-03-10T06:00:00', '2024-03-10T08:00:00', {
    fares: [fareOf('SP', 0, { passengerFares: [{ passengerType, serviceCharges, fareAmount: 0, revenueFare: 0 }] })],
  });

/** There and back, each way with the same charges. */
const returnTrip = (type: PassengerTypeCode, charges: readonly ServiceCharge[], travellers = 1) =>
  bookingOf({
    passengers: Array.from({ length: travellers }, (_, index) =>
      passengerOf(`passenger${index}`, { passengerTypeCode: type }),
    ),
    journeys: [journeyOf([flight('DEL', 'BOM', type, charges)]), journeyOf([flight('BOM', 'DEL', type, charges)])],
  });

/**
 * Rows at 0 are left out, so a case needn't list the convenience fee, which is otherwise present
 * at 0.
 */
const rowsOf = (booking: ReturnType<typeof bookingOf>) =>
  Object.fromEntries(
    getReviewFareBreakUp(booking)
      .mainComponent.filter(({ value }) => value !== 0)
      .map(({ title, value }) => [title, value]),
  );

// The sums, in order: 4000 × 2 travellers × 2 ways = 16000 and 200 × 2 × 2 = 800; (4000 − 500 −
// 200) × 2 = 6600; (2500 − 250) × 2 = 4500; 1000 × 2 = 2000 and 50 × 2 = 100, with the 70 absent.
test.each([
  [
    'fares and taxes of both ways add up, for everybody',
    returnTrip('ADT', [chargeOf(FARE, 4000), chargeOf(FEE, 200, 'PSF')], 2),
    { 'Airline Base Fare': 16_000, 'Passenger Service Fee': 800 },
  ],
  [
    'a discount and a promotion come off the fare once each way',
    returnTrip('ADT', [chargeOf(FARE, 4000), chargeOf(DISCOUNT, 500), chargeOf(PROMOTION, 200, 'PROMO')]),
    { 'Airline Base Fare': 6600 },
  ],
  [
    "a child's discount comes off once each way",
    returnTrip('CHD', [chargeOf(FARE, 2500), chargeOf(DISCOUNT, 250, 'CHDISC')]),
    { 'Airline Base Fare': 4500 },
  ],
  [
    'a fee that no row knows is named after its code, surcharges that are never shown stay out',
    returnTrip('ADT', [chargeOf(FARE, 1000), chargeOf(FEE, 50, 'NEW'), chargeOf(FEE, 70, 'SRG200')]),
    { 'Airline Base Fare': 2000, 'NEW Fee': 100 },
  ],
])('%s', (_, booking, rows) => {
  expect(rowsOf(booking)).toEqual(rows);
});

test('GST is told for each way, and is 0 where there is none', () => {
  const { taxOnwardsComponent, taxReturnComponent } = getReviewFareBreakUp(
    bookingOf({ journeys: [journeyOf([flight('DEL', 'BOM', 'ADT', [chargeOf(FEE, 90, 'CGST')])])] }),
  );
  // The order is CGST, SGST. The second has no charge and is filled in with 0, as are both for the
  // missing way back.
  expect(taxOnwardsComponent.map(({ value }) => value)).toEqual([90, 0]);
  expect(taxReturnComponent.map(({ value }) => value)).toEqual([0, 0]);
});
