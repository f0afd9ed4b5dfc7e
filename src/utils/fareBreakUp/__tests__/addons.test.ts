import type { Booking } from '#/types/booking';
import {
  bookingOf,
  chargeOf,
  fareOf,
  feeOf,
  journeyOf,
  passengerOf,
  segmentOf,
  ssrOf,
} from '#/utils/booking/__tests__/bookings';
import { getAddonsFromBookings } from '#/utils/booking/soldAddons';
import { getFareBreakUp } from '..';

const FEE = 6;
const fares = (productClass: string) => ({ fares: [fareOf(productClass, 0)] });

const flightsWith = (codes: readonly string[], productClass = 'SP') => {
  const held = { anna: { ssrs: codes.map(ssrOf) } };
  return [
    segmentOf('DEL', 'AMD', '2024-03-10T06:00:00', '2024-03-10T07:35:00', { held, ...fares(productClass) }),
    segmentOf('AMD', 'BOM', '2024-03-10T08:30:00', '2024-03-10T09:45:00', { held, ...fares(productClass) }),
  ] as const;
};

/** Anna changes planes in Ahmedabad, holds the add-ons on both flights, and has paid for none of them yet. */
function holding(prices: Readonly<Record<string, number>>, productClass?: string) {
  const flights = flightsWith(Object.keys(prices), productClass);
  const fees = flights.flatMap(({ flightReference }) =>
    Object.entries(prices).map(([code, price]) =>
      feeOf(code, {
        ssrCode: code,
        flightReference,
        createdDate: '2024-03-01T10:05:00',
        serviceCharges: [chargeOf(FEE, price, code)],
      }),
    ),
  );
  return bookingOf({ passengers: [passengerOf('anna', { fees })], journeys: [journeyOf(flights)] });
}

const withFee = (ssrCode: string, code: string, note: string) =>
  bookingOf({
    passengers: [passengerOf('anna', { fees: [feeOf(code, { note, serviceCharges: [chargeOf(FEE, 900)] })] })],
    journeys: [journeyOf(flightsWith([ssrCode]))],
  });

test.each<[string, Booking, [number, string, number][]]>([
  ['baggage is paid once for a journey', holding({ EB05: 1000 }), [[1, 'Excess Baggage 05 KG', 1000]]],
  ['two bags count as two', holding({ XTB2: 1500 }), [[2, 'Additional Bags', 1500]]],
  ['meals are paid on each flight', holding({ VGML: 300 }), [[2, 'Meals', 600]]],
  [
    'drinks are told apart from meals',
    holding({ VGML: 300, BEER: 200 }),
    [
      [2, 'Meals', 600],
      [2, 'Beer (2 Cans)', 400],
    ],
  ],
  ['a test costs its price', holding({ RTPC: 800 }), [[1, 'RTPCR Fee', 800]]],
  ['a test comes free with a TarlaFlex fare', holding({ RTPC: 800 }, 'TF'), [[1, 'RTPCR Fee', 0]]],
  ['a blocked seat is priced by its fee', withFee('EXS1', 'EXSF', 'AB$7$12B$DELBOM'), [[1, 'Extra Seat Fees', 900]]],
  ['so is a free cancellation', withFee('ZXXL', 'ZXSF', 'DEL-BOM'), [[1, 'Zero Cancellation Fee', 900]]],
  ['so is TarlaCredit', withFee('TLCR', 'CRSF', 'DEL'), [[1, 'Tarla Credit', 900]]],
  ['an insurance is listed without being an SSR', withFee('', 'INSR', ''), [[1, 'Travel Assistance', 900]]],
])('%s', (_, booking, rows) => {
  const { journeyAddons, journeyTotalAmount } = getFareBreakUp(booking);
  expect(journeyAddons[0]?.map(({ count, title, value }) => [count, title, value])).toEqual(rows);
  expect(journeyTotalAmount[0].value).toBe(rows.reduce((total, [, , value]) => total + value, 0));
});

test('a combo includes the cheapest meal that is not paid yet', () => {
  const seatMealComboAddonSegments = { 'DEL-AMD': ['anna'] };
  const booking = holding({ VGML: 300, NVML: 250 });
  const { journeyAddons } = getFareBreakUp(booking, {
    selectedSeats: {},
    selectedSSRs: getAddonsFromBookings(booking),
    selectedSSRsHotMeals: {},
    seatMealComboAddonSegments,
  });
  expect(journeyAddons[0]).toMatchObject([{ title: 'Meals', count: 4, value: 850 }]);
});

test('drinks stay out of the sum of the add-ons', () => {
  expect(getFareBreakUp(holding({ VGML: 300, BEER: 200 })).addonsTotal).toBe(600);
});

test('what the booking asks for free tests comes off its totals', () => {
  const booking = holding({ RTPC: 800 }, 'TF');
  const breakdown = { ...booking.breakdown, totalAmount: 5800, balanceDue: 5800, authorizedBalanceDue: 5800 };
  expect(getFareBreakUp({ ...booking, breakdown })).toMatchObject({ totalAmount: 5000, amountToPay: 5000 });
});
