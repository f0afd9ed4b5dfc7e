import AsyncStorage from '@react-native-async-storage/async-storage';
import { addSsrs, assignSeat, removeSeat } from '#/api/addons';
import { commitBooking, splitBooking } from '#/api/bookings';
import { type OpenBooking, readOpenBooking, retrieveBooking } from '#/api/openBooking';
import { cancelJourney } from '#/api/tripChanges';
import { navigation } from '#/platform/navigation';
import { mealSettings } from '#/testing/extraTaps';
import { answer, noNetwork, refusal } from '#/testing/startTestApp';
import type { Place, SsrOffer } from '#/types/addons';
import type { Booking } from '#/types/booking';
import { samples } from '#/utils/booking/__tests__/samples';
import { FLEX_CLASSES } from '#/utils/booking/productClasses';
import { getFareBreakUp } from '#/utils/fareBreakUp';
import * as actions from '../model/actions';
import { switchAutoCheckIn } from '../model/autoCheckIn';
import { tidyUp } from '../model/backOnList';
import { chosenPrices } from '../model/chosenPrices';
import { enterBirthday, readTravellers } from '../model/rules/insurance/insuredTravellers';
import { requiredInfoRemaining } from '../model/rules/proceedGate';
import { seatTap } from '../model/rules/seats/seatTap';
import { chooseSeat, keysOf } from '../model/rules/tapSteps';
import { passengerPlaces } from '../model/sync/places';
import { findReturning, seatChanges } from '../model/sync/seats';
import { ssrChanges } from '../model/sync/ssrs';
import type { LoadedAddons } from '../model/types';
import { openAddons } from './openAddons';
import { addonsFlow, metaInfo, type Trip, visitAddons } from './visitAddons';

const priceOf = (addons: LoadedAddons) => getFareBreakUp(addons.currentBooking, chosenPrices(addons)).amountToPay;

const find = (offers: { readonly ssrs: readonly SsrOffer[] } | undefined, code: string) => {
  const offer = offers?.ssrs.find(({ ssrCode }) => ssrCode === code);
  if (!offer) throw new Error(`${code} is not offered`);
  return offer;
};

/** An open seat for each passenger, all of them with a price and without a brand. */
function takeSeat(addons: LoadedAddons, place: Place, passenger: number) {
  const { journeys } = addons.currentBooking;
  const index = journeys
    .flatMap(({ segments }) => segments)
    .findIndex(({ segmentKey }) => segmentKey === place.segmentKey);
  const seatMap = addons.seatMapAll[index];
  const feeOf = (group: number) => seatMap?.fees?.[place.passengerKey]?.groups[group]?.fees[0];
  const open = Object.values(seatMap?.rows ?? {})
    .flat()
    .filter(({ availability, seatType, group }) => availability === 5 && !seatType?.length && feeOf(group));
  const unit = open[passenger];
  if (!unit) throw new Error('No seat is free');
  return actions.setSelectedSeats({
    currentJourneyKey: place.journeyKey,
    currentSegmentKey: place.segmentKey,
    selectedPassenger: place.passengerKey,
    seatInfo: { unitKey: unit.unitKey, unitDesignator: unit.designator, ...feeOf(unit.group) },
  });
}

const firstLegOf = ({ journeys }: Booking, { segmentKey }: Place) =>
  journeys.flatMap(({ segments }) => segments).find((segment) => segment.segmentKey === segmentKey)?.legs[0]?.legKey ??
  '';

/** Seats and meals for both; the second passenger has theirs in a combo. The first one also takes baggage and Prevo. */
function chooseEverything(addons: LoadedAddons) {
  const { meals, seatMealCombo, baggage, prevo } = addons.availableSSRs;
  const [first, second] = Object.keys(addons.currentBooking.passengers);
  return passengerPlaces(addons.currentBooking).flatMap((place) => {
    const { journeyKey, segmentKey, passengerKey } = place;
    const legKey = firstLegOf(addons.currentBooking, place);
    const meal = {
      ...keysOf(place),
      currentLegKey: legKey,
      ssrType: 'meals',
      ssrDetails: find(meals?.[segmentKey]?.legs?.[legKey], 'VGML'),
    } as const;
    if (passengerKey === second) {
      const combo = find(seatMealCombo?.[segmentKey], 'STML');
      return [
        actions.addSSR({ ...keysOf(place), ssrType: 'seatMealCombo', ssrDetails: combo }),
        takeSeat(addons, place, 1),
        actions.addSSRHotMeals(meal),
      ];
    }
    return [
      takeSeat(addons, place, 0),
      actions.addSSRHotMeals(meal),
      actions.addSSRHotMeals(meal),
      actions.addSSR({ ...keysOf(place), ssrType: 'baggage', ssrDetails: find(baggage?.[journeyKey], 'EB05') }),
      actions.addSSR({ ...keysOf(place), ssrType: 'prevo', ssrDetails: find(prevo?.[journeyKey], 'PCBF') }),
    ].slice(passengerKey === first ? 0 : 5);
  });
}

const dropBags = ({ currentBooking, selectedSSRs }: LoadedAddons) =>
  passengerPlaces(currentBooking)
    .filter(
      ({ journeyKey, segmentKey, passengerKey }) =>
        selectedSSRs[journeyKey]?.[segmentKey]?.[passengerKey]?.baggage?.length,
    )
    .map((place) => actions.deleteSSR({ ...keysOf(place), ssrType: 'baggage' }));

const trips: readonly (readonly [string, Trip])[] = [
  ['a one-way trip', { from: 'DEL', to: 'BOM' }],
  ['a return trip', { from: 'DEL', to: 'BOM', isReturn: true }],
  ['a trip with a change of planes', { from: 'JAI', to: 'COK', changesPlanes: true }],
];

beforeEach(() => {
  jest.useFakeTimers();
  return AsyncStorage.clear();
});

