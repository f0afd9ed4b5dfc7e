import type { AdjacentSeatHold, EmptySeatFare } from '#/types/addonRequests';
import type { AvailableSsrTable, SsrOffer } from '#/types/addons';
import type { Booking } from '#/types/booking';
import type { ByKey } from '#/types/byKey';
import type { SegmentSeatMap } from '#/types/seatMap';
import { samples } from '#/utils/booking/__tests__/samples';
import { getSeatMealComboData } from '#/utils/booking/bundles';
import { getAddonsFromBookingsInAddonsPage, getAddonsLeglevelFromBookings } from '#/utils/booking/soldAddons';
import { getAdjSeatDataFromBooking, getSeatDataFromBookingObject } from '#/utils/booking/soldSeats';
import { GOVT, LTC } from '#/utils/booking/specialFares';
import { getSplitData } from '#/utils/booking/splitData';
import { createBackend } from '..';
import { removeSeat } from '../domain/addons';
import { isFree } from '../domain/seatMaps';
import { book, choices, search, visit } from './visit';

const now = () => new Date('2024-03-05T06:00:00Z');
const anna = 'passenger1';
const ben = 'passenger2';

const allOffers = (table: ByKey<{ readonly ssrs: readonly SsrOffer[] }> = {}) =>
  Object.values(table).flatMap(({ ssrs }) => ssrs);

/** A new booking from Delhi to Mumbai, with what is offered for it. */
async function startBooking(specialCategory?: string) {
  const visitor = await visit(createBackend({ now }));
  const { data: found } = await search(visitor, { specialCategory });
  await book(visitor, choices(found).slice(0, 1), 1, { specialCategory });

  const send = <T>(method: string, path: string, body?: object) =>
    visitor.request<T>(method, `/api/v1/booking${path}`, body);
  const read = async () => (await send<{ data: Booking }>('GET', '/getCurrent')).data;
  const offers = await send<AvailableSsrTable>('POST', '/ssrsForBooking', { currencyCode: 'INR' });
  const { data: seatMaps } = await send<{ data: readonly SegmentSeatMap[] }>('GET', '/allSeatMaps');
  const { totalAmount: fare } = (await read()).breakdown;

  const onSale = [
    ...allOffers(offers.baggage),
    ...allOffers(offers.prevo),
    ...allOffers(offers.seatMealCombo),
    ...allOffers(offers.meals),
    ...allOffers(offers.tarlaMaxSSRs?.seats),
    ...allOffers(offers.tarlaMaxSSRs?.priorityCheckIn),
    ...allOffers(offers.journey),
  ];
  const orderOf = (ssrCode: string, passengerKey = anna) => ({
    ssrCode,
    ssrKey: onSale.find((offer) => offer.ssrCode === ssrCode)?.passengersAvailability[passengerKey]?.ssrKey,
  });
  /** An open seat of a price group. */
  const seatIn = (group: number) =>
    Object.values(seatMaps[0]?.rows ?? {})
      .flat()
      .find((seat) => seat.group === group && seat.availability === 5);

  return {
    send,
    read,
    orderOf,
    seatIn,
    add: (...keys: readonly object[]) => send('POST', '/addSSRBulk', { keys, pnr: null }),
    assign: (group: number) => send('POST', `/seat/assign?passengerKey=${anna}&unitKey=${seatIn(group)?.unitKey}`),
    giveBack: (group: number) => send('DELETE', `/seat/remove?passengerKey=${anna}&unitKey=${seatIn(group)?.unitKey}`),
    /** Beside the fare. The app makes the same of the booking. */
    extras: async () => {
      const booking = await read();
      const { totalAmount } = getSplitData(booking, {
        selectedSeats: getSeatDataFromBookingObject(booking),
        selectedSSRs: getAddonsFromBookingsInAddonsPage(booking),
        selectedSSRsHotMeals: getAddonsLeglevelFromBookings(booking, offers),
        seatMealComboAddonSegments: getSeatMealComboData(booking),
      });
      expect(booking.breakdown.totalAmount).toBe(totalAmount);
      return totalAmount - fare;
    },
  };
}

test('what is added, changed and taken back is what the next booking holds, at its price', async () => {
  const { add, assign, giveBack, send, orderOf, read, extras } = await startBooking();
  await add(orderOf('PCBF'), orderOf('VGML'), orderOf('VGML'), orderOf('SAMT', ben));
  await assign(2);
  expect(await extras()).toBe(499 + 2 * 400 + 200 + 400);

  expect(await assign(3)).toMatchObject({ status: 400 }); // nobody has two seats
  await giveBack(2);
  await assign(3);
  await send('DELETE', '/deleteSSR', orderOf('VGML'));
  expect(await extras()).toBe(499 + 400 + 200 + 250);

  const { passengerSegment } = (await read()).journeys[0]?.segments[0] ?? {};
  expect(passengerSegment?.[anna]?.ssrs.map(({ ssrCode }) => ssrCode)).toEqual(['PCBF', 'VGML']);
  expect(passengerSegment?.[ben]).toMatchObject({ seats: [], ssrs: [orderOf('SAMT', ben)] });
});

test('who swap their seats have to give them back first: nobody else is there before them', () => {
  const taken = samples.flatMap((sample) => {
    const unseated = sample.seats.reduce(removeSeat, sample);
    return sample.seats.filter(({ unitKey }) => !isFree(unseated, unitKey));
  });
  expect(taken).toEqual([]);
});

