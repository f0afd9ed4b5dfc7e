import { changeSsrs } from '#/api/addons';
import { readOpenBooking, retrieveBooking } from '#/api/openBooking';
import { holdUnpaid } from '#/api/payments';
import { authenticateToken, updateMetaInfo, updateUserInfo } from '#/features/App/model/actions';
import { navigation } from '#/platform/navigation';
import { answer, noNetwork, refusal } from '#/testing/startTestApp';
import type { Booking } from '#/types/booking';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { mapValues } from '#/utils/mapValues';
import { storageUtils } from '#/utils/storageUtils';
import { metaInfo } from '../../../../backend/data/metaInfo';
import * as actions from '../model/actions';
import { toggleAssistance } from '../model/rules/assistance';
import { assistanceOf } from '../model/rules/assistanceForm';
import { lacksTravellers } from '../model/rules/bookingStage';
import { checkBooking } from '../model/rules/checkBooking';
import { selectContactForm } from '../model/rules/contactForm';
import { selectGstForm } from '../model/rules/gstForm';
import { selectHasUnsavedInfants, selectInfantForms } from '../model/rules/infantForms';
import { hasUnsavedEntries } from '../model/rules/travellerForm';
import { startBooking } from './startBooking';

beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

type App = Awaited<ReturnType<typeof startBooking>>;

const anita = { first: 'anita', last: 'rao', emailAddress: 'anita@example.com' };

const enterContact = ({ dispatch, state }: App, contact = anita) => {
  const { countryDetails } = state().app.newUser.contactDetails;
  const mobile = { countryDetails, mobileNumberWithoutCC: '9876500000' };
  dispatch(actions.updatePassengerContactDetailsLocally({ ...contact, mobile }));
};

async function goOn({ dispatch, settled, page }: App) {
  dispatch(actions.updateContactDetails());
  const isSettled = settled();
  // The time that the backend is given passes at once.
  for (let second = 0; second < 3; second++) await jest.advanceTimersByTimeAsync(1000);
  await isSettled;
  return page();
}

const messages = ({ state }: App) => state().app.errorList.map(({ description }) => description);

it('leads from one nameless traveller to the next, then to the infants, and on once everybody has a name', async () => {
  const app = await startBooking({ types: ['ADT', 'CHD'], infants: 1 });
  enterContact(app);
  expect(await goOn(app)).toBe('/');
  expect(messages(app)).toEqual(['Please add Passenger Details']);

  await app.name('passenger1', { first: 'anita' });
  expect(app.page()).toBe('/booking/editTraveller?passengerKey=passenger2');
  await app.name('passenger2', { first: 'ANITA', title: 'MR' });
  expect(app.booking().passengers.passenger2?.name).toBeNull();
  await app.name('passenger2', { first: 'mira' });
  expect(app.page()).toBe('/booking/addTraveller');

  const [infant] = selectInfantForms(app.state());
  if (!infant) throw new Error('The infant is missing');
  app.dispatch(actions.updateInfantList([{ ...infant, title: 'MS', first: 'Tara', last: 'Rao' }]));
  app.dispatch(actions.commitInfantList());
  await app.settled();
  expect(app.page()).toBe('/booking');
  expect(app.booking().passengers.passenger1?.infant).toMatchObject({ gender: 2, name: { first: 'Tara' } });
  expect(selectHasUnsavedInfants(app.state())).toBe(false);
  app.dispatch(actions.updateInfantList(selectInfantForms(app.state()).map((one) => ({ ...one, first: 'Mira' }))));
  expect(selectHasUnsavedInfants(app.state())).toBe(true);

  expect(await goOn(app)).toBe('/booking/addons');
  expect(app.booking().contacts.P).toMatchObject({
    name: { first: 'Anita', last: 'Rao' },
    phoneNumbers: [{ number: '919876500000' }],
  });
});

it('leaves whoever goes back while a traveller is saved where they are', async () => {
  const app = await startBooking({ types: ['ADT', 'ADT'] });
  const isSaved = app.name('passenger1', { first: 'Anita' });
  navigation.push('/booking');
  await isSaved;
  expect(app.booking().passengers.passenger1?.name?.first).toBe('Anita');
  expect(app.page()).toBe('/booking');
});

