import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { assignSeat, readAllSeatMaps } from '#/api/addons';
import { addInfant, commitBooking } from '#/api/bookings';
import { retrieveBooking } from '#/api/openBooking';
import { AT_EXIT, INFANTS_IN_A_ROW, isEmergencySeat, rowOf } from '#/features/Addons/model/rules/seats/exitRow';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { noNetwork, refusal, startTestApp } from '#/testing/startTestApp';
import type { SeatUnit } from '#/types/seatMap';
import { setDeviceZone } from '#/utils/__tests__/deviceZone';
import Trips from '..';
import { newInfantRequest } from '../Infants/infantEntries';
import { addUpdateInfantList } from '../model/actions';

const tara = { title: 'MS', first: 'Tara', last: 'Sharma', dateOfBirth: '2026-03-05', assignedTo: 'passenger1' };
const mira = { ...tara, first: 'Mira', assignedTo: 'passenger2' };

async function openInfants(pnr = 'RETURN') {
  const app = await startTestApp({ signedOn: true });
  await openPages(app, { '/trips/*': <Trips /> }, `/trips/details/addremoveinfant?pnr=${pnr}&last=Sharma`);
  await screen.findByText('Infant 1');
  const isIdle = () => waitFor(() => expect(app.state().trips.loading.infants).toBe(false));
  const infants = () =>
    Object.values(app.state().trips.bookingByPNR.passengers ?? {}).flatMap(({ infant }) => infant?.name?.first ?? []);
  const change = async (changes: Parameters<typeof addUpdateInfantList>[0]) => {
    act(() => {
      app.dispatch(addUpdateInfantList(changes));
      app.dispatch(addUpdateInfantList(changes));
    });
    await isIdle();
  };
  return { app, change, infants };
}

const page = () => navigation.location().pathname;

test('an infant is paid for, also after a step back', async () => {
  const { app, change, infants } = await openInfants();
  await change({ added: [tara], removed: [] });
  await waitFor(() => expect(page()).toBe('/booking/prepayment'));
  expect(app.sentTo('/infant/add')).toHaveLength(1);

  act(() => navigation.backTo('/trips/details/addremoveinfant?pnr=RETURN&last=Sharma'));
  await screen.findByText('Miss Tara Sharma');
  await change({ added: [], removed: [] });
  await waitFor(() => expect(page()).toBe('/booking/prepayment'));
  expect(app.sentTo('/commit/update')).toHaveLength(1);

  act(() => navigation.backTo('/trips/details/addremoveinfant?pnr=RETURN&last=Sharma'));
  await screen.findByText('Miss Tara Sharma');
  await change({ added: [], removed: ['passenger1'] });
  await waitFor(() => expect(page()).toBe('/trips/details'));
  expect(infants()).toEqual([]);
  expect(app.state().trips.bookingByPNR.breakdown?.balanceDue).toBe(0);
});

test.each([
  ['at an emergency exit takes an infant along', isEmergencySeat, [tara], AT_EXIT],
  [
    'sits with an infant beside another one',
    (seat: SeatUnit) => rowOf(seat.designator) === '20',
    [tara, mira],
    INFANTS_IN_A_ROW,
  ],
] as const)('nobody %s', async (_, isWanted, added, description) => {
  const { app, change, infants } = await openInfants();
  const trip = await retrieveBooking({ pnr: 'RETURN', lastName: 'Sharma' });
  const { data: maps } = await readAllSeatMaps(trip);
  const seats = Object.values(maps[0]?.rows ?? {}).flat();
  const wanted = seats.filter((seat) => seat.availability === 5 && isWanted(seat));
  for (const [place, { assignedTo }] of added.entries())
    await assignSeat(trip, { passengerKey: assignedTo, unitKey: wanted[place]?.unitKey ?? '' });
  await commitBooking(trip);
  await change({ added, removed: [] });
  expect(app.state().app.errorList).toMatchObject([{ description }]);
  expect(infants()).toEqual([]);
});

test('an infant takes no other one’s place that was added on another device', async () => {
  const { app, change, infants } = await openInfants();
  const trip = await retrieveBooking({ pnr: 'RETURN', lastName: 'Sharma' });
  await addInfant(trip, 'passenger1', newInfantRequest({ ...tara, first: 'Veer' }));
  await commitBooking(trip);
  await change({ added: [tara], removed: [] });
  expect(app.state().app.errorList).toMatchObject([{ description: expect.stringContaining('another infant by now') }]);
  expect(infants()).toEqual(['VEER']);
});