test('a Seat + Meal Combo pays for the seat and the cheapest meal', async () => {
  const { add, assign, send, orderOf, extras } = await startBooking();
  await assign(2);
  await add(orderOf('STML'), orderOf('NVML'), orderOf('VGML'));
  expect(await extras()).toBe(649 + 450);
  await add(orderOf('SAMT'));
  expect(await extras()).toBe(649 + 450 + 200);
  await send('DELETE', '/deleteSSR', orderOf('STML'));
  expect(await extras()).toBe(400 + 450 + 400 + 200);
});

test('a TarlaMax seat brings its services and its meal', async () => {
  const { add, assign, orderOf, extras } = await startBooking();
  await assign(1);
  await add(orderOf('MAXP'), orderOf('PRCK'), orderOf('VMAX'));
  expect(await extras()).toBe(1100);
});

it.each([
  ['leave travel', LTC, [1100, 0, 0, 4500, 4999]],
  ['government employees', GOVT, [660, 0, 2250, 9000, 9249.5]],
])('takes the fare for %s at its word', async (_, category, totals) => {
  const { add, assign, giveBack, orderOf, extras } = await startBooking(category);
  const steps = [
    () => assign(1),
    () => giveBack(1).then(() => assign(2)),
    () => add(orderOf('EB05')),
    () => add(orderOf('EB15')),
    () => add(orderOf('PCBF')),
  ];
  const paid: number[] = [];
  for (const step of steps) {
    await step();
    paid.push(await extras());
  }
  expect(paid).toEqual(totals);
});

test('insures whoever is of age', async () => {
  const { add, send, read, extras } = await startBooking();
  const traveller = { paxKey: anna, passengerTypeCode: 'ADT', age: 34 };
  const infant = { paxKey: anna, passengerTypeCode: 'INF', age: 0, ageInDays: 200 };
  const elder = { paxKey: ben, passengerTypeCode: 'ADT', age: 71 };
  await add({ ssrCode: 'INSR', travellersDobList: [traveller, infant, elder] });
  expect(await extras()).toBe(2 * 249);

  const fees = (await read()).passengers[anna]?.fees ?? [];
  await send('DELETE', '/insuranceFee', { passengerFeeKeys: fees.map(({ passengerFeeKey }) => passengerFeeKey) });
  expect(await extras()).toBe(0);
});

test('charges for the seats that a hold keeps empty beside a passenger, and for no others', async () => {
  const { add, send, read, orderOf, seatIn, extras } = await startBooking();
  const [journey] = (await read()).journeys;
  const { identifier = '' } = journey?.segments[0]?.identifier ?? {};
  const { data: fare } = await send<{ data: EmptySeatFare }>('POST', '/seat/getEmptySeatFare', {
    DepatureStation: 'DEL',
    ArrivalStation: 'BOM',
    Flightnumber: identifier,
  });
  const seats = [seatIn(2)?.designator];
  const passangerKeys = { [journey?.journeyKey ?? '']: { [anna]: { seats, TXNID: fare.TXNID } } };
  expect(await send('POST', '/adjacentSeats', { passangerKeys })).toHaveProperty('status', 400);

  const hold = () =>
    send<{ CreateHoldBookingsResponse: AdjacentSeatHold[] }>('POST', '/seat/createHoldBooking', {
      CreateHoldBookings: [{ TXNID: fare.TXNID, SeatNo: seats }],
    });
  const { CreateHoldBookingsResponse } = await hold();
  expect((await hold()).CreateHoldBookingsResponse).toEqual(CreateHoldBookingsResponse);
  const { PseudoPNR, TXNID, Status } = CreateHoldBookingsResponse[0] ?? {};
  expect(Status).toBe(1);
  await add({ ...orderOf('EXS1'), note: `${PseudoPNR}$${TXNID}` });
  await send('POST', '/adjacentSeats', { passangerKeys });

  const totalAmount = fare.TotalDiscountedFare;
  expect(await extras()).toBe(totalAmount);
  const held = Object.values(getAdjSeatDataFromBooking(await read()))[0];
  expect(held).toEqual({ [anna]: { seats, TXNID, PseudoPNR, totalAmount, isPaid: false } });

  await send('DELETE', '/deleteAdjacentSeats', { paxKeys: [{ passengerKey: anna, route: 'DELBOM' }] });
  expect(await extras()).toBe(0);
});

test('refuses what is not on sale, and adds nothing of such an order', async () => {
  const { add, send, orderOf, seatIn, extras } = await startBooking();
  const taken = await send('POST', `/seat/assign?passengerKey=${ben}&unitKey=${seatIn(2)?.unitKey}`);
  expect(taken).toEqual({});
  const refused = [
    await add(orderOf('VGML'), { ssrCode: 'VGML', ssrKey: 'unknown' }),
    await add(orderOf('PCBF'), orderOf('PCBF')),
    await send('POST', `/seat/assign?passengerKey=${anna}&unitKey=${seatIn(2)?.unitKey}`),
    await send('DELETE', '/deleteSSR', orderOf('VGML')),
  ];
  expect(refused).toMatchObject([{ status: 400 }, { status: 400 }, { status: 400 }, { status: 404 }]);
  expect(await extras()).toBe(400);
});
