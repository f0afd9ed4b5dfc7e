import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { bookFlights, changeFlights } from '#/api/bookings';
import { readOpenBooking } from '#/api/openBooking';
import { syncAddonsWithBooking } from '#/features/Addons/model/actions';
import { amountToPay } from '#/features/Addons/model/chosenPrices';
import { addGiftCard, balanceEnquiryGiftCard } from '#/features/PrePayment/model/benefits/actions';
import { addUpdateInfantList, splitBooking } from '#/features/Trips/model/actions';
import { navigation } from '#/platform/navigation';
import { enterTravellers } from '#/testing/enterTravellers';
import { openExtras, type Pick } from '#/testing/extraTaps';
import { openPages } from '#/testing/openPages';
import { startTestApp } from '#/testing/startTestApp';
import { typeCard } from '#/testing/typeCard';
import type { PassengerTypeCode } from '#/types/booking';
import type { TripFlow } from '#/types/flow';
import { sum } from '#/utils/booking/charges';
import { journeysLeft } from '#/utils/booking/flightsLeft';
import { adultsOf } from '#/utils/booking/passengers';
import { chance } from '../../../../backend/domain/chance';
import { faresOf } from '../../../../backend/domain/fares';
import { journeysOn } from '../../../../backend/domain/journeys';
import { AppRoutes } from '../AppRoutes';
import { type PriceList, readPriceList } from './priceLists';

const SAMPLES = ['RETURN', 'FAMILY', 'EXTRAS', 'CREDIT', 'LATEFL', 'ABROAD', 'DIRHAM', 'CHANGE', 'FRIEND'];
const PARTIES: readonly (readonly PassengerTypeCode[])[] = [
  ['ADT'],
  ['ADT', 'ADT'],
  ['ADT', 'ADT', 'CHD'],
  ['SNCT', 'ADT'],
];
const ROUTES = [
  ['DEL', 'BOM'],
  ['DEL', 'DXB'],
  ['JAI', 'COK'],
] as const;

/** Worth ₹ 1,500 at first. */
const GIFT_CARD = { cardNumber: '47231345893641', cardPIN: '123456' };

/** Rupees are shown whole, so that each row may be half of one off. */
const expectSame = (amount: number, expected: number) => expect(amount).toBeCloseTo(expected, -1);

const feeOf = ({ lines }: PriceList) => lines.findLast(({ title }) => title === 'Convenience Fee')?.amount ?? 0;

