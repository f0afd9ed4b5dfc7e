/*
 * Walks through the add-ons at random, but repeatably, and checks that prices, choices and booking
 * agree. startWalk opens a trip and returns the steps that the tests combine: tapping, going to
 * payment and back, paying, and giving all up. Along the way some requests are made to fail, to
 * see that no seat is lost. The steps share one sequence of draws, one trail and the table of paid
 * seats, so their order matters.
 */
import { commitBooking } from '#/api/bookings';
import { readOpenBooking } from '#/api/openBooking';
import { navigation } from '#/platform/navigation';
import { openExtras, type Pick } from '#/testing/extraTaps';
import { noNetwork, refusal } from '#/testing/startTestApp';
import type { SelectedSeatTable } from '#/types/addons';
import { findSegment, holdsSsr } from '#/utils/booking/segments';
import { SEAT_MEAL_COMBO_SSR_KEY_BACKEND, TARLA_PLUS_SSR_KEY_BACKEND } from '#/utils/booking/ssrCodes';
import { getFareBreakUp } from '#/utils/fareBreakUp';
import { chance } from '../../../../backend/domain/chance';
import * as actions from '../model/actions';
import { chosenPrices } from '../model/chosenPrices';
import { passengerPlaces } from '../model/sync/places';
import { seatChanges } from '../model/sync/seats';
import { ssrChanges } from '../model/sync/ssrs';
import { type Visit, visitAddons } from './visitAddons';

/**
 * The 400 stands twice to be drawn more often: two times in five.
 */
const FAULTS = [() => refusal(400), () => refusal(400), () => refusal(440), () => refusal(500), noNetwork];

/** The requests that change the booking. */
const CHANGES = /(seat\/(assign|remove|createHoldBooking)|addSSRBulk|deleteSSR|djacentSeats)$/;

const COMBOS = [SEAT_MEAL_COMBO_SSR_KEY_BACKEND, TARLA_PLUS_SSR_KEY_BACKEND];

/** Takes add-ons and gives them up as their screens do. The seed decides which ones. */
async function startWalk(visit: Visit, seed: string) {
  const app = await visitAddons(visit);
  const { dispatch, addons, until, open, meet, path, sentTo, addonsFlow } = app;
  let draws = 0;
  // The counter gives each draw its own key, such as "a flight 0 0" and then "a flight 0 1". One
  // more or one fewer call to pick shifts all later choices of that seed.
  const pick: Pick = (things) => things[Math.floor(chance(`${seed} ${draws++}`) * things.length)];
  const extras = openExtras(app, addonsFlow, pick);
  // Extra seats that are paid are forfeit when others take their place.
  const isWanted = (kind: string) => kind !== 'emptyRow' || addonsFlow.flow === 'bookingFlow';
  // The taps so far. readPrices returns this very array, so that a failed comparison prints the
  // way there. A copy would break the tests, as prices read before and after a walk would then
  // differ in their trail.
  const trail: (string | undefined)[] = [];
  // Stays empty until pay fills it, so before that no seat counts as paid.
  let paidSeats: SelectedSeatTable = {};

  /** What the traveller reads: the price, and what it is for. */
  function readPrices() {
    const { amountToPay, journeyAddons } = getFareBreakUp(addons().currentBooking, chosenPrices(addons()));
    // Rows that cost nothing are left out, so a free add-on does not count as a difference in
    // price.
    const rows = journeyAddons.flat().filter(({ value }) => value !== 0);
    return { trail, amountToPay, rows: rows.map(({ id, value }) => `${id} ${value}`) };
  }

  async function sync() {
    // Starts from a known path, so that the path afterwards tells whether the app went on to
    // payment or trip details.
    navigation.push('/booking/addons');
    dispatch(actions.syncAddonsWithBooking({ ...addonsFlow, ssrAmountToPay: 1 }));
    await until(({ addons: { loading } }) => !loading.booking);
    // A booked trip for which nothing is chosen has nothing to pay for.
    return ['/booking/prepayment', '/trips/details'].includes(path());
  }

  /** Tests that come with a fare are ordered apart, and can be missing. */
  const isForTests = () => JSON.stringify(sentTo('/addSSRBulk').at(-1)).includes('RTPC');

  /** One request is refused or gets lost: nobody goes on, has half of a bundle, or has lost a paid seat for good. */
  async function fail() {
    const fault = pick(FAULTS) ?? noNetwork;
    // How many changing requests pass before one fails. With 1, the first goes through and the
    // second meets the fault. If fewer are sent, nothing fails and the sync has to succeed.
    let others = pick([0, 0, 1, 2]) ?? 0;
    let hasFailed = false;
    // Kept from before the sync, since the choices in the store may be different afterwards.
    const wanted = addons().selectedSeats;
    meet((address) => {
      if (hasFailed || !CHANGES.test(address) || others-- > 0) return undefined;
      if (address.endsWith('/addSSRBulk') && isForTests()) return undefined;
      hasFailed = true;
      return fault();
    });
    // Going on is right exactly when no fault was handed out.
    expect(await sync()).toBe(!hasFailed);
    // Lets all requests through again, or the next sync would still meet this handler.
    meet(() => undefined);
    // A successful sync has left for another page, so the add-ons are opened again. After a fault
    // the walk is still there.
    if (!hasFailed) await open();

    const booking = await readOpenBooking();
    // Looks for passengers who had paid for a seat, or who wanted one and hold a combo on the
    // booking, but who now have a seat neither among the choices nor on the booking.
    const unseated = passengerPlaces(booking).filter(({ journeyKey, segmentKey, passengerKey }) => {
      const segment = findSegment(booking, journeyKey, segmentKey);
      const isPaid = paidSeats[journeyKey]?.[segmentKey]?.[passengerKey]?.unitKey;
      const isInCombo =
        wanted[journeyKey]?.[segmentKey]?.[passengerKey]?.unitKey &&
        COMBOS.some((code) => holdsSsr(segment, passengerKey, code));
      const isChosen = addons().selectedSeats[journeyKey]?.[segmentKey]?.[passengerKey]?.unitKey;
      return (isPaid || isInCombo) && !isChosen && !segment?.passengerSegment[passengerKey]?.seats.length;
    });
    expect(unseated).toEqual([]);
  }

  /** To the payment page and back. */
  async function look() {
    const before = readPrices();
    expect(await sync()).toBe(true);
    // Empties the store, so that the prices below are rebuilt from the booking and not remembered.
    dispatch(actions.resetState());
    await open();
    expect(readPrices()).toEqual(before);
    expect(addons().currentBooking.breakdown.balanceDue).toBe(before.amountToPay);
    // After a round trip nothing may be left to send, neither seats nor services.
    expect([seatChanges(addons()), ssrChanges(addons())]).toEqual([{ removals: [], assignments: [] }, []]);
  }

  return {
    readPrices,
    look,
    walk: async (steps: number) => {
      for (const _ of Array(steps)) {
        // One step in eight goes to payment, and half of those try a failing request first. The
        // rest are taps.
        const isLooking = pick([true, ...Array(7).fill(false)]);
        trail.push(isLooking ? 'look' : await extras.tap(isWanted));
        if (!isLooking) continue;
        if (pick([true, false])) await fail();
        await look();
      }
    },
    pay: async () => {
      await commitBooking(await readOpenBooking());
      await open();
      // Read after the trip is opened again, so it holds the seats as they come back from the paid
      // booking.
      paidSeats = addons().selectedSeats;
    },
    giveUpAll: () => extras.giveUpAll(paidSeats),
  };
}

