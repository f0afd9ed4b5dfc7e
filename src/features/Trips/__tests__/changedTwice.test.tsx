import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { sendOtp, verifyOtp } from '#/api/accounts';
import * as api from '#/api/bookings';
import { checkIn, checkOut } from '#/api/checkin';
import { type OpenBooking, readOpenBooking, retrieveBooking } from '#/api/openBooking';
import { createOrder, editOrder, holdForPayment, makePayment } from '#/api/payments';
import { cancelJourney, updateAndCommitPrimaryContact } from '#/api/tripChanges';
import { checkinRequest } from '#/features/WebCheckIn/model/checkinRequest';
import { selectionOf } from '#/features/WebCheckIn/model/rules/picks';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { startTestApp, type TestApp } from '#/testing/startTestApp';
import type { Booking } from '#/types/booking';
import type { FeatureConfig } from '#/types/config';
import { journeysLeft } from '#/utils/booking/flightsLeft';
import { approve } from '../../../../backend/__tests__/visit';
import { faresOf } from '../../../../backend/domain/fares';
import { journeysOn } from '../../../../backend/domain/journeys';
import { addDays } from '../../../../backend/domain/time';
import Trips from '..';
import { entriesOf, getContactNewObj } from '../ContactDetails/contactEntries';
import { isButtonOpen } from '../model/rules/tripButtons';
import { isCheckinOpen, isContactEditable } from '../model/rules/tripState';
import { canBeSplit } from '../Split/splitRules';
import { checkoutSegments, passesOf } from '../WebCheckout/checkedIn';

const trip = { pnr: 'FAMOPN', lastName: 'Sharma' };
const ADDRESS = '/trips/details?pnr=FAMOPN&last=Sharma';

/** Books what was changed, and pays for it. */
async function pay({ backend }: TestApp) {
  const changed = await readOpenBooking();
  const amount = changed.breakdown.balanceDue;
  if (amount <= 0) return void (await api.commitBooking(changed));
  const { order_id: ORDERID } = await createOrder(changed, {
    merchant_id: '',
    timestamp: '',
    customer_id: '',
    customer_phone: '',
    amount: amount.toFixed(2),
    currency: 'INR',
  });
  await editOrder(changed, { orderId: ORDERID, amount, currency: 'INR' });
  await holdForPayment(changed, ORDERID, 'modificationFlow');
  await approve(backend, ORDERID);
  await makePayment(changed, {
    paymentGateway: { amount, paymentFields: { ORDERID }, currencyCode: 'INR', installments: 1 },
  });
}

const lastOf = (booking: OpenBooking) => {
  const journey = journeysLeft(booking).at(-1);
  if (!journey) throw new Error('There is no flight');
  return journey;
};

interface Change {
  readonly isOffered: (booking: Booking, config: FeatureConfig) => boolean;
  readonly make: (booking: OpenBooking, app: TestApp) => Promise<unknown>;
}

async function checkMotherIn(booking: OpenBooking) {
  const [first] = selectionOf(booking, { [booking.journeys[0]?.journeyKey ?? '']: ['passenger1'] });
  if (!first) throw new Error('Nobody flies');
  await checkIn(checkinRequest(booking, first));
}