it('leaves whoever opens another form while the infants are saved in it', async () => {
  const app = await startBooking({ infants: 1 });
  await app.name('passenger1', { first: 'Anita' });
  const infants = selectInfantForms(app.state()).map((infant) => ({ ...infant, first: 'Tara', last: 'Rao' }));
  app.dispatch(actions.updateInfantList(infants));
  navigation.push('/booking/infants');
  app.dispatch(actions.commitInfantList());
  navigation.push('/booking/editTraveller');
  await app.settled();
  expect(app.booking().passengers.passenger1?.infant?.name?.first).toBe('Tara');
  expect(app.page()).toBe('/booking/editTraveller');
});

it('says that two travellers have the same name until one of them has another', async () => {
  const app = await startBooking({ types: ['ADT', 'ADT'] });
  await app.name('passenger1', { first: 'Anita' });
  await app.name('passenger2', { first: 'Anita' });
  expect(app.state().app.errorList).toMatchObject([{ id: 'pasengers_same' }]);
  await app.name('passenger2', { first: 'Tara' });
  expect(app.state().app.errorList).toEqual([]);
});

it('keeps what the backend remarks of one traveller while the next is saved', async () => {
  const app = await startBooking({ types: ['ADT', 'ADT'] });
  app.meet(async (path, carryOut) => {
    if (!path.endsWith('/updatePassengerDetails')) return undefined;
    await carryOut();
    return answer({ message: 'The name was shortened' });
  });
  await app.name('passenger1', { first: 'Anita' });
  app.meet(() => undefined);
  await app.name('passenger2', { first: 'Tara' });
  expect(messages(app)).toEqual(['The name was shortened']);
});

it('takes away what was emptied, and the birthday of whoever had the place before', async () => {
  const app = await startBooking({ to: 'BKK' });
  const passport = { number: 'Z1234567', expirationDate: '2030-01-01', dateOfBirth: '1990-03-05' };
  const member = { countryDetails: defaultCountryInfo, mobileNumberWithoutCC: '9876543210' };
  const documents = () => app.booking().passengers.passenger1?.travelDocuments.map(({ number }) => number);
  await app.name('passenger1', { first: 'Tara', ...passport, frequentFlyer: member });
  expect(documents()).toEqual(['919876543210', 'Z1234567']);
  await app.name('passenger1', { number: '', frequentFlyer: { ...member, mobileNumberWithoutCC: '' } });
  expect(documents()).toEqual([]);

  await app.open({ to: 'BOM' });
  const birthday = () => app.booking().passengers.passenger1?.info.dateOfBirth;
  await app.name('passenger1', { first: 'Tara', dateOfBirth: '1990-03-05' });
  expect(birthday()).toContain('1990-03-05');
  await app.name('passenger1', { first: 'Mira' });
  expect(birthday()).toBeNull();
});

it('saves what proves the right to a fare, which has no day of expiry', async () => {
  const app = await startBooking({ specialCategory: 'GE' });
  const proof = { number: 'AB12345', organizationName: 'Railways' };
  await app.name('passenger1', { first: 'Tara', dateOfBirth: '1990-03-05', ...proof });
  expect(app.booking().passengers.passenger1?.travelDocuments).toMatchObject([{ documentTypeCode: 'GVID', ...proof }]);
});

it('tells a name that is saved from a passport that is not', async () => {
  const app = await startBooking({ to: 'BKK' });
  const entries = {
    first: 'Tara',
    last: 'Rao',
    dateOfBirth: '1990-03-05',
    number: 'Z1234567',
    expirationDate: '2030-01-01',
  };
  app.dispatch(actions.enterTraveller({ passengerKey: 'passenger1', entries }));
  app.meet((path) => (path.endsWith('/postPassengerDocuments') ? refusal(400) : undefined));
  await app.name('passenger1', entries);
  const { passenger1 } = app.booking().passengers;
  expect(passenger1?.name?.first).toBe('Tara');
  expect(passenger1 && hasUnsavedEntries(passenger1, app.state().booking.travellerEntries.passenger1)).toBe(true);

  expect(messages(app)).toHaveLength(1);
  app.meet(() => undefined);
  await app.name('passenger1', entries);
  expect(messages(app)).toEqual([]);
});

