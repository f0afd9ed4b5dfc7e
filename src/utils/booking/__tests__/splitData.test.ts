/*
 * Checks what getSplitData makes of a booking and the choices a customer has made on top of it:
 * the total, the amount still to pay and the split by kind of payment. Bookings come either from
 * recorded samples, whose own balance is the expected result, or from small builders with round
 * prices, so that each expected number can be worked out by hand. Selections are read back from a
 * booking by the same helpers that the add-ons page uses, which lets one booking supply the
 * choices for another.
 */
import type { InsuranceState } from '#/types/addons';
import type { Booking } from '#/types/booking';
import { isHeldWithoutNames } from '../fareHold';
import { getAddonsFromBookingsInAddonsPage, getAddonsLeglevelFromBookings } from '../soldAddons';
import { getSeatDataFromBookingObject } from '../soldSeats';
import { getSplitData, type SplitChoices } from '../splitData';
import { bookingOf, chargeOf, feeOf, journeyOf, passengerOf, paymentOf, segmentOf, ssrOf } from './bookings';
import { read, samples } from './samples';

const offers = { wheelChair: {} };

/** The selections as the add-ons page takes them from a booking. */
const chosenIn = (booking: Booking) => ({
  selectedSeats: getSeatDataFromBookingObject(booking),
  selectedSSRs: getAddonsFromBookingsInAddonsPage(booking),
  selectedSSRsHotMeals: getAddonsLeglevelFromBookings(booking, offers),
});

/**
 * Later spreads win, so a test can replace one selection and keep the others as the booking has
 * them.
 */
const priceSelections = (booking: Booking, choices: SplitChoices = {}) =>
  getSplitData(booking, { ...chosenIn(booking), ...choices });

test.each(samples.map((reservation) => [reservation.recordLocator, reservation] as const))(
  'the selections of %s cost what the backend asks for',
  (_, reservation) => {
    // Each sample runs a second time without its payments, so that a reservation that is already
    // settled is also tried with money owing.
    for (const booking of [read(reservation), read({ ...reservation, payments: [] })]) {
      expect(priceSelections(booking).amountToPay).toBe(booking.breakdown.balanceDue);
      // Leaving out the selections must give the same amount as handing in exactly what is booked.
      expect(getSplitData(booking).amountToPay).toBe(booking.breakdown.balanceDue);
    }
  },
);

/** Anna's booking of ₹ 5,000 for a trip with a change of planes, with or without some add-ons. */
function bookingWith(prices: Readonly<Record<string, number>>, isPaid = true) {
  // Both flights share this list, so a code sold once per journey still appears on each segment,
  // as the backend lists it.
  const held = { anna: { ssrs: Object.keys(prices).map(ssrOf) } };
  const toAhmedabad = segmentOf('DEL', 'AMD', '2024-03-10T06:00:00', '2024-03-10T07:35:00', { held });
  const toMumbai = segmentOf('AMD', 'BOM', '2024-03-10T08:30:00', '2024-03-10T09:45:00', { held });
  // One fee for each code on each flight: two prices make four fees. The paid and the unpaid
  // variant differ only in the fee's creation time, 10:00 against 10:05.
  const fees = [toAhmedabad, toMumbai].flatMap(({ flightReference }) =>
    Object.entries(prices).map(([code, price]) =>
      feeOf(code, {
        ssrCode: code,
        flightReference,
        createdDate: isPaid ? '2024-03-01T10:00:00' : '2024-03-01T10:05:00',
        serviceCharges: [chargeOf(6, price, code)],
      }),
    ),
  );
  // The total stays 5000 whatever add-ons are passed in, so any distance from 5000 in a result
  // comes from the selections.
  const breakdown = { totalAmount: 5000, balanceDue: 5000 };
  // Both segments belong to one journey, which is what makes baggage count once here.
  return bookingOf({
    breakdown,
    passengers: [passengerOf('anna', { fees })],
    journeys: [journeyOf([toAhmedabad, toMumbai])],
  });
}