// A fixed clock keeps dates, and whatever depends on them, the same in each run.
beforeEach(() => jest.useFakeTimers({ now: new Date('2024-03-05T06:00:00Z') }));

// `WALKS=100 npx jest addonWalk` walks many more.
const seeds = Array.from({ length: Number(process.env.WALKS ?? 2) }, (_, index) => index);

// The name of the trip is part of the seed, so seed 0 takes a different way on each of these
// trips.
describe.each<[string, Visit]>([
  ['a flight', { from: 'DEL', to: 'BOM' }],
  ['a change of planes', { from: 'JAI', to: 'COK', changesPlanes: true }],
  ['a flight with a stop', { from: 'DEL', to: 'TIR' }],
  ['a TarlaFlex fare', { from: 'DEL', to: 'JAI', fare: 'TF' }],
  ['a flight abroad', { from: 'DEL', to: 'DXB' }],
])('on %s', (name, visit) => {
  test.each(seeds)('the price is back at what it was once all is given up (%i)', async (seed) => {
    const { readPrices, walk, look, giveUpAll } = await startWalk(visit, `${name} ${seed}`);
    const fare = readPrices();
    await walk(14);
    await giveUpAll();
    expect(readPrices()).toEqual(fare);
    // Giving up changes the choices first; this last look checks that the booking follows.
    await look();
  });
});

describe.each(['RETURN', 'ABROAD'])('on the booked trip %s', (booked) => {
  test.each(seeds)('what is paid comes back when what took its place is given up (%i)', async (seed) => {
    const { readPrices, walk, look, pay, giveUpAll } = await startWalk({ booked }, `${booked} ${seed}`);
    await walk(8);
    // Brings the choices onto the booking, as pay commits the booking as it stands and does not
    // sync.
    await look();
    await pay();
    // The mark to return to: after ten more steps, giving all up must lead back to the paid state
    // and not to an empty one.
    const paid = readPrices();
    await walk(10);
    await giveUpAll();
    expect(readPrices()).toEqual(paid);
    await look();
  });
});
