import type { InsuranceState } from '#/types/addons';
import type { Booking, PassengerTypeCode, ServiceCharge } from '#/types/booking';
import { getAddonsFromBookingsInAddonsPage, getAddonsLeglevelFromBookings } from '../soldAddons';
import { getSeatDataFromBookingObject } from '../soldSeats';
import { getSplitData, type SplitChoices } from '../splitData';
import { bookingOf, chargeOf, fareOf, feeOf, journeyOf, passengerOf, paymentOf, segmentOf, ssrOf } from './bookings';
import { read, samples } from './samples';

const offers = { wheelChair: {} };

/** The selections as the add-ons page takes them from a booking. */
const chosenIn = (booking: Booking) => ({
  selectedSeats: getSeatDataFromBookingObject(booking),
  selectedSSRs: getAddonsFromBookingsInAddonsPage(booking),
  selectedSSRsHotMeals: getAddonsLeglevelFromBookings(booking, offers),
});

const priceSelections = (booking: Booking, choices: SplitChoices = {}) =>
  getSplitData(booking, { ...chosenIn(booking), ...choices });

test.each(samples.map((reservation) => [reservation.recordLocator, reservation] as const))(
  'the selections of %s cost what the backend asks for',
  (_, reservation) => {
    for (const booking of [read(reservation), read({ ...reservation, payments: [] })]) {
      expect(priceSelections(booking).amountToPay).toBe(booking.breakdown.balanceDue);
      expect(getSplitData(booking).amountToPay).toBe(booking.breakdown.balanceDue);
    }
  },
);

const fare = (serviceCharges: readonly ServiceCharge[]) =>
  fareOf('TS', 0, {
    passengerFares: (['ADT', 'CHD'] as const).map((passengerType) => ({
      passengerType,
      fareAmount: 0,
      revenueFare: 0,
      serviceCharges,
    })),
  });

const travellers = (types: readonly PassengerTypeCode[]) =>
  types.map((passengerTypeCode, index) => passengerOf(`passenger${index}`, { passengerTypeCode }));

test.each([
  ['two adults', ['ADT', 'ADT'], null, 6600],
  ['an adult and a child, who gets no discount without a code', ['ADT', 'CHD'], null, 6800],
  ['an adult and a child with a discount code', ['ADT', 'CHD'], 'PROMO', 6600],
] as const)('the fares of %s', (_, types, discountCode, total) => {
  const charges = [chargeOf(0, 3000), chargeOf(1, 200, discountCode), chargeOf(5, 500, 'YQ')];
  const flight = segmentOf('DEL', 'BOM', '2024-03-10T06:00:00', '2024-03-10T08:00:00', { fares: [fare(charges)] });
  const booking = bookingOf({ passengers: travellers(types), journeys: [journeyOf([flight])] });
  expect(priceSelections(booking).totalAmount).toBe(total);
});

const free = { fares: [fare([])] };

function holding(codes: readonly string[], prices: Readonly<Record<string, number>>, isPaid = true) {
  const held = { anna: { ssrs: codes.map(ssrOf) } };
  const toAhmedabad = segmentOf('DEL', 'AMD', '2024-03-10T06:00:00', '2024-03-10T07:35:00', { held, ...free });
  const toMumbai = segmentOf('AMD', 'BOM', '2024-03-10T08:30:00', '2024-03-10T09:45:00', { held, ...free });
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
  return bookingOf({ passengers: [passengerOf('anna', { fees })], journeys: [journeyOf([toAhmedabad, toMumbai])] });
}

test('baggage is paid once for a journey with a change of planes, meals on each flight', () => {
  expect(priceSelections(holding(['EB05', 'VGML'], { EB05: 1000, VGML: 300 })).totalAmount).toBe(1600);
});

test('the seat and meal combo includes the cheapest meal that is not paid yet', () => {
  const seatMealComboAddonSegments = { 'DEL-AMD': ['anna'] };
  const [codes, prices] = [['VGML', 'NVML'], { VGML: 300, NVML: 250 }] as const;
  expect(priceSelections(holding(codes, prices, false), { seatMealComboAddonSegments }).totalAmount).toBe(850);
  expect(priceSelections(holding(codes, prices), { seatMealComboAddonSegments }).totalAmount).toBe(1100);
});