describe.each(trips)('%s', (_, trip) => {
  test('keeps all that was chosen, at its price, and has nothing left to send', async () => {
    const { dispatch, addons, until, open, path, sentTo } = await visitAddons(trip);
    const fare = priceOf(addons());
    for (const action of chooseEverything(addons())) dispatch(action);
    const price = priceOf(addons());
    const gap = requiredInfoRemaining(addons(), addonsFlow, mealSettings);
    expect(price).toBeGreaterThan(fare + 2250 + 499);

    dispatch(actions.syncAddonsWithBooking({ ...addonsFlow, ssrAmountToPay: price }));
    await until(({ addons: { loading } }) => !loading.booking);
    expect(path()).toBe('/booking/prepayment');

    await open();
    expect(addons().currentBooking.breakdown.balanceDue).toBe(price);
    expect(priceOf(addons())).toBe(price);
    expect(seatChanges(addons())).toEqual({ removals: [], assignments: [] });
    expect(ssrChanges(addons())).toEqual([]);
    expect(requiredInfoRemaining(addons(), addonsFlow, mealSettings)).toEqual(gap);
    expect(sentTo('/addSSRBulk')).toHaveLength(1);
  });
});

test('a service for a journey is sold once and stands on all its flights', async () => {
  const { dispatch, addons, sentTo, until } = await visitAddons({ from: 'JAI', to: 'COK', changesPlanes: true });
  const [place] = passengerPlaces(addons().currentBooking);
  if (!place) throw new Error('Nobody travels');
  const ssrDetails = find(addons().availableSSRs.prevo?.[place.journeyKey], 'PCBF');
  const fare = priceOf(addons());
  dispatch(actions.addSSR({ ...keysOf(place), ssrType: 'prevo', ssrDetails }));
  expect(priceOf(addons())).toBe(fare + 499);

  dispatch(actions.syncAddonsWithBooking({ ...addonsFlow, ssrAmountToPay: 0 }));
  await until(({ addons: { loading } }) => !loading.booking);
  expect(sentTo('/addSSRBulk')).toMatchObject([{ keys: [{ ssrCode: 'PCBF' }] }]);
});

test.each<[string, (trip: OpenBooking, place: Place) => Promise<unknown>]>([
  ['somebody who has left the trip', (trip, { passengerKey }) => splitBooking(trip, [passengerKey])],
  ['a flight that was cancelled', (trip, { journeyKey }) => cancelJourney(trip, { journeyKey })],
])('what was chosen for %s since is never called booked', async (_, change) => {
  const { dispatch, addons, addonsFlow: flow, path, sentTo, state, until } = await visitAddons({ booked: 'RETURN' });
  const [place] = passengerPlaces(addons().currentBooking);
  if (!place) throw new Error('Nobody travels');
  const ssrDetails = find(addons().availableSSRs.prevo?.[place.journeyKey], 'PCBF');
  dispatch(actions.addSSR({ ...keysOf(place), ssrType: 'prevo', ssrDetails }));

  await change(await retrieveBooking({ pnr: 'RETURN', lastName: 'Sharma' }), place);
  dispatch(actions.syncAddonsWithBooking({ ...flow, ssrAmountToPay: 499 }));
  await until(({ addons: { loading } }) => !loading.booking);
  expect(path()).toBe('/trips/details');
  expect(state().app.errorList).toMatchObject([{ title: 'Your choices were not kept' }]);
  expect(sentTo('/addSSRBulk')).toEqual([]);
});

test('a booked trip keeps all that is paid, also what is not on sale any more', () => {
  const tripDetails = { flow: 'tripDetailsFlow', checkinJourneys: [] } as const;
  const changed = samples
    .filter(({ journeys }) => journeys.length > 0)
    .filter((sample) => {
      const addons = openAddons(sample, tripDetails);
      const { tarlaCredit, ...availableSSRs } = addons.availableSSRs;
      return ssrChanges({ ...addons, availableSSRs }).length > 0;
    });
  expect(changed.map(({ recordLocator }) => recordLocator)).toEqual([]);
});

test('insurance is ordered anew for birth dates that were corrected after a look at the payment', async () => {
  const { dispatch, addons, open, until, sentTo } = await visitAddons({ from: 'DEL', to: 'BOM' });
  const enter = async (years: readonly string[]) => {
    const travellers = readTravellers(addons().currentBooking, addonsFlow, addons().travellersDobList);
    const entered = years.reduce(
      (list, year, index) => enterBirthday(addons().currentBooking, list, index, `${year}-03-05`),
      travellers,
    );
    dispatch(actions.setTravellersDobInsurance(entered));
    dispatch(actions.optInsurance({ opt: true, id: 1 }));
    const price = priceOf(addons());
    dispatch(actions.syncAddonsWithBooking({ ...addonsFlow, ssrAmountToPay: price }));
    await until(({ addons: { loading } }) => !loading.booking);
    dispatch(actions.resetState());
    dispatch(actions.setTravelInsuranceMeta(metaInfo.travelInsurance));
    await open();
    expect(addons().currentBooking.breakdown.balanceDue).toBe(price);
    expect(addons().travellersDobList.map(({ dob }) => dob?.slice(0, 4))).toEqual(years);
    return price;
  };
  dispatch(actions.setTravelInsuranceMeta(metaInfo.travelInsurance));
  const forBoth = await enter(['1990', '1985']);
  expect(await enter(['1937', '1985'])).toBe(forBoth - 249);
  expect(sentTo('/addSSRBulk')).toHaveLength(2);
});

