import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { answer, noNetwork, refusal, startTestApp } from '#/testing/startTestApp';
import Trips from '..';

async function openSplit(pnr: string) {
  const app = await startTestApp({ signedOn: true });
  await openPages(app, { '/trips/*': <Trips /> }, `/trips/details/split?pnr=${pnr}&last=Sharma`);
  await screen.findByText('For new PNR');
  const move = (name: string) => fireEvent.press(screen.getByLabelText(new RegExp(`Add to new booking.*${name}`)));
  const send = () => fireEvent.press(screen.getByText('Continue'));
  const trip = () => app.state().trips.bookingByPNR;
  return { app, move, send, trip };
}

const names = (passengers = {}) =>
  Object.values<{ name: { first: string } | null }>(passengers).map(({ name }) => name?.first);

test('a traveller moves to a booking of their own, and both are paid', async () => {
  const { app, move, send, trip } = await openSplit('FAMILY');
  move('Asha');
  send();
  await screen.findByText('At least one adult needs to be added to the split booking');
  fireEvent.press(screen.getByLabelText(/Add to original booking.*Asha/));
  move('Dev');
  send();
  send();
  const viewNew = await screen.findByText('View New PNR’s Booking');
  expect(names(trip().passengers)).toEqual(['Priya', 'Asha']);
  expect(trip().breakdown?.balanceDue).toBe(0);

  fireEvent.press(viewNew);
  await waitFor(() => expect(names(trip().passengers)).toEqual(['Dev']));
  expect(trip().breakdown?.balanceDue).toBe(0);
  expect(navigation.location().search).toBe(`?pnr=${trip().recordLocator}&last=Sharma`);
  expect(app.sentTo('/booking/split')).toHaveLength(1);
});

test.each([400, 500])('a split refused with %d keeps the choice', async (status) => {
  const { app, move, send, trip } = await openSplit('RETURN');
  app.meet((path) => (path.endsWith('/booking/split') ? refusal(status) : undefined));
  move('Dev');
  send();
  await waitFor(() => expect(app.state().app.errorList).toMatchObject([{ title: 'Split booking failed' }]));
  expect(names(trip().passengers)).toEqual(['Priya', 'Dev']);
  expect(screen.getByLabelText(/Add to original booking.*Dev/)).toBeVisible();
});

test.each(['/trips/details?pnr=RETURN&last=Sharma', '/'])(
  'whoever has left for %s hears of the new PNR',
  async (page) => {
    const { app, move, send } = await openSplit('RETURN');
    app.meet(async (path, carryOut) => {
      if (path.endsWith('/booking/split')) act(() => navigation.backTo(page));
      return carryOut();
    });
    move('Dev');
    send();
    await waitFor(() =>
      expect(app.state().app.errorList).toMatchObject([
        { description: expect.stringMatching(/^Your new PNR is \w{6}$/) },
      ]),
    );
  },
);

test('a split whose answer got lost is known by the trip', async () => {
  const { app, move, send, trip } = await openSplit('RETURN');
  app.meet(async (path, carryOut) => {
    if (!path.endsWith('/booking/split')) return undefined;
    await carryOut();
    return noNetwork();
  });
  move('Dev');
  send();
  await screen.findByText('Split PNR successful!');
  expect(names(trip().passengers)).toEqual(['Priya']);
  expect(app.state().app.errorList).toEqual([]);
});

test('a split that could not be looked up is known by the next try', async () => {
  const { app, move, send, trip } = await openSplit('RETURN');
  app.meet(async (path, carryOut) => {
    if (!path.endsWith('/booking/split')) return undefined;
    await carryOut();
    app.meet(noNetwork);
    return noNetwork();
  });
  move('Dev');
  send();
  await waitFor(() => expect(app.state().app.errorList).toMatchObject([{ id: 'change_unknown' }]));
  app.meet(() => undefined);
  send();
  await screen.findByText('Split PNR successful!');
  expect(names(navigation.location().state.split.passengers)).toEqual(['Dev']);
  expect(names(trip().passengers)).toEqual(['Priya']);
  expect(app.sentTo('/booking/split')).toHaveLength(1);
});

test('friends at the family fare part two by two', async () => {
  const { app, move, send } = await openSplit('FRIEND');
  move('Dev');
  send();
  expect(screen.getByText('This fare type allows for the splitting of up to two passengers.')).toBeVisible();
  expect(app.sentTo('/booking/split')).toHaveLength(0);
  move('Kavya');
  send();
  await screen.findByText('Split PNR successful!');
});

test('the new trip is looked up by those who have left, where the contact has no last name', async () => {
  const { app, move, send } = await openSplit('FRIEND');
  app.meet(async (path, carryOut) => {
    if (!path.endsWith('/booking/split')) return undefined;
    const { data } = await (await carryOut()).json();
    return answer({ data: { recordLocator: data.recordLocator, contacts: { P: { name: { first: 'Priya' } } } } });
  });
  move('Arjun');
  move('Kavya');
  send();
  fireEvent.press(await screen.findByText('View New PNR’s Booking'));
  expect(navigation.location().search).toMatch(/&last=Mehta$/);
});