test('what the fee of a journey prices is paid once: blocked seats, zero cancellation, TarlaCredit', () => {
  const held = { anna: { ssrs: ['EXS1', 'ZXXL', 'TLCR'].map(ssrOf) } };
  const flight = segmentOf('DEL', 'BOM', '2024-03-10T06:00:00', '2024-03-10T08:00:00', { held, ...free });
  const fees = [
    feeOf('EXSF', { note: 'ABC123$77$12B$DELBOM', serviceCharges: [chargeOf(6, 900), chargeOf(5, 45)] }),
    feeOf('ZXSF', { note: 'DEL-BOM', serviceCharges: [chargeOf(6, 299)] }),
    feeOf('CRSF', { note: 'DEL', serviceCharges: [chargeOf(6, 150)] }),
  ];
  const booking = bookingOf({ passengers: [passengerOf('anna', { fees })], journeys: [journeyOf([flight])] });
  expect(priceSelections(booking)).toMatchObject({ emptyAdjucentSeats: 945, zeroCancellation: 299, totalAmount: 1394 });
  expect(priceSelections(booking, { emptyAdjacentSeats: 1890 }).totalAmount).toBe(2339);
});

test.each([
  ['CONV', null, { convenienceAmountPaid: 500 }],
  ['RVAD', null, { rvadFee: 50 }],
  ['NCF', null, { nameChangeFee: 500 }],
  ['CHGFEE', null, { modificationFeePaid: 500 }],
  ['RTSF', null, { coronaTest: 540 }],
  ['RCXL', null, { cancellationFee: 540 }],
  ['EXS2', null, { otherCharges: 540 }],
  [null, 'WXYZ', { otherCharges: 540 }],
  ['BRBP', null, {}],
  [null, 'VGML', {}],
])('a fee "%s" for "%s" counts under its heading alone', (code, ssrCode, amounts) => {
  const serviceCharges = [chargeOf(6, 500), chargeOf(5, 90), chargeOf(1, 50)];
  const fees = [feeOf('', { code, ssrCode, serviceCharges })];
  const withFee = getSplitData(
    bookingOf({ convenienceFeeCodes: ['CONV'], passengers: [passengerOf('anna', { fees })] }),
  );
  const withoutFee = getSplitData(bookingOf({}));
  expect(withFee).toEqual({ ...withoutFee, ...amounts });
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
  const split = (showConvenienceFee?: boolean) => getSplitData(booking, { convenienceFee: 150, showConvenienceFee });
  expect(split()).toMatchObject({ amountToPay: 1350, convenienceAmountPaid: 450 });
  expect(split(false)).toMatchObject({ amountToPay: 1200, convenienceAmountPaid: 300 });
});

test('a fare held without names is paid by its hold fee alone', () => {
  const fees = [feeOf('HWSF', { serviceCharges: [chargeOf(6, 500)] })];
  const breakdown = { totalAmount: 8000, balanceDue: 8000, authorizedBalanceDue: 8000 };
  const held = { passengers: [passengerOf('anna', { fees })], breakdown };
  expect(getSplitData(bookingOf(held)).amountToPay).toBe(500);
  expect(priceSelections(bookingOf(held)).amountToPay).toBe(500);
  expect(getSplitData(bookingOf({ ...held, payments: [paymentOf('FL', 500)] })).amountToPay).toBe(8000);
});

test('a chosen insurance costs its price for everyone who is eligible', () => {
  const insurance: InsuranceState = {
    isActive: true,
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
  const flags = { ...domestic.flags, isInternational: { booking: true, origin: false, destination: true } };
  const trips = [
    domestic,
    ...[1, 2].map((ways) => bookingOf({ flags, journeys: Array(ways).fill(journeyOf([flight])) })),
  ];
  const pricesOf = (opt: boolean) =>
    trips.map((trip) => getSplitData(trip, { selectedInsurance: { ...insurance, opt } }).insuranceFeePaid);
  expect(pricesOf(true)).toEqual([597, 1400, 2420]);
  expect(pricesOf(false)).toEqual([0, 0, 0]);
});