it('gives an infant back whom the backend refuses to another adult', async () => {
  const app = await startBooking({ types: ['ADT', 'ADT'], infants: 1 });
  const companions = () => Object.values(app.booking().passengers).map(({ infant }) => infant?.name?.first);
  const bring = async (assignedTo: string) => {
    const tara = { first: 'Tara', last: 'Rao', dateOfBirth: '2023-08-01', assignedTo };
    app.dispatch(actions.updateInfantList(selectInfantForms(app.state()).map((infant) => ({ ...infant, ...tara }))));
    app.dispatch(actions.commitInfantList());
    await app.settled();
  };
  await bring('passenger2');
  expect(companions()).toEqual([undefined, 'Tara']);
  let isRefused = false;
  app.meet((path) => {
    if (isRefused || !path.endsWith('/infant/add')) return undefined;
    isRefused = true;
    return refusal(400);
  });
  await bring('passenger1');
  expect(companions()).toEqual([undefined, 'Tara']);
  expect(messages(app)).toEqual([expect.stringContaining('infant information')]);
  await bring('passenger1');
  expect(companions()).toEqual(['Tara', undefined]);
  expect(messages(app)).toEqual([]);
});

it.each([
  ['that is refused', (path: string) => (path.includes('/infant/') ? refusal(400) : undefined), 'infant information'],
  ['without a connection', noNetwork, 'Internet connectivity'],
])('keeps what was entered of an infant %s, and says so', async (_, trouble, notice) => {
  const app = await startBooking({ infants: 1 });
  const infants = selectInfantForms(app.state()).map((infant) => ({ ...infant, first: 'Tara', last: 'Rao' }));
  app.dispatch(actions.updateInfantList(infants));
  app.meet(trouble);
  app.dispatch(actions.commitInfantList());
  await app.settled();
  expect(messages(app)).toEqual([expect.stringContaining(notice)]);
  expect(selectInfantForms(app.state())).toEqual(infants);
});

it('gives no traveller and no contact to another trip that was opened meanwhile', async () => {
  const app = await startBooking();
  await app.name('passenger1', { first: 'Anita' });
  enterContact(app);
  await retrieveBooking({ pnr: 'FAMILY', lastName: 'Sharma' });
  const before = await readOpenBooking();

  await app.name('passenger1', { first: 'Vikram' });
  await goOn(app);
  expect(messages(app)).toEqual([expect.stringContaining('choose your flights again')]);
  expect(await readOpenBooking()).toEqual(before);
});

it('leaves the travellers of a trip that was booked meanwhile as they are', async () => {
  const app = await startBooking();
  await app.name('passenger1', { first: 'Anita' });
  await holdUnpaid(await readOpenBooking(), '', 'GOVT');
  await app.name('passenger1', { first: 'Vikram' });
  expect(messages(app)).toEqual([expect.stringContaining('was booked meanwhile')]);
  expect(app.booking()).toMatchObject({
    recordLocator: expect.any(String),
    passengers: { passenger1: { name: { first: 'Anita' } } },
  });
});