describe('check-in', () => {
  const checkIn = async () => {
    const visit = await visitAddons({ checkin: 'OPENED' });
    return { ...visit, sync: actions.syncAddonsWithBooking({ ...visit.addonsFlow, ssrAmountToPay: 0 }) };
  };

  test('leads to the boarding passes when nothing is due', async () => {
    const { dispatch, addons, sync, until, path, sentTo } = await checkIn();
    const passengers = Object.keys(addons().currentBooking.passengers).map((passengerKey) => ({ passengerKey }));
    dispatch(sync);
    await until(({ addons: { loading } }) => !loading.booking);
    expect(path()).toBe('/checkin/boarding-pass');
    expect(sentTo('/addSSRBulk')).toMatchObject([{ keys: passengers.map(() => ({ ssrCode: 'WEBC' })) }]);
    expect(sentTo('/checkinForBooking')).toMatchObject([{ passengers, recordLocator: 'OPENED' }]);
  });

  test('commits before each journey, and does without all but the first', async () => {
    const { dispatch, addonsFlow: flow, until, meet, path, sentTo } = await visitAddons({ checkin: 'FAMOPN' });
    let commits = 0;
    meet((address) => (address.endsWith('/commit/update') && ++commits === 2 ? refusal(400) : undefined));
    dispatch(actions.syncAddonsWithBooking({ ...flow, ssrAmountToPay: 0 }));
    await until(({ addons: { loading } }) => !loading.booking);
    expect(path()).toBe('/checkin/boarding-pass');
    expect([commits, sentTo('/checkinForBooking').length]).toEqual([2, 2]);
  });

  test.each([
    ['/checkinForBooking', () => refusal(400)],
    ['/commit/update', (carryOut: () => Promise<Response>) => carryOut().then(noNetwork)],
  ])('needs no other commit after the first, which may have got no answer (%s)', async (failed, fail) => {
    const { dispatch, sync, until, meet, open, path } = await checkIn();
    meet((address, carryOut) => (address.endsWith(failed) ? fail(carryOut) : undefined));
    dispatch(sync);
    await until(({ addons: { loading } }) => !loading.booking);
    navigation.push('/booking/addons');
    await open();
    meet((address) => (address.endsWith('/commit/update') ? refusal(400) : undefined));
    dispatch(sync);
    await until(({ addons: { loading } }) => !loading.booking);
    expect(path()).toBe('/checkin/boarding-pass');
  });

  test('leaves it to the airline where that was chosen', async () => {
    const { dispatch, addons, sync, addonsFlow: checkinFlow, until, path, sentTo } = await checkIn();
    for (const action of switchAutoCheckIn(addons(), checkinFlow, true)) dispatch(action);
    dispatch(sync);
    await until(({ addons: { loading } }) => !loading.booking);
    expect(path()).toBe('/checkin/checked-in-sucess');
    expect(sentTo('/addSSRBulk')).toMatchObject([{ keys: [{ ssrCode: 'AUTC' }, { ssrCode: 'AUTC' }] }]);
    expect(sentTo('/checkinForBooking')).toEqual([]);
  });

  test('gives a seat to whoever had left it to the airline, though that can not be taken back', async () => {
    const { dispatch, addons, sync, addonsFlow: checkinFlow, until, meet, open, path, sentTo } = await checkIn();
    for (const action of switchAutoCheckIn(addons(), checkinFlow, true)) dispatch(action);
    dispatch(sync);
    await until(({ addons: { loading } }) => !loading.booking);
    navigation.push('/booking/addons');
    await open();
    for (const [index, place] of passengerPlaces(addons().currentBooking).entries()) {
      dispatch(takeSeat(addons(), place, index));
    }
    meet((address) => (address.endsWith('/deleteSSR') ? refusal(400) : undefined));
    dispatch(sync);
    await until(({ addons: { loading } }) => !loading.booking);
    expect([path(), sentTo('/deleteSSR').length]).toEqual(['/booking/prepayment', 2]);
  });

  test('checks nobody in without the seat that they chose', async () => {
    const { dispatch, addons, sync, until, meet, path, state, sentTo } = await checkIn();
    const [place] = passengerPlaces(addons().currentBooking);
    if (!place) throw new Error('Nobody travels');
    const seat = takeSeat(addons(), place, 0);
    dispatch(seat);
    meet((address) => (address.endsWith('/seat/assign') ? refusal(400) : undefined));
    dispatch(sync);
    await until(({ addons: { loading } }) => !loading.booking);
    expect(path()).toBe('/booking/addons/seatmap');
    expect(state().app.errorList).toMatchObject([{ title: 'Please choose another seat' }]);
    expect(sentTo('/checkinForBooking')).toEqual([]);

    meet(() => undefined);
    dispatch(actions.setSelectedSeats({ ...seat.data, seatInfo: {} }));
    dispatch(sync);
    await until(({ addons: { loading } }) => !loading.booking);
    expect(path()).toBe('/checkin/boarding-pass');
    expect(state().app.errorList).toEqual([]);
  });

  test('checks nobody in while the booking cannot be saved', async () => {
    const { dispatch, sync, until, meet, path, state, sentTo } = await checkIn();
    meet((address) => (address.endsWith('/commit/update') ? refusal(500) : undefined));
    dispatch(sync);
    await until(({ addons: { loading } }) => !loading.booking);
    expect(path()).toBe('/booking/addons');
    expect(state().app.errorList).toMatchObject([{ title: 'Your add-ons could not be saved' }]);
    expect(sentTo('/checkinForBooking')).toEqual([]);
  });
});