test('chosen add-ons raise the total by their price: baggage once for a journey, meals on each flight', () => {
  const chosen = chosenIn(bookingWith({ EB05: 1000, VGML: 300 }));
  // 5000 + 1000 for the bag + 2 × 300 for a meal on each of the two flights = 6600.
  expect(getSplitData(bookingWith({}), chosen)).toMatchObject({ totalAmount: 6600, amountToPay: 6600 });
});

test('a fare that is to be held costs its hold alone, whoever of the travellers has the fee', () => {
  const holding = passengerOf('ben', { fees: [feeOf('HWSF', { serviceCharges: [chargeOf(6, 299, 'HWSF')] })] });
  // The fee sits with the second traveller, so looking at the first one alone would miss it. The
  // fare of 5000 stays out of the amount to pay.
  const booking = { ...bookingWith({}), recordLocator: null, passengers: { anna: passengerOf('anna'), ben: holding } };
  expect(getSplitData(booking)).toMatchObject({ amountToPay: 299, isHoldFee: true });
  expect(isHeldWithoutNames(booking)).toBe(true);
});

test('booked add-ons that are given up lower it by what they cost', () => {
  // The other way round: the booking has the add-ons and the selections are empty, so 5000 - 1000
  // - 2 × 300 = 3400.
  expect(getSplitData(bookingWith({ EB05: 1000, VGML: 300 }), chosenIn(bookingWith({}))).totalAmount).toBe(3400);
});

test('the seat and meal combo includes the cheapest meal that is not paid yet', () => {
  // Only the first of the two flights has the combo, so one meal becomes free and not two.
  const seatMealComboAddonSegments = { 'DEL-AMD': ['anna'] };
  const priceFor = (isPaid: boolean) =>
    priceSelections(bookingWith({ VGML: 300, NVML: 250 }, isPaid), { seatMealComboAddonSegments }).totalAmount;
  // Unpaid, the cheaper meal of 250 comes off: 5000 - 250 = 4750. Once both meals are paid nothing
  // is taken off.
  expect([priceFor(false), priceFor(true)]).toEqual([4750, 5000]);
});

// The booked seats cost 900 + 45 = 945 and the new ones 1890. Unpaid seats are replaced: 5000 -
// 945 + 1890 = 5945, or 5000 - 945 = 4055 without new ones. Paid seats give nothing back: 5000 +
// 1890 = 6890, or 5000 unchanged.
test.each([
  ['by what they cost more than those that are booked', '2024-03-01T10:05:00', 5945, 4055],
  ['by their price where those before are paid, and so forfeit', '2024-03-01T10:00:00', 6890, 5000],
])('blocked seats change the total %s', (_, createdDate, withOthers, withNone) => {
  const held = { anna: { ssrs: [ssrOf('EXS1')] } };
  const flight = segmentOf('DEL', 'BOM', '2024-03-10T06:00:00', '2024-03-10T08:00:00', { held });
  const serviceCharges = [chargeOf(6, 900), chargeOf(5, 45)];
  const fees = [feeOf('EXSF', { note: 'ABC123$77$12B$DELBOM', createdDate, serviceCharges })];
  const breakdown = { totalAmount: 5000, balanceDue: 0 };
  const booking = bookingOf({
    breakdown,
    passengers: [passengerOf('anna', { fees })],
    journeys: [journeyOf([flight])],
  });
  const priceWith = (totalAmount?: number) => {
    // Without an amount there is no entry and the map is empty, which means that no seats are
    // blocked any more.
    const entry = totalAmount && { anna: { seats: ['12A'], TXNID: '', PseudoPNR: null, totalAmount } };
    return getSplitData(booking, { emptyAdjacentSeatsMap: entry ? { 'journey-DEL-BOM': entry } : {} }).totalAmount;
  };
  // The first value passes no map at all: a choice that wasn't made leaves the total alone, unlike
  // an empty map.
  expect([getSplitData(booking).totalAmount, priceWith(1890), priceWith()]).toEqual([5000, withOthers, withNone]);
});