test.each([
  ['/infant/add', () => refusal(400), 'Please try again after sometime'],
  ['/infant/add', () => refusal(500), 'Please try again after sometime'],
  ['/commit/update', () => refusal(500), 'Please try again after sometime'],
  ['/retrieveBookingByPNR', noNetwork, 'Please check your Internet connectivity'],
])('%s refused: nothing is changed, and the form stays', async (end, trouble, description) => {
  const { app, change, infants } = await openInfants();
  let requests = 0;
  // The second infant meets it, after the first one was saved.
  app.meet((path) => (path.endsWith(end) && (end !== '/infant/add' || ++requests > 1) ? trouble() : undefined));
  await change({ added: [tara, mira], removed: [] });
  expect(app.state().app.errorList).toMatchObject([{ description }]);
  expect(infants()).toEqual([]);
  expect(page()).toBe('/trips/details/addremoveinfant');
});

test.each(['/infant/add', '/commit/update'])('%s carried out, its answer lost: once is enough', async (end) => {
  const { app, change } = await openInfants();
  app.meet(async (path, carryOut) => {
    if (!path.endsWith(end)) return undefined;
    await carryOut();
    return noNetwork();
  });
  await change({ added: [tara], removed: [] });
  await waitFor(() => expect(page()).toBe('/booking/prepayment'));
  expect(app.sentTo(end)).toHaveLength(1);
  expect(app.state().app.errorList).toEqual([]);
});

test('an infant that was taken off can be entered again under the same name', async () => {
  const { app } = await openInfants('FAMILY');
  fireEvent.press(screen.getByText('Remove Infant'));
  fireEvent.press(screen.getByText('Add Infants'));
  fireEvent(screen.getByLabelText('Travelling With*'), 'select', { nativeEvent: { position: 1 } });
  fireEvent.changeText(screen.getByLabelText('First Name *'), 'Veer');
  fireEvent.changeText(screen.getByLabelText('Last Name *'), 'Sharma');
  expect(screen.getByLabelText('First Name *').props.value).toBe('Veer');
  const firstBirthday = { Day: 1, Month: 1, Year: 12 }; // the list of years begins ten years early
  for (const [part, position] of Object.entries(firstBirthday))
    fireEvent(screen.getByLabelText(part), 'select', { nativeEvent: { position } });
  fireEvent.press(screen.getByText('Master'));
  fireEvent.press(screen.getByText('Continue'));
  await waitFor(() => expect(page()).toBe('/booking/confirmation'));
  const sent = ['delete', 'add', 'update'].map((change) => app.sentTo(`/infant/${change}`).length);
  expect(sent).toEqual([0, 0, 1]);
  expect(app.state().app.errorList).toEqual([]);
});

test('an infant that was booked without a name gets one, and no second place', async () => {
  const { app, change } = await openInfants('FAMILY');
  app.meet(async (path, carryOut) => {
    if (!path.endsWith('/retrieveBookingByPNR')) return undefined;
    return new Response((await (await carryOut()).text()).replace(/"name":{[^}]*"first":"Veer"[^}]*}/g, '"name":null'));
  });
  await change({ added: [tara], removed: [] });
  await waitFor(() => expect(page()).toBe('/booking/confirmation'));
  expect(app.sentTo('/infant/update')).toMatchObject([{ name: { first: 'TARA' } }]);
  expect(app.sentTo('/infant/add')).toEqual([]);
});

test('an infant that was typed is still there after a look at the trip', async () => {
  await openInfants();
  fireEvent.changeText(screen.getByLabelText('First Name *'), 'Tara');
  act(() => navigation.backTo('/trips/details?pnr=RETURN&last=Sharma'));
  fireEvent.press(await screen.findByText('Add/Remove Infant'));
  expect(await screen.findByDisplayValue('Tara')).toBeVisible();
});

test('a flight may have no room for another infant', async () => {
  const { app, change } = await openInfants('NOSEAT');
  await change({ added: [mira], removed: [] });
  expect(app.state().app.errorList).toMatchObject([{ description: 'Infant seat not available' }]);
});

describe.each(['Asia/Tokyo', 'America/New_York'])('on a device in %s', (zone) => {
  setDeviceZone(zone);

  test('an infant is born on the day that was chosen', () => {
    expect(newInfantRequest({ ...tara, dateOfBirth: '2023-03-05' }).dateOfBirth).toBe('2023-03-05T00:00:00.000Z');
  });
});