describe('once another tab has opened another booking', () => {
  const openAnother = () => retrieveBooking({ pnr: 'RETURN', lastName: 'Sharma' });

  test('a booked trip is opened again', async () => {
    const visit = await visitAddons({ checkin: 'OPENED' });
    await openAnother();
    visit.dispatch(actions.syncAddonsWithBooking({ ...visit.addonsFlow, ssrAmountToPay: 0 }));
    await visit.until(({ addons: { loading } }) => !loading.booking);
    expect(visit.path()).toBe('/checkin/boarding-pass');
    expect(visit.sentTo('/updateBookingContactDetailsAndSsrs')).toHaveLength(1);
    expect(visit.sentTo('/checkinForBooking')).toMatchObject([{ recordLocator: 'OPENED' }]);
  });

  test('a new booking is gone, and the other one stays as it is', async () => {
    const { dispatch, addons, until, path, state, sentTo } = await visitAddons({ from: 'DEL', to: 'BOM' });
    for (const action of chooseEverything(addons())) dispatch(action);
    await openAnother();
    dispatch(actions.syncAddonsWithBooking({ ...addonsFlow, ssrAmountToPay: 0 }));
    await until(({ addons: { loading } }) => !loading.booking);
    expect(path()).toBe('/booking/addons');
    expect(state().app.errorList).toMatchObject([{ title: 'Your booking is not open any more' }]);
    expect(addons().currentBooking.recordLocator).toBeNull();
    expect(sentTo('/addSSRBulk')).toEqual([]);
  });

  test('the other one is not settled in the place of a new one', async () => {
    const { dispatch, addons, until, meet, path, sentTo } = await visitAddons({ from: 'DEL', to: 'BOM' });
    for (const action of chooseEverything(addons())) dispatch(action);
    meet(async (address, carryOut) => {
      if (!address.endsWith('/addSSRBulk')) return undefined;
      const added = await carryOut();
      await openAnother();
      return added;
    });
    dispatch(actions.syncAddonsWithBooking({ ...addonsFlow, ssrAmountToPay: 0 }));
    await until(({ addons: { loading } }) => !loading.booking);
    expect([path(), sentTo('/zeroCancellation')]).toEqual(['/booking/addons', []]);
  });

  test('what was sent for a booked trip and not paid is still chosen', async () => {
    const { dispatch, addons, addonsFlow: flow, until, open, path, sentTo } = await visitAddons({ booked: 'RETURN' });
    const [place] = passengerPlaces(addons().currentBooking);
    if (!place) throw new Error('Nobody travels');
    const ssrDetails = find(addons().availableSSRs.prevo?.[place.journeyKey], 'PCBF');
    dispatch(actions.addSSR({ ...keysOf(place), ssrType: 'prevo', ssrDetails }));
    dispatch(takeSeat(addons(), place, 0));
    const sync = async () => {
      dispatch(actions.syncAddonsWithBooking({ ...flow, ssrAmountToPay: 1 }));
      await until(({ addons: { loading } }) => !loading.booking);
    };
    await sync();
    navigation.push('/booking/addons');
    await open();
    await openAnother();
    await retrieveBooking({ pnr: 'ONEWAY', lastName: 'Sharma' });
    await sync();
    expect(path()).toBe('/booking/prepayment');
    expect([sentTo('/seat/assign'), sentTo('/addSSRBulk')].map(({ length }) => length)).toEqual([2, 2]);
  });

  test('a paid seat that was changed and not booked yet is changed again, and not called taken', async () => {
    const { dispatch, addons, addonsFlow: flow, until, open, path, sentTo } = await visitAddons({ booked: 'EXTRAS' });
    const [place] = passengerPlaces(addons().currentBooking);
    if (!place) throw new Error('Nobody travels');
    dispatch(takeSeat(addons(), place, 5));
    const sync = async () => {
      dispatch(actions.syncAddonsWithBooking({ ...flow, ssrAmountToPay: 1 }));
      await until(({ addons: { loading } }) => !loading.booking);
    };
    await sync();
    navigation.push('/booking/addons');
    await open();
    await openAnother();
    await sync();
    expect(path()).toBe('/booking/prepayment');
    const [first, second] = sentTo('/seat/assign');
    expect(second).toEqual(first);
  });

  test('a paid combo that made room for TarlaMax does not come back beside it', async () => {
    const { dispatch, addons, addonsFlow: flow, until, open, path } = await visitAddons({ booked: 'RETURN' });
    const sync = async () => {
      dispatch(actions.syncAddonsWithBooking({ ...flow, ssrAmountToPay: 1 }));
      await until(({ addons: { loading } }) => !loading.booking);
    };
    const [, place] = passengerPlaces(addons().currentBooking);
    if (!place) throw new Error('Nobody travels');
    const ssrDetails = find(addons().availableSSRs.seatMealCombo?.[place.segmentKey], 'STML');
    dispatch(actions.addSSR({ ...keysOf(place), ssrType: 'seatMealCombo', ssrDetails }));
    dispatch(takeSeat(addons(), place, 4));
    await sync();
    await commitBooking(await readOpenBooking());
    navigation.push('/booking/addons');
    await open();

    const settings = { ...mealSettings, featureConfig: {} };
    const seats = Object.values(addons().seatMapAll[0]?.rows ?? {}).flat();
    const max = seats.find(
      ({ unitKey = '', availability }) =>
        availability === 5 && addons().tarlaMaxSeats[place.segmentKey]?.includes(unitKey),
    );
    dispatch(actions.setSeatMaps(addons().seatMapAll));
    const tap = seatTap(addons(), flow, place, max?.designator ?? '', settings, ['awaitSeatFare']);
    for (const action of tap.actions) dispatch(action);
    await sync();
    navigation.push('/booking/addons');
    await open();
    const { balanceDue } = addons().currentBooking.breakdown;
    await retrieveBooking({ pnr: 'ONEWAY', lastName: 'Sharma' });
    await sync();
    await open();
    expect([path(), addons().currentBooking.breakdown.balanceDue]).toEqual(['/booking/prepayment', balanceDue]);
  });
});

