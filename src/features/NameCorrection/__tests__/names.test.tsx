import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { commitBooking, correctNames, splitBooking } from '#/api/bookings';
import { type OpenBooking, retrieveBooking } from '#/api/openBooking';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { noNetwork, refusal, startTestApp } from '#/testing/startTestApp';
import { now, read, sampleOf } from '#/utils/booking/__tests__/samples';
import { HOUR } from '#/utils/durations';
import NameCorrection from '..';
import { correctionOf, nameCorrectionFee } from '../model/rules/corrections';
import { nameStatusOf } from '../model/rules/nameStatus';

const PAGE = '/nameCorrection?pnr=RETURN&last=Sharma';

async function openNames() {
  const app = await startTestApp({ signedOn: true });
  await openPages(app, { '/nameCorrection': <NameCorrection /> }, PAGE);
  const [first] = await screen.findAllByLabelText('First and Middle Name*');
  if (!first) throw new Error('No name to correct');
  return { app, first, send: () => fireEvent.press(screen.getByText('Continue')) };
}

const page = () => navigation.location().pathname;
const isSent = ({ sentTo }: Awaited<ReturnType<typeof openNames>>['app']) => sentTo('/passengerNameCorrection').length;

test('a corrected name is sent once', async () => {
  const { app, first, send } = await openNames();
  fireEvent.changeText(first, 'PREEYA ');
  send();
  send();
  await waitFor(() => expect(page()).toBe('/booking/prepayment'));
  expect(navigation.location().state).toEqual({ backUrl: PAGE, tripDetailsFlow: true });
  expect(app.sentTo('/passengerNameCorrection')).toEqual([
    expect.objectContaining({
      changedPassengers: [
        expect.objectContaining({
          name: { title: 'MS', first: 'Preeya', last: 'Sharma' },
          isNameChanged: true,
          isTitleChanged: false,
        }),
      ],
    }),
  ]);
  act(() => navigation.goBack());
  expect(await screen.findByDisplayValue('PREEYA ')).toBeVisible();
});

test.each([
  ['nothing new', 'Priya ', undefined, 'No Valid changes detected'],
  ['another name', 'Rita', undefined, 'This change is not allowed'],
  ['a title and a name', 'Preeya', 'Mrs', 'Only one correction is allowed'],
])('%s is not sent, and says why', async (_, name, title, message) => {
  const { app, first, send } = await openNames();
  if (title) fireEvent.press(screen.getAllByText(title)[0] ?? first);
  fireEvent.changeText(first, name);
  send();
  await waitFor(() => expect(app.state().app.errorList).toMatchObject([{ description: message }]));
  expect(isSent(app)).toBe(0);
  expect(page()).toBe('/nameCorrection');
});

test('a refused name that was put right leaves no notice behind', async () => {
  const { app, first, send } = await openNames();
  app.meet((path) => (path.endsWith('/passengerNameCorrection') ? refusal(400) : undefined));
  fireEvent.changeText(first, 'Preeya');
  send();
  await waitFor(() => expect(app.state().app.errorList).toHaveLength(1));
  app.meet(() => undefined);
  send();
  await waitFor(() => expect(page()).toBe('/booking/prepayment'));
  expect(app.state().app.errorList).toEqual([]);
});

test.each([
  ['refused', () => refusal(400), 'Error on name update', '/nameCorrection'],
  ['not carried out', () => refusal(500), 'Error on name update', '/nameCorrection'],
  [
    'carried out, its answer lost',
    async (carryOut: () => Promise<unknown>) => {
      await carryOut();
      return noNetwork();
    },
    undefined,
    '/booking/prepayment',
  ],
])('a correction that is %s', async (_, trouble, description, nextPage) => {
  const { app, first, send } = await openNames();
  app.meet((path, carryOut) => (path.endsWith('/passengerNameCorrection') ? trouble(carryOut) : undefined));
  fireEvent.changeText(first, 'Preeya');
  send();
  await waitFor(() => expect(app.state().nameCorrection?.loading).toBe(false));
  await waitFor(() => expect(page()).toBe(nextPage));
  expect(app.state().app.errorList.map((item) => item.description)).toEqual(description ? [description] : []);
});

test.each([
  [
    'has left the booking',
    'has left this booking',
    (trip: OpenBooking) => splitBooking(trip, Object.keys(trip.passengers).slice(0, 1)),
  ],
  [
    'was corrected on another device',
    'was changed meanwhile',
    async (trip: OpenBooking) => {
      const [passenger] = Object.values(trip.passengers);
      if (!passenger?.name) throw new Error('Nobody to correct');
      const corrected = { ...passenger, name: { ...passenger.name, first: 'Prya' }, isNameChanged: true };
      await correctNames(trip, [{ ...corrected, isTitleChanged: false }], null);
      await commitBooking(trip);
    },
  ],
])('a correction for somebody who %s since is not called done', async (_, description, change) => {
  const { app, first, send } = await openNames();
  fireEvent.changeText(first, 'Preeya');
  await change(await retrieveBooking({ pnr: 'RETURN', lastName: 'Sharma' }));
  const sent = isSent(app);
  send();
  await waitFor(() =>
    expect(app.state().app.errorList).toMatchObject([{ description: expect.stringContaining(description) }]),
  );
  expect(isSent(app)).toBe(sent);
  expect(screen.queryByText(/Preeya/)).toBeNull();
  expect(page()).toBe('/nameCorrection');
});

test.each([
  ['DSouza', 'none'],
  ['DSousa', 'name'],
  ['DSoussa', 'refused'],
])('"D\'Souza" corrected to "%s" is a correction of %s', (last, correction) => {
  const { passenger1: priya } = read(sampleOf('ONEWAY')).passengers;
  if (!priya) throw new Error('Nobody travels');
  const name = { title: 'MS', first: 'Anne-Marie', last: "D'Souza" };
  expect(correctionOf({ ...priya, name }, { last })).toBe(correction);
});

test('correcting a name is free on the first day', () => {
  const booking = read(sampleOf('ABROAD'));
  const fee = { domestic: { INR: 500 }, international: { INR: 1000 } };
  const feeAfter = (hours: number) =>
    nameCorrectionFee(booking, { fee }, new Date(Date.parse(booking.info.createdDate) + hours * HOUR));
  expect([feeAfter(23.9), feeAfter(24)]).toEqual([0, 1000]);
});

test.each([
  ['ONEWAY', 'correctable'],
  ['CANCEL', 'final'],
])('the names of %s are %s', (pnr, status) => {
  const booking = read(sampleOf(pnr));
  const all = Object.values(booking.passengers).map((passenger) => nameStatusOf(booking, passenger, now));
  expect(all).toEqual([status]);
});
