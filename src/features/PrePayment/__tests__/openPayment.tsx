import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { assignSeat, readAllSeatMaps } from '#/api/addons';
import { bookFlights } from '#/api/bookings';
import { type OpenBooking, retrieveBooking } from '#/api/openBooking';
import { navigation } from '#/platform/navigation';
import { enterTravellers } from '#/testing/enterTravellers';
import { openPages } from '#/testing/openPages';
import { startTestApp } from '#/testing/startTestApp';
import { faresOf } from '../../../../backend/domain/fares';
import { journeysOn } from '../../../../backend/domain/journeys';
import PrePayment from '..';

export { GOOD_CARD, typeCard } from '#/testing/typeCard';

export const SDK = '/payment-gateway/sdk';

/** Opens the payment of a booking: of a held fare, or of what was bought for it just now. */
export async function openPayment(pnr = 'ONHOLD', buy?: (booking: OpenBooking) => Promise<unknown>) {
  jest.useFakeTimers();
  await AsyncStorage.clear();
  const app = await startTestApp({ signedOn: true });
  const data = await retrieveBooking({ pnr, lastName: 'Sharma' });
  await buy?.(data);
  const { go } = await openPages(app, { '/booking/prepayment': <PrePayment /> }, '/booking/prepayment');
  await screen.findByText('Pay');
  await waitFor(() => expect(app.state().prePayment?.orderId).toBeTruthy());

  const orders = () => app.sentTo('/createHoldBooking').map((body) => (body as { orderId: string }).orderId);
  return {
    ...app,
    go,
    orders,
    /** What was taken from the traveller, order by order. */
    charges: async () => {
      const address = `http://velora.example/payment-gateway/statement?order_id=${orders()[0]}`;
      const lines = await (await app.backend.fetch(new Request(address))).json();
      return lines.map(({ charges, recordLocator }: { charges: number; recordLocator?: string }) => ({
        charges,
        recordLocator,
      }));
    },
  };
}

/** Begins a new booking: one flight, in five days. */
export async function bookFare(category = '') {
  const [journey] = journeysOn('DEL', 'BOM', dayjs().add(5, 'day').format('YYYY-MM-DD'));
  if (!journey) throw new Error('No flight');
  const today = dayjs().format('YYYY-MM-DD');
  const [fare] = faresOf(journey, { passengerTypes: ['ADT'], currency: 'INR', today, category });
  await bookFlights({
    passengers: { types: [{ type: 'ADT', count: 1 }] },
    keys: [{ journeyKey: journey.journeyKey, fareAvailabilityKey: fare?.fareAvailabilityKey ?? '' }],
    currencyCode: 'INR',
    infantCount: 0,
    specialCategory: category,
    fareLockSelected: false,
  });
  await enterTravellers('Rao');
}

/** Nobody has them yet. The first ones cost most. */
export async function freeSeats(booking: OpenBooking) {
  const { data: maps } = await readAllSeatMaps(booking);
  const seats = Object.values(maps[0]?.rows ?? {}).flat();
  return seats.filter(({ availability, unitKey }) => availability === 5 && unitKey);
}

/** Adds a seat that costs something: the first one, unless another is asked for. */
export async function buySeat(booking: OpenBooking, index = 0, passengerKey = booking.primaryPassengerKey) {
  const seats = await freeSeats(booking);
  await assignSeat(booking, { passengerKey, unitKey: seats[index]?.unitKey ?? '' });
}

export const pay = () => fireEvent.press(screen.getByText('Pay'));

export const isAt = (path: string) => waitFor(() => expect(navigation.location().pathname).toBe(path));