describe('while somebody else buys for the same trip', () => {
  /** Both open the add-ons; the other one is done first, with a seat, a meal and Prevo for the first passenger. */
  async function visitTogether() {
    const visit = await visitAddons({ booked: 'RETURN' });
    const { addons, dispatch, until } = visit;
    const [place, neighbour] = passengerPlaces(addons().currentBooking);
    if (!place || !neighbour) throw new Error('Nobody travels');
    const buyElsewhere = async () => {
      const { currentBooking, availableSSRs } = addons();
      const trip = await retrieveBooking({ pnr: 'RETURN', lastName: 'Sharma' });
      const { seatInfo } = takeSeat(addons(), place, 0).data;
      await assignSeat(trip, { ...place, unitKey: seatInfo.unitKey ?? '' });
      const offers = [
        find(availableSSRs.prevo?.[place.journeyKey], 'PCBF'),
        find(availableSSRs.meals?.[place.segmentKey]?.legs?.[firstLegOf(currentBooking, place)], 'VGML'),
      ];
      const keys = offers.map(({ ssrCode, passengersAvailability }) => ({
        ssrCode,
        passengerKey: place.passengerKey,
        ssrKey: passengersAvailability[place.passengerKey]?.ssrKey ?? '',
      }));
      await addSsrs(trip, keys);
      await commitBooking(trip);
      return seatInfo.unitDesignator;
    };
    const sync = async () => {
      dispatch(actions.syncAddonsWithBooking({ ...visit.addonsFlow, ssrAmountToPay: 1 }));
      await until(({ addons: { loading } }) => !loading.booking);
    };
    const seats = () =>
      Object.values(addons().selectedSeats[place.journeyKey]?.[place.segmentKey] ?? {}).map(
        ({ unitDesignator }) => unitDesignator,
      );
    return { ...visit, place, neighbour, buyElsewhere, sync, seats };
  }

  test('what they have paid for stays, and what was chosen here is bought', async () => {
    const { addons, dispatch, neighbour, buyElsewhere, sync, seats, sentTo, open, path } = await visitTogether();
    const own = takeSeat(addons(), neighbour, 4);
    dispatch(own);
    const theirs = await buyElsewhere();
    await sync();
    expect(path()).toBe('/booking/prepayment');
    expect([sentTo('/seat/remove'), sentTo('/deleteSSR')]).toEqual([[], []]);
    const both = [theirs, own.data.seatInfo.unitDesignator];
    expect(seats()).toEqual(both);
    await open();
    expect(seats()).toEqual(both);
  });

  test('what was sent before and not booked yet is bought all the same, with its combo', async () => {
    const { addons, dispatch, neighbour, buyElsewhere, sync, seats, sentTo, open, path } = await visitTogether();
    const { seatMealCombo } = addons().availableSSRs;
    const ssrDetails = find(seatMealCombo?.[neighbour.segmentKey], 'STML');
    const own = takeSeat(addons(), neighbour, 4);
    dispatch(actions.addSSR({ ...keysOf(neighbour), ssrType: 'seatMealCombo', ssrDetails }));
    dispatch(own);
    await sync();
    navigation.push('/booking/addons');
    await open();
    const theirs = await buyElsewhere();
    await sync();
    expect(path()).toBe('/booking/prepayment');
    expect(seats()).toEqual([theirs, own.data.seatInfo.unitDesignator]);
    expect(addons().seatMealComboAddonSegments).toEqual({ [neighbour.segmentKey]: [neighbour.passengerKey] });
    const [first, , last] = sentTo('/addSSRBulk');
    expect(last).toEqual(first);
  });

  test('a paid seat is still changed, and the new one not called taken', async () => {
    const { addons, dispatch, neighbour, buyElsewhere, sync, seats, open, path } = await visitTogether();
    const trip = await readOpenBooking();
    await assignSeat(trip, { ...neighbour, unitKey: takeSeat(addons(), neighbour, 4).data.seatInfo.unitKey ?? '' });
    await commitBooking(trip);
    await open();
    const own = takeSeat(addons(), neighbour, 5);
    dispatch(own);
    await sync();
    navigation.push('/booking/addons');
    await open();
    const theirs = await buyElsewhere();
    await sync();
    expect([path(), ...seats()]).toEqual(['/booking/prepayment', theirs, own.data.seatInfo.unitDesignator]);
  });

  test('a seat for the same passenger is left to them, and nothing is charged for a second one', async () => {
    const { addons, dispatch, place, buyElsewhere, sync, seats, sentTo, state, path } = await visitTogether();
    dispatch(takeSeat(addons(), place, 4));
    const theirs = await buyElsewhere();
    const assigned = sentTo('/seat/assign').length;
    await sync();
    expect(path()).toBe('/booking/addons/seatmap');
    expect(state().app.errorList[0]?.description).toContain(`(${theirs} stays)`);
    expect(sentTo('/seat/assign')).toHaveLength(assigned);
    expect(seats()[0]).toBe(theirs);
    expect([seatChanges(addons()), ssrChanges(addons())]).toEqual([{ removals: [], assignments: [] }, []]);
  });
});

test('a booked seat that another tab is changing is left to that one', async () => {
  const { addons, addonsFlow: flow, dispatch, until, path, state, sentTo } = await visitAddons({ booked: 'EXTRAS' });
  const [place] = passengerPlaces(addons().currentBooking);
  if (!place) throw new Error('Nobody travels');
  const seat = () => addons().selectedSeats[place.journeyKey]?.[place.segmentKey]?.[place.passengerKey]?.unitKey ?? '';
  const { unitKey = '' } = takeSeat(addons(), place, 5).data.seatInfo;
  const trip = await retrieveBooking({ pnr: 'EXTRAS', lastName: 'Sharma' });
  await removeSeat(trip, { ...place, unitKey: seat() });
  await assignSeat(trip, { ...place, unitKey });
  dispatch(actions.syncAddonsWithBooking({ ...flow, ssrAmountToPay: 1 }));
  await until(({ addons: { loading } }) => !loading.booking);
  expect([path(), state().app.errorList, seat()]).toEqual(['/booking/prepayment', [], unitKey]);
  expect(sentTo('/seat/assign')).toHaveLength(1);
});