/** Walks at random through what travellers do with a booking, and reads the price lists of all pages on the way. */
export async function startWalk(seed: number) {
  await AsyncStorage.clear();
  const app = await startTestApp({ signedOn: true });
  const pages = await openPages(app, { '/*': <AppRoutes /> }, '/elsewhere');
  let draws = 0;
  const pick: Pick = (things) => things[Math.floor(chance(`walk ${seed} ${draws++}`) * things.length)];

  let pnr = '';
  /** What the traveller has paid so far, as the trip's page says. */
  let paid = 0;

  const path = () => navigation.location().pathname;
  const openPage = (page: string) => pages.go(`/trips/details${page}?pnr=${pnr}&last=Sharma`);
  const trip = () => {
    const booking = app.state().trips.bookingByPNR;
    if (!booking.journeys) throw new Error('No trip is open');
    return booking;
  };

  /** The trip's page, which says what was paid. */
  async function openTrip(locator = pnr) {
    pnr = locator;
    await pages.go('/elsewhere');
    await openPage('');
    await waitFor(() => expect(trip().recordLocator).toBe(pnr));
    const list = await readOnce('Total Fare');
    expectSame(list.total, list.told('Total Fare') ?? 0);
    expectSame(list.total - list.paid, list.told('Amount Due') ?? 0);
    return list.paid;
  }

  /** What was paid has changed by so much, once. */
  async function settle(change: number, locator = pnr) {
    const before = paid;
    paid = await openTrip(locator);
    expectSame(paid, before + change);
  }

  /** Reads a page as soon as it has the text. */
  async function readOnce(text: string) {
    await screen.findByText(text);
    await act(async () => {}); // while flights are changed, prices wait for the device
    const list = readPriceList();
    expectSame(list.openFlight, list.flights[0] ?? 0);
    return list;
  }

  /** Pays what the page asks for, which is what the page before has said, and the fee for paying. */
  async function pay(due?: number, fee = 0) {
    const list = await readOnce('Pay');
    const asked = list.told('Amount Due') ?? 0;
    if (due !== undefined) expectSame(asked, due + feeOf(list) - fee);
    expectSame(list.total - paid, asked);
    const redeemed = pick([true, false, false]) ? await redeem() : 0;
    const left = (await readOnce('Pay')).told('Amount Due') ?? 0;
    if (left > 0) {
      expectSame(left, asked - redeemed);
      typeCard();
    }
    for (const consent of screen.queryAllByRole('checkbox', { checked: false })) fireEvent.press(consent);
    fireEvent.press(screen.getByText('Pay'));
    await waitFor(() => expect(path()).toBe('/booking/confirmation'));
    return left + redeemed;
  }

  /** What a gift card pays. */
  async function redeem() {
    const giftCards = () => app.state().prePayment?.giftCard;
    act(() => void app.dispatch(balanceEnquiryGiftCard(GIFT_CARD)));
    await waitFor(() => expect(giftCards()?.checked).toBeTruthy());
    act(() => void app.dispatch(addGiftCard(GIFT_CARD)));
    await waitFor(() => expect(app.state().prePayment?.pendingBenefits).toBe(0));
    return sum(giftCards()?.redeemed.map((card) => card.paid) ?? []);
  }

  /** What is due for new flights, before anything is added to them. */
  async function readTravellersPage() {
    await pages.go('/booking');
    return (await readOnce('Amount Due')).told('Amount Due') ?? 0;
  }

  /** Chooses add-ons, and pays for them and whatever else is due. */
  async function buy(flow: TripFlow) {
    const told = flow === 'modificationFlow' ? await readTravellersPage() : undefined;
    if (flow === 'tripDetailsFlow') await openPage('/addons');
    else await pages.go('/booking/addons');
    const addonsFlow = { flow, checkinJourneys: [] };
    await screen.findByTestId('price-footer-amount');
    if (told !== undefined) expectSame(readPriceList().told('Amount Due') ?? 0, told);
    const extras = openExtras(app, addonsFlow, pick);
    const taps = [];
    for (const _ of Array(pick([0, 1, 3, 6]))) taps.push(await act(extras.tap));

    fireEvent.press(screen.getByTestId('price-footer-amount'));
    const list = await readOnce(flow === 'modificationFlow' ? 'Payment Details' : 'Fare Breakup');
    const due = list.told('Amount Due') ?? list.told('Total Price') ?? 0;
    expectSame(list.total - paid, due);
    act(() => navigation.goBack());

    const ssrAmountToPay = amountToPay(extras.read());
    act(() => void app.dispatch(syncAddonsWithBooking({ ...addonsFlow, ssrAmountToPay })));
    await waitFor(() => expect(path()).toMatch(/prepayment|confirmation|trips\/details$/));
    const change = due > 0 ? await pay(due, feeOf(list)) : due;
    await settle(change, app.state().booking.currentBooking.recordLocator ?? pnr);
    return taps.join(' ');
  }

  const fareOn = (
    [from, to]: readonly [string, string],
    day: dayjs.Dayjs,
    currency: string,
    types: readonly PassengerTypeCode[],
  ) => {
    const journey = pick(journeysOn(from, to, day.format('YYYY-MM-DD')));
    const today = dayjs().format('YYYY-MM-DD');
    const fare = journey && pick(faresOf(journey, { passengerTypes: types, currency, today }));
    return journey && fare ? [{ journeyKey: journey.journeyKey, fareAvailabilityKey: fare.fareAvailabilityKey }] : [];
  };

  async function book() {
    const [from, to] = pick(ROUTES) ?? ROUTES[0];
    const currencyCode = pick(['INR', 'AED']) ?? '';
    const types = pick(PARTIES) ?? [];
    const day = dayjs().add(20, 'day');
    const back = pick([true, false]) ? fareOn([to, from], day.add(4, 'day'), currencyCode, types) : [];
    await bookFlights({
      passengers: { types: types.map((type) => ({ type, count: 1 })) },
      keys: [...fareOn([from, to], day, currencyCode, types), ...back],
      currencyCode,
      infantCount: 0,
      fareLockSelected: false,
    });
    await enterTravellers('Sharma');
    return `${from} ${to} ${currencyCode} ${types} ${await buy('bookingFlow')}`;
  }

  /** Each changes the open trip, where it can, and says what it did. */
  const steps: Readonly<Record<string, () => Promise<string | undefined>>> = {
    buy: async () => (journeysLeft(trip()).length > 0 ? buy('tripDetailsFlow') : undefined),

    move: async () => {
      const journey = pick(journeysLeft(trip()));
      if (!journey) return undefined;
      const { passengers, currencyCode } = trip();
      const types = Object.values(passengers).map(({ passengerTypeCode }) => passengerTypeCode);
      const { origin, destination, departure } = journey.designator;
      const day = dayjs(departure).add(pick([1, 2]) ?? 1, 'day');
      const { data } = await changeFlights(await readOpenBooking(), {
        passengers: { types: types.map((type) => ({ type, count: 1 })) },
        keys: fareOn([origin, destination], day, currencyCode, types),
        currencyCode,
        infantCount: Object.values(passengers).filter(({ infant }) => infant).length,
        flow: 'rebook',
        origin,
        destination,
        journeys: trip().journeys.map(({ designator }) => designator),
        continueBtnClk: true,
        credentials: null,
      });
      if (!data) return undefined;
      return `${origin} ${destination} ${await buy('modificationFlow')}`;
    },

    cancel: async () => {
      if (journeysLeft(trip()).length === 0) return undefined;
      await openPage('/cancel');
      await waitFor(() => expect(app.state().trips.cancelFee).toBeDefined());
      const button = pick(await screen.findAllByText('Cancel Ticket'));
      if (button) fireEvent.press(button);
      const refund = (await readOnce('Refund Amount')).told('Refund Amount') ?? 0;
      fireEvent.press(screen.getByText('Yes, Cancel My Ticket'));
      await screen.findByText('Okay');
      await settle(-refund);
      return `${refund}`;
    },

    split: async () => {
      const adults = adultsOf(trip());
      const moved = pick(adults);
      if (adults.length < 2 || !moved || journeysLeft(trip()).length === 0) return undefined;
      await openPage('/split');
      act(() => void app.dispatch(splitBooking([moved.passengerKey])));
      await screen.findByText(/Your new PNR is/);
      const locator = navigation.location().state.split.newTrip.pnr;
      const before = paid;
      const rest = await openTrip();
      paid = await openTrip(locator);
      expectSame(rest + paid, before);
      return moved.passengerKey;
    },

    addInfant: async () => {
      const adult = pick(adultsOf(trip()).filter(({ infant }) => !infant));
      if (!adult || journeysLeft(trip()).length === 0) return undefined;
      await openPage('/addremoveinfant');
      if (path() === '/trips/details') return undefined;
      const infant = { title: 'MS', first: 'Tara', last: 'Sharma', dateOfBirth: '2023-11-05' };
      const added = [{ ...infant, assignedTo: adult.passengerKey }];
      act(() => void app.dispatch(addUpdateInfantList({ added, removed: [] })));
      await waitFor(() => expect(app.state().trips.loading.infants).toBe(false));
      if (path() !== '/booking/prepayment') {
        const told = app.state().app.errorList.map(({ description }) => description);
        expect(told).toContainEqual(expect.stringContaining('emergency seat'));
        return undefined;
      }
      await settle(await pay());
      return adult.passengerKey;
    },

    removeInfant: async () => {
      const adult = pick(adultsOf(trip()).filter(({ infant }) => infant));
      if (!adult || journeysLeft(trip()).length === 0) return undefined;
      await openPage('/addremoveinfant');
      if (path() === '/trips/details') return undefined;
      act(() => void app.dispatch(addUpdateInfantList({ added: [], removed: [adult.passengerKey] })));
      await waitFor(() => expect(path()).toBe('/trips/details'));
      const isPromised = app.state().app.errorList.some(({ description }) => description?.includes('refund'));
      const before = paid;
      paid = await openTrip();
      expect(paid < before).toBe(isPromised);
      return adult.passengerKey;
    },
  };

  const trail: string[] = [];
  async function note(name: string, step: () => Promise<string | undefined>) {
    trail.push(name);
    trail.push((await step()) ?? 'nothing');
  }

  return {
    trail,
    /** Begins with a new booking, or with one that has a past already. */
    begin: () =>
      note('begin', async () => {
        const sample = pick(SAMPLES);
        if (pick([true, false]) || !sample) return book();
        paid = await openTrip(sample);
        return sample;
      }),
    step: async () => {
      const [name, step] = pick(Object.entries(steps)) ?? [];
      if (name && step) await note(name, step);
    },
  };
}
