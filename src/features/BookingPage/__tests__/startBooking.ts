import { bookFlights } from '#/api/bookings';
import { attachRouter, navigation } from '#/platform/navigation';
import { createRouter } from '#/platform/router';
import { startTestApp } from '#/testing/startTestApp';
import type { PassengerTypeCode } from '#/types/booking';
import { storageUtils } from '#/utils/storageUtils';
import { createBackend } from '../../../../backend';
import { faresOf } from '../../../../backend/domain/fares';
import { journeysOn } from '../../../../backend/domain/journeys';
import { fetchCurrentBooking, resetState, updatePassengerDetails } from '../model/actions';
import { bookingPageReducer } from '../model/reducer';
import { travellerForm } from '../model/rules/travellerForm';
import type { TravellerForm } from '../model/types';
import { BookingSaga } from '../saga';

const NOW = new Date('2024-03-05T06:00:00Z');

interface Order {
  readonly to?: string;
  readonly isRoundTrip?: boolean;
  readonly types?: readonly PassengerTypeCode[];
  readonly infants?: number;
  readonly fareLockCode?: string;
  readonly specialCategory?: string;
}

function fareFrom(from: string, to: string, day: string, { types: passengerTypes = ['ADT'], specialCategory }: Order) {
  const journey = journeysOn(from, to, day)[2];
  const search = { passengerTypes, currency: 'INR', category: specialCategory, today: '2024-03-05' };
  const [fare] = journey ? faresOf(journey, search) : [];
  if (!journey || !fare) throw new Error(`No flight from ${from} to ${to}`);
  return { journeyKey: journey.journeyKey, fareAvailabilityKey: fare.fareAvailabilityKey };
}

const book = (order: Order) => {
  const { to = 'BOM', isRoundTrip, types = ['ADT'], infants = 0, fareLockCode, specialCategory } = order;
  return bookFlights({
    passengers: { types: types.map((type) => ({ type, count: 1 })) },
    keys: [
      fareFrom('DEL', to, '2024-03-20', order),
      ...(isRoundTrip ? [fareFrom(to, 'DEL', '2024-03-24', order)] : []),
    ],
    currencyCode: 'INR',
    specialCategory,
    infantCount: infants,
    fareLockSelected: fareLockCode !== undefined,
    fareLockCode,
  });
};

/** The app with a new booking from Delhi, and the workers of its pages. */
export async function startBooking(order: Order = {}) {
  const app = await startTestApp({ backend: createBackend({ now: () => NOW }), saga: BookingSaga });
  app.store.inject('booking', bookingPageReducer);
  attachRouter(createRouter([{ path: '*', element: null }]));
  storageUtils.forgetTypedEntries();

  /** Waits for all that is being loaded and saved. */
  const settled = () => app.until(({ booking: { loading } }) => !Object.values(loading).some(Boolean));
  const booking = () => {
    const { currentBooking } = app.state().booking;
    if (!currentBooking.journeys) throw new Error('The booking was lost');
    return currentBooking;
  };
  /** Comes from a page that has opened a booking. */
  async function comeFrom(press: () => Promise<unknown>) {
    app.dispatch(resetState());
    navigation.push('/search');
    await press();
    navigation.replace('/');
    app.dispatch(fetchCurrentBooking());
    await settled();
  }
  /** Comes from the results with other flights. */
  const open = (changes: Order = {}) => comeFrom(() => book({ ...order, ...changes }));
  await open();

  return {
    ...app,
    comeFrom,
    open,
    booking,
    settled,
    page: () => navigation.location().pathname + navigation.location().search,
    async name(passengerKey: string, entries: Partial<TravellerForm>) {
      const passenger = booking().passengers[passengerKey];
      if (!passenger) throw new Error(`No ${passengerKey}`);
      const passengerInfo = { ...travellerForm(passenger), last: 'Rao', ...entries };
      app.dispatch(updatePassengerDetails({ passengerKey, passengerInfo }));
      await settled();
    },
  };
}