describe('a seat that somebody else has taken', () => {
  const seatsOf = ({ selectedSeats }: LoadedAddons, table = selectedSeats) =>
    Object.values(table).flatMap((segments) =>
      Object.values(segments).flatMap((seats) => Object.values(seats).map(({ unitDesignator }) => unitDesignator)),
    );

  /** Refuses the seat that is asked for as the first, second and so on. */
  const refuseSeat = (turn: number) => {
    let asked = 0;
    return (address: string) => (address.endsWith('/seat/assign') && asked++ === turn ? refusal(400) : undefined);
  };

  test('ends the saving: its bundle is not sold, all else waits, and the seat map opens', async () => {
    const { dispatch, addons, until, meet, path, state, sentTo, open } = await visitAddons({ from: 'DEL', to: 'BOM' });
    for (const action of chooseEverything(addons())) dispatch(action);
    const [first, second] = seatsOf(addons());
    const sync = actions.syncAddonsWithBooking({ ...addonsFlow, ssrAmountToPay: 0 });
    meet(refuseSeat(1));
    dispatch(sync);
    await until(({ addons: { loading } }) => !loading.booking);
    expect(path()).toBe('/booking/addons/seatmap');
    expect(state().app.errorList).toMatchObject([
      {
        title: 'Please choose another seat',
        description: expect.stringContaining(
          `Not available any more: Seat + Meal Combo with seat ${second} on DEL - BOM.`,
        ),
      },
    ]);
    expect(sentTo('/addSSRBulk')).toEqual([]);
    expect(seatsOf(addons())).toEqual([first, undefined]);

    meet(() => undefined);
    const price = priceOf(addons());
    dispatch(sync);
    await until(({ addons: { loading } }) => !loading.booking);
    expect(path()).toBe('/booking/prepayment');
    expect(sentTo('/seat/assign')).toHaveLength(2);
    await open();
    expect(addons().currentBooking.breakdown.balanceDue).toBe(price);
  });

  test('names what is sold out, and sells nothing else', async () => {
    const { dispatch, addons, until, meet, path, state } = await visitAddons({ from: 'DEL', to: 'BOM' });
    for (const action of chooseEverything(addons())) dispatch(action);
    const { prevo: _, ...offers } = addons().availableSSRs;
    meet((address) => {
      if (address.endsWith('/ssrsForBooking')) return answer(offers);
      return address.endsWith('/addSSRBulk') ? refusal(400) : undefined;
    });
    const price = priceOf(addons());
    dispatch(actions.syncAddonsWithBooking({ ...addonsFlow, ssrAmountToPay: 0 }));
    await until(({ addons: { loading } }) => !loading.booking);
    expect([path(), priceOf(addons())]).toEqual(['/booking/addons', price]);
    expect(state().app.errorList.map(({ description }) => description)).toEqual([
      'Not on sale any more: Prevo on DEL - BOM. Please take it off your choice.',
    ]);
  });

  test('leaves both where they are who wanted to swap', async () => {
    const { dispatch, addons, addonsFlow: flow, until, meet, sentTo } = await visitAddons({ booked: 'EXTRAS' });
    const booked = seatsOf(addons());
    const places = passengerPlaces(addons().currentBooking);
    const seats = places.map(
      ({ journeyKey, segmentKey, passengerKey }) =>
        addons().selectedSeats[journeyKey]?.[segmentKey]?.[passengerKey] ?? {},
    );
    for (const [index, place] of places.entries()) dispatch(chooseSeat(place, seats[1 - index] ?? {}));
    expect(seatsOf(addons())).toEqual(booked.toReversed());
    meet(refuseSeat(1));
    dispatch(actions.syncAddonsWithBooking({ ...flow, ssrAmountToPay: 0 }));
    await until(({ addons: { loading } }) => !loading.booking);
    expect(sentTo('/commit/update')).toEqual([]);
    expect([seatsOf(addons(), addons().storedSeats), seatsOf(addons())]).toEqual([booked, booked]);
    expect(addons().currentBooking.breakdown.balanceDue).toBe(0);
  });

  test('is another matter than a trip that was changed elsewhere, which refuses all of them', async () => {
    const { dispatch, addons, addonsFlow: flow, until, meet, path, state } = await visitAddons({ booked: 'EXTRAS' });
    const [place] = passengerPlaces(addons().currentBooking);
    if (!place) throw new Error('Nobody travels');
    dispatch(takeSeat(addons(), place, 5));
    const chosen = seatsOf(addons());
    const outdated = () => refusal(409, 'nsk-server:BookingWasModified');
    meet((address) => (address.endsWith('/seat/remove') ? outdated() : undefined));
    dispatch(actions.syncAddonsWithBooking({ ...flow, ssrAmountToPay: 0 }));
    await until(({ addons: { loading } }) => !loading.booking);
    expect([path(), seatsOf(addons())]).toEqual(['/booking/addons', chosen]);
    expect(state().app.errorList).toMatchObject([{ title: 'Your trip has changed' }]);
  });

  test('leaves the one that is paid, though that can not be had again either', async () => {
    const { dispatch, addons, addonsFlow: flow, until, meet } = await visitAddons({ booked: 'EXTRAS' });
    const [place] = passengerPlaces(addons().currentBooking);
    if (!place) throw new Error('Nobody travels');
    const booked = seatsOf(addons());
    dispatch(takeSeat(addons(), place, 5));
    meet((address) => (address.endsWith('/seat/assign') ? refusal(400) : undefined));
    dispatch(actions.syncAddonsWithBooking({ ...flow, ssrAmountToPay: 0 }));
    await until(({ addons: { loading } }) => !loading.booking);
    expect(seatsOf(addons(), addons().storedSeats)).toEqual(booked);
    expect(seatsOf(addons())).toEqual(booked);
  });

  test('leaves the one that is paid, and commits nothing', async () => {
    const { dispatch, addons, addonsFlow: flow, until, meet, path, sentTo } = await visitAddons({ booked: 'EXTRAS' });
    const [place] = passengerPlaces(addons().currentBooking);
    if (!place) throw new Error('Nobody travels');
    const booked = seatsOf(addons());
    dispatch(takeSeat(addons(), place, 5));
    expect(seatsOf(addons())).not.toEqual(booked);
    meet(refuseSeat(0));
    dispatch(actions.syncAddonsWithBooking({ ...flow, ssrAmountToPay: 0 }));
    await until(({ addons: { loading } }) => !loading.booking);
    expect([sentTo('/seat/remove'), sentTo('/seat/assign')].map(({ length }) => length)).toEqual([1, 2]);
    expect(sentTo('/commit/update')).toEqual([]);
    expect(addons().currentBooking.breakdown.balanceDue).toBe(0);
    expect(seatsOf(addons(), addons().storedSeats)).toEqual(booked);
    expect(seatsOf(addons())).toEqual(booked);
    expect([seatChanges(addons()), ssrChanges(addons())]).toEqual([{ removals: [], assignments: [] }, []]);

    dispatch(actions.syncAddonsWithBooking({ ...flow, ssrAmountToPay: 0 }));
    await until(({ addons: { loading } }) => !loading.booking);
    expect([path(), sentTo('/commit/update')]).toEqual(['/trips/details', []]);
  });

  test('is asked for although the old one was not taken back', async () => {
    const { dispatch, addons, addonsFlow: flow, until, meet, sentTo } = await visitAddons({ booked: 'EXTRAS' });
    const [place] = passengerPlaces(addons().currentBooking);
    if (!place) throw new Error('Nobody travels');
    const booked = seatsOf(addons());
    dispatch(takeSeat(addons(), place, 5));
    meet((address) => (address.endsWith('/seat/remove') ? refusal(400) : undefined));
    dispatch(actions.syncAddonsWithBooking({ ...flow, ssrAmountToPay: 0 }));
    await until(({ addons: { loading } }) => !loading.booking);
    expect(sentTo('/seat/assign')).toHaveLength(1);
    expect(seatsOf(addons())).toEqual(booked);
  });
});

