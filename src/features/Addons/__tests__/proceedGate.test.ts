import { mealSettings } from '#/testing/extraTaps';
import type { Place } from '#/types/addons';
import { now, sampleOf } from '#/utils/booking/__tests__/samples';
import { defaultMetaInfo } from '#/utils/config/defaultMetaInfo';
import { HOUR } from '#/utils/durations';
import { mapValues } from '#/utils/mapValues';
import type { Reservation } from '../../../../backend/domain/reservation';
import { commit, sellSeats, sellSsrs } from '../../../../backend/domain/selling';
import { addSSRHotMeals, setSelectedSeats } from '../model/actions';
import { isTarlaMaxMealDisabled } from '../model/rules/bundles/tarlaMaxMeal';
import type { MealSettings } from '../model/rules/meals/mealMenu';
import { requiredInfoRemaining } from '../model/rules/proceedGate';
import { chooseType, wheelChairTypes } from '../model/rules/wheelchairChoice';
import type { AddonsFlow, LoadedAddons } from '../model/types';
import { combo, meal, openAddons, placesOf, play, sit, withFare } from './openAddons';

const newBooking: AddonsFlow = { flow: 'bookingFlow', checkinJourneys: [] };
/** Two passengers to Goa and back. */
const reservation = { ...sampleOf('RETURN'), recordLocator: null };
const start = openAddons(reservation);
const [first, second, firstBack] = placesOf(start) as [Place, Place, Place];

const ask = (addons: LoadedAddons, flow = newBooking, settings: MealSettings = mealSettings) =>
  requiredInfoRemaining(addons, flow, settings, now);
const lacking = (what: string, product: string, flights: string) =>
  `You have not selected ${what} for your ${product} journey(s): ${flights}`;

test('a booking without bundles may go on', () => expect(ask(start)).toBeUndefined());

test('a combo needs a seat and a meal, wherever the meal stands', () => {
  const chosen = play(start, combo(start, first), combo(start, firstBack));
  const flights = 'DEL - GOI (Miss. Priya Sharma), GOI - DEL (Miss. Priya Sharma)';
  expect(ask(chosen)?.errorMsg).toBe(lacking('seat(s) and meal(s)', 'Seat + Meal Combo', flights));
  const seated = play(chosen, sit(first), sit(firstBack));
  expect(ask(seated)).toEqual({
    errorMsg: lacking('meal(s)', 'Seat + Meal Combo', flights),
    remedy: { path: 'meals', subFlow: 'seatMealCombo', place: first },
  });

  const [leg] = start.currentBooking.journeys[1]?.segments[0]?.legs ?? [];
  const legMeal = { ...meal(start, firstBack, 'VGML').data, currentSegmentKey: firstBack.segmentKey };
  const served = play(
    seated,
    meal(start, first, 'VGML'),
    addSSRHotMeals({ ...legMeal, currentLegKey: leg?.legKey ?? '' }),
  );
  expect(ask(served)).toBeUndefined();
});

test('a TarlaMax fare comes with a seat and a meal for everybody', () => {
  const addons = openAddons(withFare(reservation, 'TC'));
  const all = placesOf(addons);
  const flights = 'DEL - GOI, GOI - DEL';
  expect(ask(addons)?.errorMsg).toBe(lacking('free seat(s) and meal(s)', 'TarlaMax', flights));
  const seated = play(addons, ...all.map((place) => sit(place, ['tarlaMax'])));
  expect(ask(seated)).toMatchObject({ remedy: { path: 'meals', subFlow: 'tarlaMax' } });
  expect(ask(play(seated, ...all.map((place) => meal(addons, place, 'VMAX'))))).toBeUndefined();
});

test('at check-in only the flights and passengers that check in are looked at', () => {
  const addons = play(openAddons(withFare(reservation, 'TC')), sit(first), meal(start, first, 'VMAX'));
  const { journeyKey, segmentKey, passengerKey } = first;
  const checkIn = (...passengers: string[]): AddonsFlow => ({
    flow: 'webCheckInFlow',
    checkinJourneys: [{ journeyKey, segments: [{ segmentKey, passengers }] }],
  });
  expect(ask(addons, checkIn(passengerKey))).toBeUndefined();
  expect(ask(addons, checkIn(passengerKey, second.passengerKey))?.errorMsg).toBe(
    lacking('free seat(s)', 'TarlaMax', 'DEL - GOI (Mr. Dev Sharma)'),
  );
});