const changes: Readonly<Record<string, Change>> = {
  cancel: {
    isOffered: isButtonOpen('cancel'),
    make: (booking) => cancelJourney(booking, { journeyKey: lastOf(booking).journeyKey }),
  },
  move: {
    isOffered: isButtonOpen('modify'),
    make: async (booking, app) => {
      const { origin, destination, departure } = lastOf(booking).designator;
      const today = new Date().toISOString().slice(0, 10);
      const [journey] = journeysOn(origin, destination, addDays(departure.slice(0, 10), 1));
      if (!journey) throw new Error('There is no other flight');
      const [fare] = faresOf(journey, { passengerTypes: ['ADT', 'CHD'], currency: 'INR', today });
      const count = (type: string) =>
        Object.values(booking.passengers).filter(({ passengerTypeCode }) => passengerTypeCode === type).length;
      await api.changeFlights(booking, {
        flow: 'rebook',
        origin,
        destination,
        journeys: booking.journeys.map(({ designator }) => designator),
        continueBtnClk: true,
        credentials: null,
        passengers: { types: (['ADT', 'CHD'] as const).map((type) => ({ type, count: count(type) })) },
        keys: [{ journeyKey: journey.journeyKey, fareAvailabilityKey: fare?.fareAvailabilityKey ?? '' }],
        currencyCode: 'INR',
        infantCount: 1,
      } as Parameters<typeof api.changeFlights>[1]);
      await pay(app);
    },
  },
  correct: {
    isOffered: isButtonOpen('nameCorrection'),
    make: async (booking, app) => {
      const [mother] = Object.values(booking.passengers);
      if (!mother?.name) throw new Error('Nobody flies');
      const name = { ...mother.name, last: 'Sharman' };
      await api.correctNames(booking, [{ ...mother, name, isNameChanged: true, isTitleChanged: false }], null);
      await pay(app);
    },
  },
  split: { isOffered: (booking) => canBeSplit(booking), make: (booking) => api.splitBooking(booking, ['passenger2']) },
  infant: {
    isOffered: isButtonOpen('infants'),
    make: async (booking, app) => {
      await api.removeInfant(booking, 'passenger1');
      await pay(app);
    },
  },
  contact: {
    isOffered: isContactEditable,
    make: async (booking) => {
      const { P: contact } = booking.contacts;
      if (!contact) throw new Error('Nobody is written to');
      const changed = getContactNewObj(contact, {
        ...entriesOf(contact),
        email: 'dev@example.com',
        mobile: '9811111111',
      });
      const request = { userId: '+919811111111', smsType: 'UPDATECONTACTS' as const, templateId: 34 };
      await sendOtp(request);
      await verifyOtp({ ...request, otp: '246810' });
      await updateAndCommitPrimaryContact(booking, changed);
    },
  },
  'check in': { isOffered: isCheckinOpen, make: checkMotherIn },
  'check out': {
    isOffered: isCheckinOpen,
    make: async (booking) => {
      await checkMotherIn(booking);
      const checkedIn = await retrieveBooking(trip);
      for (const segment of checkoutSegments(passesOf(checkedIn))) await checkOut(checkedIn, segment);
    },
  },
};

/** Where each control of the trip's page leads. */
const ways: Readonly<Record<string, string>> = {
  'Web Check-In': '/checkin/trip-details',
  'Modify Flight Details': '/trips/details/modify',
  'Cancel Booking': '/trips/details/cancel',
  'Add/Remove Infant': '/trips/details/addremoveinfant',
  'Name Correction': '/nameCorrection',
  'Need Help?': '/trips/details/needhelp',
  'Split PNR': '/trips/details/split',
  Edit: '/trips/details/contactFormModal',
};

const names = Object.keys(changes);
const pairs = names.flatMap((first) => names.filter((name) => name !== first).map((second) => [first, second]));

test.each(pairs)('after "%s" and "%s" the trip opens, and leads wherever it says', async (...pair) => {
  const app = await startTestApp({ signedOn: true });
  for (const name of pair) {
    const booking = await retrieveBooking(trip);
    if (changes[name]?.isOffered(booking, {})) await changes[name].make(booking, app);
  }
  const { go } = await openPages(app, { '/trips/*': <Trips /> }, ADDRESS);
  await screen.findByText('Payment Details');
  const shown = Object.keys(ways).filter((label) => screen.queryByText(label));
  expect(shown.length).toBeGreaterThan(0);
  for (const label of shown) {
    fireEvent.press(screen.getByText(label));
    await waitFor(() => expect(navigation.location().pathname).toBe(ways[label]));
    await act(async () => undefined);
    expect(navigation.location().pathname).toBe(ways[label]);
    await go(ADDRESS);
    await screen.findByText('Payment Details');
  }
  expect(app.state().app.errorList).toEqual([]);
});