test('payments are told apart by how they were made', () => {
  const payments = [
    ['TL', 100],
    ['TL', 50],
    ['VO', 0],
    ['VO', 700],
    ['CF', 30],
    ['JP', 2000],
    ['MC', 10],
  ] as const;
  const booking = bookingOf({ payments: payments.map(([code, amount]) => paymentOf(code, amount)) });
  // Payments of one kind add up: 100 + 50 points, and 2000 + 10 for the two codes that are none of
  // the special kinds. A kind without payments gives 0.
  expect(getSplitData(booking)).toMatchObject({
    loyaltyPointsUsed: 150,
    voucherApplied: 700,
    creditShellUsed: 30,
    giftCardUsed: 0,
    amountPaidByCustomer: 2010,
  });
});

test('the fee of the payment method is added to earlier ones unless it is switched off', () => {
  const paidBefore = passengerOf('anna', { fees: [feeOf('CONV', { serviceCharges: [chargeOf(6, 300)] })] });
  const breakdown = { totalAmount: 1200, balanceDue: 1200, authorizedBalanceDue: 1200 };
  const booking = bookingOf({ breakdown, passengers: [paidBefore], convenienceFeeCodes: ['CONV'] });
  // Left undefined, the switch counts as on; only an explicit false leaves the fee out.
  const split = (showConvenienceFee?: boolean) => getSplitData(booking, { convenienceFee: 150, showConvenienceFee });
  // 1200 + 150 = 1350 is due, while the fee total also holds the 300 charged before: 300 + 150 =
  // 450.
  expect(split()).toMatchObject({ amountToPay: 1350, convenienceAmountPaid: 450 });
  expect(split(false)).toMatchObject({ amountToPay: 1200, convenienceAmountPaid: 300 });
});

test('a fare held without names is paid by its hold fee alone', () => {
  const fees = [feeOf('HWSF', { serviceCharges: [chargeOf(6, 500)] })];
  const breakdown = { totalAmount: 8000, balanceDue: 8000, authorizedBalanceDue: 8000 };
  const held = { passengers: [passengerOf('anna', { fees })], breakdown };
  expect(getSplitData(bookingOf(held)).amountToPay).toBe(500);
  expect(priceSelections(bookingOf(held)).amountToPay).toBe(500);
  // Once the 500 are paid the hold is settled, and the amount to pay becomes the whole balance of
  // 8000.
  expect(getSplitData(bookingOf({ ...held, payments: [paymentOf('FL', 500)] })).amountToPay).toBe(8000);
});

test('a chosen insurance costs its price for everyone who is eligible', () => {
  const insurance: InsuranceState = {
    isAlreadyOpted: false,
    isLocallyOpted: true,
    fee: 199,
    currencyCode: '',
    opt: true,
    addedFee: 0,
    activeOptionId: 1,
    totalPax: 3,
    eligiblePax: 3,
    eligiblePaxKeys: [],
    eligiblePaxBelow_60: 2,
    eligiblePaxBelow_70: 1,
    noOfExtraDays: 3,
    insurancePriceInternational: {
      onwardTrip: { below_60: 400, below_70: 600 },
      roundTrip: { below_60: 700, below_70: 900, extraDayBelow60: 10, extraDayBelow70: 20, slabs: [] },
    },
  };
  const flight = segmentOf('DEL', 'DXB', '2024-03-10T06:00:00', '2024-03-10T08:00:00');
  const domestic = bookingOf({});
  // Only the international flag is replaced; it decides between the flat fee and the prices by
  // age.
  const flags = { ...domestic.flags, isInternational: { booking: true, origin: false, destination: true } };
  // One journey stands for a one-way trip and two for a round trip.
  const trips = [
    domestic,
    ...[1, 2].map((ways) => bookingOf({ flags, journeys: Array(ways).fill(journeyOf([flight])) })),
  ];
  const pricesOf = (opt: boolean) =>
    trips.map((trip) => getSplitData(trip, { selectedInsurance: { ...insurance, opt } }).totalAmount);
  // Domestic: 3 × 199 = 597. One way: 2 × 400 + 600 = 1400. Round trip with three extra days: 2 ×
  // (700 + 3 × 10) + (900 + 3 × 20) = 2420.
  expect(pricesOf(true)).toEqual([597, 1400, 2420]);
  // `isLocallyOpted` is still true here, so `opt` alone decides.
  expect(pricesOf(false)).toEqual([0, 0, 0]);
});