test('the fare for government employees comes before all else', () => {
  const addons = play(openAddons(withFare(reservation, 'GE')), combo(start, first));
  expect(ask(addons)).toEqual({
    errorMsg: 'You have not selected a free meal or seat for your Govt. Emp. fare: DEL - GOI, GOI - DEL',
    remedy: { path: 'seatmap', subFlow: 'chooseSeats', place: first },
  });
});

test('the free meal of a fare for government employees is asked for as long as it can be chosen', () => {
  const addons = openAddons(withFare(reservation, 'GE'));
  const seated = play(addons, ...placesOf(addons).map((place) => sit(place)));
  expect(ask(seated)?.errorMsg).toContain('Govt. Emp. fare');
  expect(ask(seated, { flow: 'tripDetailsFlow', checkinJourneys: [] })).toBeUndefined();
});

const { metaInfo, mealsmetaInfo } = mealSettings;
const outOfSeason = mealsmetaInfo.mealsSetting.meals.map((setting) => ({
  ...setting,
  applicableTravelDates: [{ startDate: '01/01/2020', endDate: '31/01/2020' }],
}));

test.each<[string, string, Partial<MealSettings>]>([
  ['is out of season', 'TC', { mealsmetaInfo: { ...mealsmetaInfo, mealsSetting: { meals: outOfSeason } } }],
  [
    'TarlaMax comes without on these days',
    'TC',
    { metaInfo: { ...metaInfo, disabledTarlaMaxMealDates: { from: '2024-01-01', till: '2024-12-31' } } },
  ],
  [
    'isn’t sold at all',
    'GE',
    { metaInfo: { ...metaInfo, disabledAddons: { ...defaultMetaInfo.disabledAddons, global: ['meals'] } } },
  ],
])('no meal is asked for that %s', (_, fare, settings) => {
  const addons = openAddons(withFare(reservation, fare));
  const seated = play(addons, ...placesOf(addons).map((place) => sit(place, ['tarlaMax'])));
  expect(ask(seated)?.remedy?.path).toBe('meals');
  expect(ask(seated, newBooking, { ...mealSettings, ...settings })).toBeUndefined();
});

describe('a wheelchair', () => {
  const { passengerKey } = first;
  const withWheelChair = (ssrCode: string, note: string) =>
    sellSsrs(
      reservation,
      placesOf(start)
        .filter((place) => place.passengerKey === passengerKey)
        .map(({ segmentKey }) => ({ passengerKey, ssrCode, note, segmentKeys: [segmentKey], amount: 0 })),
      now,
    );
  const book = (...wheelChair: Parameters<typeof withWheelChair>) => openAddons(withWheelChair(...wheelChair));
  const seated = (addons: LoadedAddons, unitDesignator: string) =>
    play(
      addons,
      ...[first, firstBack].map((place) => {
        const { data } = sit(place);
        return setSelectedSeats({ ...data, seatInfo: { ...data.seatInfo, unitDesignator } });
      }),
    );

  test.each([
    ['with its reason and a seat', seated(book('WCHR', 'Medical Reason;'), '9C'), undefined],
    ['without a reason', seated(book('WCHR', 'Other'), '9C'), /Type or Reason/],
    ['without a seat', book('WCHR', 'Senior Citizen;Slow'), /not chosen seats/],
    ['without an escort, in a row for others', seated(book('WCHU', 'Medical Reason;'), '20A'), /without an escort/],
    ['in the first row', seated(book('WCHR', 'Medical Reason;'), '1C'), /emergency seat/],
  ])('%s', (_, addons, message) => {
    const answer = ask(addons)?.errorMsg;
    if (message) expect(answer).toMatch(message);
    else expect(answer).toBeUndefined();
  });

  test('is explained on a booked trip too, unless it is booked already', () => {
    const tripDetails: AddonsFlow = { flow: 'tripDetailsFlow', checkinJourneys: [] };
    const booked = openAddons(sampleOf('RETURN'), tripDetails);
    const taken = play(booked, ...chooseType(booked, first, wheelChairTypes(booked, first)[0]));
    expect(ask(seated(taken, '9C'), tripDetails)?.errorMsg).toMatch(/Type or Reason/);

    const paid = openAddons(commit(withWheelChair('WCHR', 'Other'), 'RETURN', now), tripDetails);
    expect(ask(seated(paid, '9C'), tripDetails)).toBeUndefined();
  });
});

