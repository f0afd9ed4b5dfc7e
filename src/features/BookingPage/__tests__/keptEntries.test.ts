import { retrieveBooking } from '#/api/openBooking';
import { storageUtils } from '#/utils/storageUtils';
import * as actions from '../model/actions';
import { selectContactForm } from '../model/rules/contactForm';
import { selectInfantForms } from '../model/rules/infantForms';
import { startBooking } from './startBooking';

type App = Awaited<ReturnType<typeof startBooking>>;

const family = { types: ['ADT', 'ADT', 'CHD'], infants: 1 } as const;

const namesOf = (app: App) =>
  Object.values(app.booking().passengers).map(({ name, infant }) => [name?.first, infant?.name?.first]);

/** A family with its child; the infant flies with the second adult. */
async function startFamily() {
  const app = await startBooking(family);
  app.dispatch(actions.updatePassengerContactDetailsLocally({ first: 'Anita', emailAddress: 'anita@example.com' }));
  await app.name('passenger1', { first: 'Anita' });
  await app.name('passenger2', { first: 'Vikram' });
  await app.name('passenger3', { first: 'Mira' });
  const [infant] = selectInfantForms(app.state());
  if (!infant) throw new Error('The infant is missing');
  const veer = { ...infant, first: 'Veer', last: 'Rao', dateOfBirth: '2023-08-01', assignedTo: 'passenger2' };
  app.dispatch(actions.updateInfantList([veer]));
  app.dispatch(actions.commitInfantList());
  await app.settled();
  return app;
}

const everybody = [
  ['Anita', undefined],
  ['Vikram', 'Veer'],
  ['Mira', undefined],
];

it('books a family on other flights as it was, also after a look at those for fewer travellers', async () => {
  const app = await startFamily();
  expect(namesOf(app)).toEqual(everybody);
  await app.open({ isRoundTrip: true });
  expect(namesOf(app)).toEqual(everybody);
  expect(selectContactForm(app.state())).toMatchObject({ first: 'Anita', emailAddress: 'anita@example.com' });

  await app.open({ types: ['ADT'], infants: 0 });
  expect(namesOf(app)).toEqual([['Anita', undefined]]);
  await app.open();
  expect(namesOf(app)).toEqual(everybody);
});

it('asks for a look at what was not saved, and at what other flights ask for', async () => {
  const app = await startFamily();
  app.dispatch(actions.enterTraveller({ passengerKey: 'passenger1', entries: { first: 'Ani' } }));
  await app.open();
  expect(namesOf(app).map(([first]) => first)).toEqual([undefined, 'Vikram', 'Mira']);
  expect(app.state().booking.travellerEntries).toEqual({ passenger1: expect.objectContaining({ first: 'Ani' }) });

  await app.open({ to: 'BKK' });
  expect(namesOf(app).map(([first]) => first)).toEqual([undefined, undefined, undefined]);
  expect(app.state().booking.travellerEntries.passenger2).toMatchObject({ first: 'Vikram' });
  expect(app.state().booking.travellerEntries.passenger2).not.toHaveProperty('expirationDate');
  expect(selectInfantForms(app.state())).toMatchObject([{ first: 'Veer', assignedTo: 'passenger2' }]);

  storageUtils.forgetTypedEntries();
  await app.open();
  expect(app.state().booking.travellerEntries).toEqual({});
});

it('names the travellers of a held fare again after a look at the trip, and nobody else', async () => {
  const app = await startBooking();
  await app.name('passenger1', { first: 'Vikram' });
  const openHeld = () => app.comeFrom(() => retrieveBooking({ pnr: 'NONAME', lastName: 'Sharma' }));
  await openHeld();
  await app.name('passenger1', { first: 'Anita' });
  const named = namesOf(app);
  expect(named[0]).toEqual(['Anita', undefined]);
  await openHeld();
  expect(namesOf(app)).toEqual(named);
  await app.open();
  expect(namesOf(app)).toEqual([['Vikram', undefined]]);
});