describe('a paid seat that was given back before the line broke', () => {
  async function loseLine() {
    const visit = await visitAddons({ booked: 'EXTRAS' });
    const { addons, addonsFlow: flow, dispatch, until, meet } = visit;
    const [place] = passengerPlaces(addons().currentBooking);
    if (!place) throw new Error('Nobody travels');
    const seat = () => addons().selectedSeats[place.journeyKey]?.[place.segmentKey]?.[place.passengerKey]?.unitKey;
    const sync = async () => {
      dispatch(actions.syncAddonsWithBooking({ ...flow, ssrAmountToPay: 0 }));
      await until(({ addons: { loading } }) => !loading.booking);
    };
    const own = seat();
    const next = takeSeat(addons(), place, 5);
    dispatch(next);
    meet((address) => (address.endsWith('/seat/assign') ? noNetwork() : undefined));
    await sync();
    expect(seat()).toBe(next.data.seatInfo.unitKey);
    meet(() => undefined);
    return { ...visit, seat, own, next, sync };
  }

  test('is followed by the new one at the next press', async () => {
    const { seat, next, sync, sentTo, open } = await loseLine();
    await sync();
    expect(sentTo('/seat/remove')).toHaveLength(1);
    await open();
    expect(seat()).toBe(next.data.seatInfo.unitKey);
  });

  test('comes back where the new one is refused by then', async () => {
    const { seat, own, meet, sync, sentTo } = await loseLine();
    meet((address) => (address.endsWith('/seat/assign') ? refusal(400) : undefined));
    await sync();
    expect([seat(), sentTo('/commit/update')]).toEqual([own, []]);
  });

  test('comes back after a reload that has forgotten the choice', async () => {
    const { dispatch, seat, own, open, path, sync, sentTo } = await loseLine();
    dispatch(actions.resetState());
    await open();
    expect(seat()).toBeUndefined();
    await sync();
    expect([seat(), path(), sentTo('/commit/update')]).toEqual([own, '/trips/details', []]);
  });
});

test('a seat whose answer got lost is its traveller’s own, who may choose another one', async () => {
  const { dispatch, addons, until, meet, path, state, open } = await visitAddons({ from: 'DEL', to: 'BOM' });
  const [place] = passengerPlaces(addons().currentBooking);
  if (!place) throw new Error('Nobody travels');
  const sync = async () => {
    dispatch(actions.syncAddonsWithBooking({ ...addonsFlow, ssrAmountToPay: 0 }));
    await until(({ addons: { loading } }) => !loading.booking);
  };
  dispatch(takeSeat(addons(), place, 0));
  let isOffline = false;
  meet((address, carryOut) => {
    if (isOffline) return noNetwork();
    isOffline = address.endsWith('/seat/assign');
    return isOffline ? carryOut().then(noNetwork) : undefined;
  });
  await sync();
  meet(() => undefined);
  const next = takeSeat(addons(), place, 1);
  dispatch(next);
  await sync();
  expect([path(), state().app.errorList]).toEqual(['/booking/prepayment', []]);
  await open();
  expect(addons().storedSeats[place.journeyKey]?.[place.segmentKey]?.[place.passengerKey]).toMatchObject({
    unitKey: next.data.seatInfo.unitKey,
  });
});

test('a virus test that the fare includes keeps nobody from the rest', async () => {
  jest.setSystemTime(new Date('2024-03-05T06:00:00Z'));
  const flex = { from: 'DEL', to: 'BOM', fare: FLEX_CLASSES[0] };
  const { dispatch, addons, until, meet, path, state, sentTo } = await visitAddons(flex);
  const [place] = passengerPlaces(addons().currentBooking);
  if (!place) throw new Error('Nobody travels');
  const ssrDetails = find(addons().availableSSRs.baggage?.[place.journeyKey], 'EB05');
  dispatch(actions.addSSR({ ...keysOf(place), ssrType: 'baggage', ssrDetails }));
  for (const action of tidyUp(addons(), addonsFlow, mealSettings)) dispatch(action);
  let orders = 0;
  meet((address) => (address.endsWith('/addSSRBulk') && ++orders === 2 ? refusal(400) : undefined));
  dispatch(actions.syncAddonsWithBooking({ ...addonsFlow, ssrAmountToPay: 0 }));
  await until(({ addons: { loading } }) => !loading.booking);
  expect([path(), state().app.errorList]).toEqual(['/booking/prepayment', []]);
  expect(sentTo('/addSSRBulk')).toMatchObject([
    { keys: [{ ssrCode: 'EB05' }] },
    { keys: [{ ssrCode: 'RTPC' }, { ssrCode: 'RTPC' }] },
  ]);
  expect(ssrChanges(addons()).filter(({ type }) => type === 'coronaTest')).toEqual([]);
});

test('old seats are given back before new ones are taken, and whoever gets none goes back with the one who followed', async () => {
  const { addons } = await visitAddons({ booked: 'EXTRAS' });
  const { storedSeats, currentBooking } = addons();
  const [journey] = currentBooking.journeys;
  const [priya = '', dev = ''] = Object.keys(currentBooking.passengers);
  const segmentKey = journey?.segments[0]?.segmentKey ?? '';
  const seats = storedSeats[journey?.journeyKey ?? '']?.[segmentKey] ?? {};
  const [own = {}, other = {}] = [seats[priya], seats[dev]];
  const chosen = { [priya]: other, [dev]: { unitKey: 'free' } };
  const changes = seatChanges({
    ...addons(),
    selectedSeats: { [journey?.journeyKey ?? '']: { [segmentKey]: chosen } },
  });
  const seatOf = (places: readonly { readonly unitKey: string }[]) => places.map(({ unitKey }) => unitKey);
  expect([changes.removals, changes.assignments].map(seatOf)).toEqual([
    [own.unitKey, other.unitKey],
    [other.unitKey, 'free'],
  ]);
  const [follower, first] = changes.assignments;
  expect(findReturning(first ? [first] : [], changes)).toEqual([first, follower]);
  expect(findReturning(follower ? [follower] : [], changes)).toEqual([follower]);
});

