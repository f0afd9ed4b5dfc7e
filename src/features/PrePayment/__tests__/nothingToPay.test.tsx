import { fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { deleteSsr, removeSeat } from '#/api/addons';
import { changeFlights } from '#/api/bookings';
import { type OpenBooking, retrieveBooking } from '#/api/openBooking';
import { committedNote } from '#/features/Addons/model/notes';
import { readCommitted } from '#/features/Addons/model/rules/committed';
import { openPages } from '#/testing/openPages';
import { answer, refusal, startTestApp } from '#/testing/startTestApp';
import type { Committed } from '#/types/addons';
import type { Booking, Segment } from '#/types/booking';
import { segmentsOf } from '#/utils/booking/segments';
import { DAY } from '#/utils/durations';
import { mapValues } from '#/utils/mapValues';
import { faresOf } from '../../../../backend/domain/fares';
import { journeysOn } from '../../../../backend/domain/journeys';
import PrePayment from '..';
import { buySeat, isAt } from './openPayment';

/** On a page whose press leads to the payment. */
async function open(pnr: string) {
  jest.useFakeTimers();
  const app = await startTestApp({ signedOn: true });
  const { go } = await openPages(app, { '/booking/prepayment': <PrePayment /> }, '/trips/details');
  const data = await retrieveBooking({ pnr, lastName: 'Sharma' });
  return { ...app, go, data, openPayment: () => go('/booking/prepayment') };
}

it('tells whoever gets money back for a change, and shows the trip then', async () => {
  const { data, openPayment } = await open('EXTRAS');
  const [bag] = segmentsOf(data).flatMap(({ passengerSegment }) =>
    Object.values(passengerSegment).flatMap(({ ssrs }) => ssrs),
  );
  await deleteSsr(data, { ssrKey: bag?.ssrKey ?? '', ssrCode: bag?.ssrCode ?? '' });

  await openPayment();
  await screen.findByText(/The amount will be refunded/);
  expect(screen.queryByText('Pay')).toBeNull();
  fireEvent.press(screen.getByText('Open Booking'));
  await isAt('/trips/details');
});

it.each([
  ['CANCEL', 'cancelled', 0],
  ['ONHOLD', 'not paid in time', 3],
  ['NONAME', 'not named in time', 3],
])('leads back to %s, which was %s', async (pnr, _, days) => {
  const { openPayment } = await open(pnr);
  jest.setSystemTime(Date.now() + days * DAY);
  await openPayment();
  await isAt('/trips/details');
});

it('asks for what was added meanwhile, in place of confirming it unpaid', async () => {
  const { data, meet, openPayment } = await open('ONEWAY');
  meet((path) => (path.endsWith('/commit/update') ? refusal(500) : undefined));
  await openPayment();
  const again = await screen.findByText('View Details');
  expect(screen.queryByText(/payment is successful/)).toBeNull();
  meet(() => undefined);
  await buySeat(data, 3);
  fireEvent.press(again);
  await screen.findByText('Pay');
  await isAt('/booking/prepayment');
});

it('books what costs nothing for the press that has led here, and for nobody else', async () => {
  const { go, openPayment, sentTo, state } = await open('ONEWAY');
  await openPayment();
  await isAt('/booking/confirmation');
  await go('/trips');
  await go('/booking/prepayment');
  await isAt('/trips/details');
  expect(sentTo('/commit/update')).toHaveLength(1);
  expect(state().app.errorList).toEqual([]);
});

const withoutUnits = ({ addons, seats }: Committed): Committed => ({
  addons,
  seats: seats.map(({ unitKey: _, ...seat }) => seat),
});

it.each([
  ['this', readCommitted],
  ['an earlier', (booking: Booking) => withoutUnits(readCommitted(booking))],
])('books no trip that has lost a paid seat on the way to another one, by a note of %s version', async (_, read) => {
  const { data, openPayment, sentTo } = await open('EXTRAS');
  committedNote.keep(data, read(data));
  const [seat] = segmentsOf(data).flatMap(({ passengerSegment }) =>
    Object.entries(passengerSegment).flatMap(([passengerKey, { seats }]) =>
      seats.map(({ unitKey }) => ({ passengerKey, unitKey })),
    ),
  );
  if (!seat) throw new Error('Nobody has a seat');
  await removeSeat(data, seat);
  await openPayment();
  await screen.findByText(/was not kept/);
  expect(sentTo('/commit/update')).toEqual([]);
});

it('sells to a trip that had lost a paid seat before it was opened, and has its fee still', async () => {
  const { data, openPayment, meet } = await open('EXTRAS');
  const withoutSeats = (booking: Booking): Booking =>
    JSON.parse(JSON.stringify(booking), (key, value) => (key === 'passengerSegment' ? unseat(value) : value));
  const unseat = (passengers: Segment['passengerSegment']) =>
    mapValues(passengers, (passenger) => ({ ...passenger, seats: [] }));
  const trip = withoutSeats(data);
  committedNote.keep(trip, readCommitted(trip));
  meet(async (path, carryOut) => {
    if (!path.endsWith('/getCurrent')) return undefined;
    const { data: booking } = await (await carryOut()).json();
    return answer({ data: withoutSeats({ ...booking, breakdown: { ...booking.breakdown, balanceDue: 500 } }) });
  });
  await openPayment();
  expect(await screen.findByText('Pay')).toBeVisible();
});

/** Chooses the first flight of the day after, at its cheapest fare. */
async function moveFlight(trip: OpenBooking) {
  const { origin = '', destination = '', departure = '' } = trip.journeys[0]?.designator ?? {};
  const [journey] = journeysOn(origin, destination, dayjs(departure).add(1, 'day').format('YYYY-MM-DD'));
  if (!journey) throw new Error('No flight');
  const passengerTypes = Object.values(trip.passengers).map(({ passengerTypeCode }) => passengerTypeCode);
  const [fare] = faresOf(journey, { passengerTypes, currency: 'INR', today: dayjs().format('YYYY-MM-DD') });
  await changeFlights(trip, {
    flow: 'rebook',
    origin,
    destination,
    journeys: trip.journeys.map(({ designator }) => designator),
    continueBtnClk: true,
    credentials: null,
    passengers: { types: passengerTypes.map((type) => ({ type, count: 1 })) },
    keys: [{ journeyKey: journey.journeyKey, fareAvailabilityKey: fare?.fareAvailabilityKey ?? '' }],
    currencyCode: 'INR',
    infantCount: 0,
    fareLockSelected: false,
  });
}

it('books no change of flights that nobody has confirmed', async () => {
  const { data, go, meet, sentTo, state } = await open('ONEWAY');
  await moveFlight(data);
  // A flight that costs as much as the old one.
  meet(async (path, carryOut) => {
    if (!path.endsWith('/getCurrent')) return undefined;
    const { data: booking } = await (await carryOut()).json();
    return answer({ data: { ...booking, breakdown: { ...booking.breakdown, balanceDue: 0 } } });
  });
  await go('/trips');
  await go('/booking/prepayment');
  await isAt('/trips/details');
  expect(state().app.errorList).toMatchObject([{ title: 'Your new flights were not kept' }]);
  expect(sentTo('/commit/update')).toEqual([]);
});
