import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { assignSeat, readAllSeatMaps } from '#/api/addons';
import { addPrimaryContact, bookFlights, savePassenger } from '#/api/bookings';
import { type OpenBooking, readOpenBooking, retrieveBooking } from '#/api/openBooking';
import { contactRequest } from '#/containers/BookingPage/model/rules/contactRequest';
import { travellerForm } from '#/containers/BookingPage/model/rules/travellerForm';
import { passengerUpdate } from '#/containers/BookingPage/model/rules/travellerRequest';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { startTestApp } from '#/testing/startTestApp';
import { defaultCountryInfo } from '#/utils/defaultCountryInfo';
import { faresOf } from '../../../../backend/domain/fares';
import { journeysOn } from '../../../../backend/domain/journeys';
import PrePayment from '..';

export const GOOD_CARD = '4111111111111111';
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

/** A new booking is paid with its travellers. */
async function enterTraveller() {
  const booking = await readOpenBooking();
  const [traveller] = Object.values(booking.passengers);
  if (!traveller) throw new Error('Nobody flies');
  const name = { title: 'MS', first: 'Anita', last: 'Rao' };
  await savePassenger(booking, passengerUpdate(booking, traveller, { ...travellerForm(traveller), ...name }));
  const mobile = { countryDetails: defaultCountryInfo, mobileNumberWithoutCC: '9876500000' };
  await addPrimaryContact(booking, contactRequest(booking, { ...name, emailAddress: 'anita@example.com', mobile }, {}));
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
  await enterTraveller();
}

/** Adds a seat that costs something: the first one, unless another is asked for. */
export async function buySeat(booking: OpenBooking, index = 0, passengerKey = booking.primaryPassengerKey) {
  const { data: maps } = await readAllSeatMaps(booking);
  const seats = Object.values(maps[0]?.rows ?? {}).flat();
  const free = seats.filter(({ availability, unitKey }) => availability === 5 && unitKey);
  await assignSeat(booking, { passengerKey, unitKey: free[index]?.unitKey ?? '' });
}

export function typeCard(cardNumber = GOOD_CARD) {
  const entries = { cardNumber, nameOnCard: 'Priya Sharma', expiryMonth: '08', expiryYear: '2031', cvv: '123' };
  for (const [field, text] of Object.entries(entries)) {
    fireEvent.changeText(screen.getByTestId(`new-card-${field}`), text);
  }
}

export const pay = () => fireEvent.press(screen.getByText('Pay'));

export const isAt = (path: string) => waitFor(() => expect(navigation.location().pathname).toBe(path));