describe('what fails', () => {
  const trip = { from: 'DEL', to: 'BOM' };

  test('leaves the choices for another attempt, which sends only what is missing', async () => {
    const { dispatch, addons, until, meet, path, state, sentTo } = await visitAddons(trip);
    for (const action of chooseEverything(addons())) dispatch(action);
    const price = priceOf(addons());
    const sync = actions.syncAddonsWithBooking({ ...addonsFlow, ssrAmountToPay: price });

    meet((address) => (address.endsWith('/addSSRBulk') ? refusal(500) : undefined));
    dispatch(sync);
    await until(({ addons: { loading } }) => !loading.booking);
    expect(path()).toBe('/booking/addons');
    expect(state().app.errorList).toMatchObject([{ title: 'Your add-ons could not be saved' }]);
    expect(priceOf(addons())).toBe(price);

    meet(() => undefined);
    dispatch(sync);
    await until(({ addons: { loading } }) => !loading.booking);
    expect(path()).toBe('/booking/prepayment');
    expect(state().app.errorList).toEqual([]);
    expect(sentTo('/seat/assign')).toHaveLength(2);
  });

  test.each([
    ['/zeroCancellation', 'bookingFlow', '/booking/prepayment'],
    ['/addConfirmComment', 'modificationFlow', '/booking/confirmation'],
    ['/insuranceFee', 'modificationFlow', '/booking/confirmation'],
  ] as const)('stops nobody where the booking can do without it: %s', async (address, flow, next) => {
    const visit = flow === 'bookingFlow' ? trip : { booked: 'RETURN' };
    const { dispatch, until, meet, path, state, sentTo } = await visitAddons(visit);
    meet((requested) => (requested.endsWith(address) ? refusal(500) : undefined));
    const data = { flow, checkinJourneys: [], ssrAmountToPay: 0, addChangeFlightComment: flow === 'modificationFlow' };
    dispatch(actions.syncAddonsWithBooking(data));
    await until(({ addons: { loading } }) => !loading.booking);
    expect(sentTo(address)).not.toEqual([]);
    expect([path(), state().app.errorList]).toEqual([next, []]);
  });

  test('keeps the traveller and their choices, unless it is a refusal', async () => {
    const { dispatch, addons, until, meet, open, path, state, sentTo } = await visitAddons(trip);
    const send = async (address: string, fail: () => Response) => {
      meet((requested) => (requested.endsWith(address) ? fail() : undefined));
      dispatch(actions.syncAddonsWithBooking({ ...addonsFlow, ssrAmountToPay: 0 }));
      await until(({ addons: { loading } }) => !loading.booking);
      return [path(), state().app.errorList[0]?.id, priceOf(addons())];
    };
    for (const action of chooseEverything(addons())) dispatch(action);
    const price = priceOf(addons());
    expect(await send('/seat/assign', () => refusal(500))).toEqual(['/booking/addons', 'addons_not_saved', price]);
    expect(await send('/seat/assign', () => refusal(440))).toEqual(['/booking/addons', 'addons_not_saved', price]);
    expect(await send('/seat/assign', noNetwork)).toEqual(['/booking/addons', 'addons_not_saved', price]);
    expect(await send('/seat/assign', () => refusal(400))).toEqual([
      '/booking/addons/seatmap',
      'addons_not_saved',
      expect.any(Number),
    ]);

    navigation.push('/booking/addons');
    expect(await send('/nothing', noNetwork)).toEqual(['/booking/prepayment', undefined, expect.any(Number)]);
    navigation.push('/booking/addons');
    await open();
    for (const action of dropBags(addons())) dispatch(action);
    const withoutBags = priceOf(addons());
    const orders = sentTo('/addSSRBulk').length;
    expect(await send('/deleteSSR', () => refusal(400))).toEqual(['/booking/addons', 'addons_not_saved', withoutBags]);
    expect(state().app.errorList[0]?.description).toContain('on DEL - BOM could not be taken off');
    expect(sentTo('/addSSRBulk')).toHaveLength(orders);
    expect(await send('/deleteSSR', noNetwork)).toEqual(['/booking/addons', 'addons_not_saved', withoutBags]);
  });

  test('calls nothing booked where nothing was chosen', async () => {
    const { dispatch, addonsFlow: flow, until, path, sentTo } = await visitAddons({ booked: 'EXTRAS' });
    dispatch(actions.syncAddonsWithBooking({ ...flow, ssrAmountToPay: 0 }));
    await until(({ addons: { loading } }) => !loading.booking);
    expect([path(), sentTo('/commit/update')]).toEqual(['/trips/details', []]);
  });

  test('announces no refund until the change is saved', async () => {
    const { dispatch, until, meet, path, state } = await visitAddons({ checkin: 'OPENED' });
    const sync = actions.syncAddonsWithBooking({ flow: 'modificationFlow', checkinJourneys: [], ssrAmountToPay: -500 });
    const owed: Parameters<typeof meet>[0] = async (address, carryOut) => {
      if (!address.endsWith('/booking/getCurrent')) return undefined;
      const { data }: { data: Booking } = await (await carryOut()).json();
      return answer({ data: { ...data, breakdown: { ...data.breakdown, balanceDue: -500 } } });
    };
    meet((address, carryOut) => (address.endsWith('/commit/update') ? refusal(500) : owed(address, carryOut)));
    dispatch(sync);
    await until(({ addons: { loading } }) => !loading.booking);
    expect(state().app.errorList).toMatchObject([{ title: 'Your add-ons could not be saved' }]);

    meet(owed);
    dispatch(sync);
    await until(({ addons: { loading } }) => !loading.booking);
    expect(path()).toBe('/booking/confirmation');
    expect(state().app.errorList).toMatchObject([{ title: 'Booking Updated' }]);
  });

  test('takes no meal away where the offers are missing, neither from the booking nor from the price', async () => {
    const { dispatch, addons, until, meet, open, sentTo } = await visitAddons(trip);
    for (const action of chooseEverything(addons())) dispatch(action);
    const sync = actions.syncAddonsWithBooking({ ...addonsFlow, ssrAmountToPay: 0 });
    dispatch(sync);
    await until(({ addons: { loading } }) => !loading.booking);

    const price = priceOf(addons());
    dispatch(actions.resetState());
    meet((address) => (address.endsWith('/ssrsForBooking') ? refusal(500) : undefined));
    await open();
    expect(addons().availableSSRs).toEqual({});
    expect(priceOf(addons())).toBe(price);
    dispatch(sync);
    await until(({ addons: { loading } }) => !loading.booking);
    expect(sentTo('/deleteSSR')).toEqual([]);
  });

  test('ends the loading of a booking that does not come', async () => {
    const { dispatch, until, meet, state } = await visitAddons(trip);
    dispatch(actions.resetState());
    meet((address) => (address.endsWith('/getCurrent') ? refusal(500) : undefined));
    dispatch(actions.fetchCurrentBooking({ ...addonsFlow, metaInfo }));
    await until(({ addons: { loading } }) => !loading.booking && !loading.addons && !loading.insurance);
    expect(state().addons.currentBooking).toEqual({});
  });
});