test('whoever has got an infant since leaves the exit, and the row of another infant, on a booked trip too', () => {
  const tripDetails: AddonsFlow = { flow: 'tripDetailsFlow', checkinJourneys: [] };
  const reservation = sampleOf('FAMILY');
  const family = openAddons(reservation, tripDetails);
  const [mother, father] = placesOf(family) as [Place, Place];
  const sitAt = (place: Place, unitDesignator: string) => {
    const { data } = sit(place);
    return setSelectedSeats({ ...data, seatInfo: { ...data.seatInfo, unitDesignator } });
  };
  expect(ask(play(family, sitAt(father, '1C')), tripDetails)).toBeUndefined();
  expect(ask(play(family, sitAt(mother, '1C')), tripDetails)?.errorMsg).toMatch(/emergency seat/);

  const sideBySide = [sitAt(mother, '9C'), sitAt(father, '9D')];
  expect(ask(play(family, ...sideBySide), tripDetails)).toBeUndefined();
  const { infant } = reservation.travellers[0] ?? {};
  const travellers = reservation.travellers.map((traveller) =>
    traveller.passengerKey === father.passengerKey ? { ...traveller, infant } : traveller,
  );
  const withTwo = openAddons({ ...reservation, travellers }, tripDetails);
  expect(ask(play(withTwo, ...sideBySide), tripDetails)?.errorMsg).toMatch(/Only one infant/);
});

describe('a seat in the first row that was booked before', () => {
  const tripDetails: AddonsFlow = { flow: 'tripDetailsFlow', checkinJourneys: [] };
  const family = sampleOf('FAMILY');
  const [mother, , child] = placesOf(openAddons(family, tripDetails)) as [Place, Place, Place];
  const seat = { unitDesignator: '1C', seatInformation: { propertyList: { EXITROW: 'TRUE' } }, amount: 500 };
  const sell = ({ segmentKey, passengerKey }: Place) => sellSeats(family, [{ ...seat, segmentKey, passengerKey }], now);
  const open = (reservation: Reservation) => openAddons(reservation, tripDetails);

  test('stays a child’s, unless it was only kept for the payment', () => {
    expect(ask(open(commit(sell(child), 'FAMILY', now)), tripDetails)).toBeUndefined();
    expect(ask(open(sell(child)), tripDetails)?.errorMsg).toMatch(/emergency seat/);
  });

  test('is left by an infant, for whom the staff has to find one where none is free', () => {
    const addons = open(commit(sell(mother), 'FAMILY', now));
    expect(ask(addons, tripDetails)).toMatchObject({
      errorMsg: expect.stringMatching(/please change your seat/),
      remedy: { place: mother },
    });
    const seatMapAll = addons.seatMapAll.map((map) => ({
      ...map,
      rows: mapValues(map.rows ?? {}, (row) => row.map((unit) => ({ ...unit, availability: 1 }))),
    }));
    expect(ask({ ...addons, seatMapAll }, tripDetails)).toEqual({
      errorMsg: expect.stringMatching(/^BOM - DEL.*Reservation Helpline/),
    });
  });
});

test('TarlaMax comes without its meal close to the departure, and in the time that the settings name', () => {
  const { currentBooking } = start;
  const [flight] = currentBooking.journeys[0]?.segments ?? [];
  if (!flight) throw new Error('No flight');
  const departure = new Date(`${flight.designator.departure}+05:30`).getTime();
  const isLeftOut = (hoursBefore: number, from = '', till = '') =>
    isTarlaMaxMealDisabled(currentBooking, flight, { from, till }, new Date(departure - hoursBefore * HOUR));

  expect([-1, 0.9, 1, 6.9, 7].map((hours) => isLeftOut(hours))).toEqual([false, false, true, true, false]);
  const day = flight.designator.departure;
  expect([isLeftOut(48, day, '2999-01-01'), isLeftOut(48, '2000-01-01', day)]).toEqual([true, false]);
});