it('gives a wheelchair to the passenger who asks for it, on all flights, and leaves one for a single way as it is', async () => {
  const app = await startBooking({ types: ['ADT', 'ADT'], isRoundTrip: true });
  await app.name('passenger1', { first: 'Anita' });
  await app.name('passenger2', { first: 'Vikram' });
  enterContact(app);
  app.dispatch(updateMetaInfo(metaInfo));
  const { specialAssistanceOptions: options = [] } = metaInfo;
  const ask = async (passengerKey: string, ...codes: string[]) => {
    const before = assistanceOf(app.state().booking, passengerKey, options);
    const selections = options.filter(({ ssrCode }) => codes.includes(ssrCode)).reduce(toggleAssistance, before);
    app.dispatch(actions.setSpecialAssistance({ passengerKey, selections }));
    await goOn(app);
  };
  const held = (passengerKey: string) =>
    app
      .booking()
      .journeys.map(({ segments }) =>
        segments.flatMap(({ passengerSegment }) =>
          (passengerSegment[passengerKey]?.ssrs ?? []).map(({ ssrCode, note }) => `${ssrCode} ${note}`),
        ),
      );
  const wheelchair = 'WCHR Medical Reason;';
  await ask('passenger1', 'WCHR');
  await ask('passenger2', 'WCHR');
  expect([held('passenger1'), held('passenger2')]).toEqual([
    [[wheelchair], [wheelchair]],
    [[wheelchair], [wheelchair]],
  ]);

  const [wayOut] = app.booking().journeys;
  const [ssr] = Object.values(wayOut?.segments[0]?.passengerSegment ?? {})[0]?.ssrs ?? [];
  if (!ssr) throw new Error('The wheelchair is missing');
  const open = await readOpenBooking();
  await changeSsrs(open, [{ deleted: [ssr], added: [] }]);
  app.dispatch(actions.setTravellersBooking(await readOpenBooking()));
  await ask('passenger1');
  expect(held('passenger1')).toEqual([[], [wheelchair]]);
  await ask('passenger1', 'DEAF');
  expect(held('passenger1')).toEqual([['DEAF '], [wheelchair, 'DEAF ']]);
  await ask('passenger1', 'WCHR', 'DEAF');
  expect([held('passenger1'), held('passenger2')]).toEqual([
    [[], []],
    [[wheelchair], [wheelchair]],
  ]);
});

it('stays with all details of a company when the new ones are refused after the old ones were taken away', async () => {
  const app = await startBooking();
  await app.name('passenger1', { first: 'Anita' });
  enterContact(app);
  const details = { gstIDNumber: '27AAPFU0939F1ZV', companyName: 'Rao Traders', officialEmail: 'tax@example.com' };
  app.dispatch(actions.toggleGSTInfoVisibility(true));
  app.dispatch(actions.addGSTLocally(details));
  expect(await goOn(app)).toBe('/booking/addons');
  expect(app.booking().contacts.G?.companyName).toBe('Rao Traders');

  await app.name('passenger1', { first: 'Anita' });
  app.dispatch(actions.addGSTLocally({ companyName: 'Rao and Sons' }));
  app.meet((path) => (path.endsWith('/addGSTDetails') ? refusal(400) : undefined));
  expect(await goOn(app)).toBe('/booking');
  expect(messages(app)).toContain('Something went wrong. Please try again.');
  expect(selectGstForm(app.state())).toEqual({ ...details, companyName: 'Rao and Sons' });
});

it('holds a fare without names for its contact alone, whom the device remembers', async () => {
  const app = await startBooking({ types: ['ADT', 'ADT'], fareLockCode: 'HWSF' });
  expect(await goOn(app)).toBe('/');
  expect(app.state().booking.primaryContactError).toHaveProperty('email');
  enterContact(app);
  expect(await goOn(app)).toBe('/booking/prepayment');
  const [{ passengers }] = app.sentTo('/webCommitPaxDetailsV2') as [{ passengers: Record<string, { name: object }> }];
  expect(Object.values(passengers).map(({ name }) => name)).toMatchObject([{ first: 'Tbafa' }, { first: 'Tbafb' }]);
  const { value } = await storageUtils.retrieveRetainDetails('primarycontactdetails-retain');
  expect(value).toMatchObject({ ...anita, customerNumber: '9876500000' });
});

it('leads on to the payment of a hold whose fee the first passenger does not have', async () => {
  const app = await startBooking({ types: ['ADT', 'ADT'], fareLockCode: 'HWSF' });
  app.meet(async (path, carryOut) => {
    if (!path.endsWith('/getCurrent')) return undefined;
    const { data }: { data: Booking } = await (await carryOut()).json();
    const { passenger1, passenger2 } = data.passengers;
    const fees = passenger1?.fees;
    const passengers = { passenger1: { ...passenger1, fees: [] }, passenger2: { ...passenger2, fees } };
    return answer({ data: { ...data, passengers } });
  });
  app.dispatch(actions.fetchCurrentBooking());
  await app.settled();
  expect(app.booking().passengers.passenger1?.fees).toEqual([]);
  enterContact(app);
  expect(await goOn(app)).toBe('/booking/prepayment');
  expect(lacksTravellers(await readOpenBooking())).toBe(false);
});

it('keeps the contact of an earlier guest from a member who is not known yet', async () => {
  const app = await startBooking();
  const contact = { ...anita, title: 'MS', retainDetails: true };
  const customerNumber = '9876500000';
  await storageUtils.setRetainDetails('primarycontactdetails-retain', {
    ...contact,
    customerNumber,
    countryDetails: defaultCountryInfo,
  });
  app.dispatch(authenticateToken({ username: '919876543210', password: 'Velora@123' }));
  app.dispatch(actions.fetchRetainedContact());
  await app.until(({ app: { currentUserInfo } }) => currentUserInfo.customerNumber);
  await jest.advanceTimersByTimeAsync(100);
  expect(selectContactForm(app.state())).toMatchObject({ first: 'Priya', emailAddress: 'priya.sharma@example.com' });
});

it.each([{}, { emailAddresses: [] }, { emailAddresses: [{ email: '' }] }])(
  'shares no contact between guests and a member with %j',
  async (addresses) => {
    const app = await startBooking({ fareLockCode: 'HWSF' });
    const guest = {
      ...anita,
      title: 'MS',
      retainDetails: true,
      customerNumber: '',
      countryDetails: defaultCountryInfo,
    };
    await storageUtils.setRetainDetails('primarycontactdetails-retain', guest);
    app.dispatch(actions.fetchRetainedContact());
    await app.until(({ booking }) => booking.retainedContact.first === anita.first);

    app.dispatch(updateUserInfo({ customerNumber: '5000100009', ...addresses }));
    app.dispatch(actions.fetchRetainedContact());
    await app.until(({ booking }) => !booking.retainedContact.first);
    enterContact(app, { ...anita, first: 'mira' });
    expect(await goOn(app)).toBe('/booking/prepayment');
    expect((await storageUtils.retrieveRetainDetails('primarycontactdetails-retain')).value).toEqual(guest);
  },
);

it.each([403, 500])(
  'keeps the booking when loading it again ends with status %d, and the last rate',
  async (status) => {
    const app = await startBooking();
    const before = app.booking();
    app.meet((path) => (/getCurrent|currencyConverter/.test(path) ? refusal(status) : undefined));
    app.dispatch(actions.fetchCurrentBooking());
    await app.settled();
    expect(app.booking()).toBe(before);
    expect(messages(app)).toEqual(['Something went wrong. Please try again.']);
  },
);

it('asks nobody of a booked trip for the names that it has', async () => {
  const app = await startBooking();
  const trip = await retrieveBooking({ pnr: 'RETURN', lastName: 'Sharma' });
  const name = { title: 'MR', first: "D'Arcy", last: 'Sharma' };
  const passengers = mapValues(trip.passengers, (passenger) => ({ ...passenger, name }));
  app.dispatch(actions.setTravellersBooking({ ...trip, passengers }));
  expect(checkBooking(app.state(), false)).toEqual([]);
});

it('shows nobody the booking that another tab has opened on their way here', async () => {
  const app = await startBooking();
  app.meet(async (path) => {
    if (!path.endsWith('/getCurrent')) return undefined;
    app.meet(() => undefined);
    await retrieveBooking({ pnr: 'RETURN', lastName: 'Sharma' });
    return undefined;
  });
  await app.open();
  expect(app.state().booking.currentBooking.journeys).toBeUndefined();
  expect(app.state().app.errorList).toMatchObject([{ title: 'Your booking is not open any more' }]);
});

it('says that the booking is gone whose contact has reached the trip of another tab', async () => {
  const app = await startBooking();
  await app.name('passenger1', { first: 'Anita' });
  enterContact(app);
  app.meet(async (path) => {
    if (!path.endsWith('/contacts/primary')) return undefined;
    app.meet(() => undefined);
    await retrieveBooking({ pnr: 'RETURN', lastName: 'Sharma' });
    return undefined;
  });
  expect(await goOn(app)).not.toBe('/booking/addons');
  expect(app.booking().recordLocator).toBeNull();
  expect(app.state().app.errorList).toMatchObject([{ title: 'Your booking is not open any more' }]);
});
