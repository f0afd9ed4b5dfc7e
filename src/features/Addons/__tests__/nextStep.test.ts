import { initialState } from '#/features/App/model/initialState';
import { mealSettings } from '#/testing/extraTaps';
import type { Place } from '#/types/addons';
import { now, sampleOf } from '#/utils/booking/__tests__/samples';
import { bookingInfoStatus } from '#/utils/booking/codeLists';
import { getDepartureInstant } from '#/utils/booking/flight';
import { HOUR } from '#/utils/durations';
import { metaInfo } from '../../../../backend/data/metaInfo';
import { commit } from '../../../../backend/domain/selling';
import {
  addWheelChairSsr,
  optInsurance,
  setChooseSeatsFlowStatus,
  setSeatMaps,
  setSeatMealComboFlowStatus,
  setTarlaMaxFlowDesktop,
  setTravelInsuranceMeta,
  setTravellersDobInsurance,
  toggleZeroCancellationTnC,
} from '../model/actions';
import { switchAutoCheckIn } from '../model/autoCheckIn';
import { tidyUp } from '../model/backOnList';
import { isAutoCheckInChosen } from '../model/cards';
import { nextFromList } from '../model/next/fromList';
import { nextFromMeals, nextFromSeatMap } from '../model/next/fromScreens';
import type { Answers, NextStep, Situation } from '../model/next/step';
import { switchMembership } from '../model/rules/bundles/tarlaMaxToggle';
import { readTravellers } from '../model/rules/insurance/insuredTravellers';
import { seatTap } from '../model/rules/seats/seatTap';
import { keysOf } from '../model/rules/tapSteps';
import { areTarlaMaxSeatsDue } from '../model/tarlaMaxCard';
import { tapTick } from '../model/ticks';
import type { AddonsFlow, LoadedAddons } from '../model/types';
import { combo, meal, openAddons, placesOf, play, sit, withFare } from './openAddons';

const app = {
  ...initialState,
  metaInfo: { ...initialState.metaInfo, ...metaInfo },
  mealsmetaInfo: mealSettings.mealsmetaInfo,
};
const onOtherAircraft = mealSettings.mealsmetaInfo.mealsSetting.meals.map((meal) => ({
  ...meal,
  equipmentTypes: ['DH8-90A'],
}));
const newBooking: AddonsFlow = { flow: 'bookingFlow', checkinJourneys: [] };
/** Two passengers to Goa and back. */
const reservation = { ...sampleOf('RETURN'), recordLocator: null };
const start = openAddons(reservation);
const [first, second, , secondBack] = placesOf(start) as [Place, Place, Place, Place];

const asking =
  (decide: typeof nextFromList) =>
  (addons: LoadedAddons, answers: Answers = {}, addonsFlow = newBooking): NextStep =>
    decide({ addons, addonsFlow, app, query: {}, answers, now });
const fromList = asking(nextFromList);
const fromSeatMap = asking(nextFromSeatMap);
const fromMeals = asking(nextFromMeals);

const refusal = (id: string) => ({ type: 'refuse', reason: { id } });

test('a fare with a seat and a meal leads to whichever is missing', () => {
  const addons = play(openAddons(withFare(reservation, 'TC')), setTarlaMaxFlowDesktop(true));
  expect(fromList(addons)).toMatchObject({
    reason: {
      description: 'You have not selected free seat(s) and meal(s) for your TarlaMax journey(s): DEL - GOI, GOI - DEL',
    },
  });
  expect(fromSeatMap(addons)).toMatchObject(refusal('tarlamax_seat_selection'));
  const seated = play(addons, ...placesOf(addons).map((place) => sit(place, ['tarlaMax'])));
  expect([areTarlaMaxSeatsDue(addons, newBooking), areTarlaMaxSeatsDue(seated, newBooking)]).toEqual([true, false]);
  expect(fromList(seated)).toMatchObject({ type: 'open', path: 'meals', subFlow: 'tarlaMax' });
  expect(fromMeals(seated)).toMatchObject(refusal('tarlamax_meal_selection'));
  const served = play(seated, ...placesOf(addons).map((place) => meal(addons, place, 'VMAX')));
  expect([fromMeals(served), fromList(served)]).toEqual([{ type: 'list' }, { type: 'book' }]);
});

test('a held fare asks for the meal that it includes until it is paid', () => {
  const trip: AddonsFlow = { flow: 'tripDetailsFlow', checkinJourneys: [] };
  const answer = (status: number) => {
    const addons = openAddons(commit(withFare(reservation, 'TC'), 'ABC123', now, status), trip);
    return fromList(play(addons, ...placesOf(addons).map((place) => sit(place, ['tarlaMax']))), {}, trip);
  };
  expect(answer(bookingInfoStatus.Hold)).toMatchObject({ type: 'open', path: 'meals', subFlow: 'tarlaMax' });
  expect(answer(bookingInfoStatus.Confirmed)).toEqual({ type: 'book' });
});

test('whoever comes from the wheelchairs is done once all who have one have a seat, on the flight that needs it', () => {
  const next = (addons: LoadedAddons) =>
    nextFromSeatMap({ addons, addonsFlow: newBooking, app, query: { fromWheelChairScreen: 'true' }, answers: {}, now });
  const wheelChair = addWheelChairSsr({ ...keysOf(secondBack), ssrType: 'wheelChair' });
  const choosing = play(start, setChooseSeatsFlowStatus(true), wheelChair);
  expect(next(choosing)).toMatchObject({ ...refusal('checkin_seat_selection'), remedy: { place: secondBack } });
  expect(next(play(choosing, sit(secondBack)))).toEqual({ type: 'list' });
});

test.each([
  ['TarlaMax', 'TC', { type: 'open', path: 'meals', subFlow: 'tarlaMax' }],
  ['TarlaFlex', 'TF', refusal('special_seat_meal_selection')],
])('%s asks for its meal until it is chosen on board', (_, productClass, request) => {
  const oneWay = { ...reservation, journeys: reservation.journeys.slice(0, 1) };
  const addons = openAddons(withFare(oneWay, productClass));
  const seated = play(addons, ...placesOf(addons).map((place) => sit(place, ['tarlaMax'])));
  const departure = `${addons.currentBooking.journeys[0]?.designator.departure}+05:30`;
  const answerBefore = (hours: number) =>
    nextFromList({
      ...{ addons: seated, addonsFlow: newBooking, app, query: {}, answers: {} },
      now: new Date(new Date(departure).getTime() - hours * HOUR),
    });
  expect(answerBefore(7)).toMatchObject(request);
  expect(answerBefore(6.9)).toEqual({ type: 'book' });
});

test.each([
  ['the fare has none', { metaInfo: { ...app.metaInfo, tarlaFlexComplementaryMeals: [] } }],
  ['the aircraft serves none', { mealsmetaInfo: { ...app.mealsmetaInfo, mealsSetting: { meals: onOtherAircraft } } }],
])('no meal of TarlaFlex is asked for where %s', (_, settings) => {
  const addons = openAddons(withFare(reservation, 'TF'));
  const answer = (state: typeof app) =>
    nextFromList({ addons, addonsFlow: newBooking, app: state, query: {}, answers: {}, now });
  expect([answer(app), answer({ ...app, ...settings })]).toMatchObject([
    refusal('special_seat_meal_selection'),
    { type: 'book' },
  ]);
});

test('a combo without its meal is gone once the traveller is back on the list', () => {
  const choosing = play(start, sit(second), setSeatMealComboFlowStatus(true), combo(start, first), sit(first));
  expect(fromMeals(choosing)).toMatchObject(refusal('seatMealCombo_meal_selection'));

  const seatsAfter = (addons: LoadedAddons) => {
    const { selectedSeats, seatMealComboAddonSegments } = play(addons, ...tidyUp(addons, newBooking, app, now));
    const isSeated = ({ journeyKey, segmentKey, passengerKey }: Place) =>
      Boolean(selectedSeats[journeyKey]?.[segmentKey]?.[passengerKey]?.unitKey);
    return [isSeated(first), isSeated(second), seatMealComboAddonSegments[first.segmentKey]];
  };
  expect(seatsAfter(choosing)).toEqual([false, true, []]);
  expect(seatsAfter(play(choosing, meal(start, first, 'VGML')))).toEqual([true, true, [first.passengerKey]]);
});

test('while the offers or the menu are missing a combo is neither given up nor booked without its meal', () => {
  const loaded = play(start, setSeatMealComboFlowStatus(true), combo(start, first), sit(first));
  const answer = (addons: LoadedAddons, state: Situation['app']) => {
    const onList = play(addons, ...tidyUp(addons, newBooking, state, now));
    return nextFromList({ addons: onList, addonsFlow: newBooking, app: state, query: {}, answers: {}, now });
  };
  const missing = refusal('bundle_meals_missing');
  expect(answer({ ...loaded, availableSSRs: {} }, app)).toMatchObject(missing);
  expect(answer(loaded, { ...app, metaInfo: initialState.metaInfo })).toMatchObject(missing);
  expect(fromList(loaded)).toMatchObject(refusal('special_seat_meal_selection'));
});

test('a TarlaFlex fare brings its virus test up to seven hours before the flight', () => {
  const addons = openAddons(withFare(reservation, 'TF'));
  const [journey] = addons.currentBooking.journeys;
  if (!journey) throw new Error('No flight');
  const departure = getDepartureInstant(addons.currentBooking, journey);
  const testsAt = (hoursLeft: number) => {
    const time = new Date(departure.getTime() - hoursLeft * HOUR);
    const { selectedSSRs } = play(addons, ...tidyUp(addons, newBooking, app, time));
    return selectedSSRs[first.journeyKey]?.[first.segmentKey]?.[first.passengerKey]?.coronaTest?.length;
  };
  expect([testsAt(7), testsAt(6.9)]).toEqual([1, 0]);
});

test('the campaign is shown once in a new booking, to whoever has no TarlaMax yet', () => {
  expect(fromList(start, { campaignCount: 0 })).toEqual({ type: 'ask', question: 'campaign' });
  expect(fromList(start, { campaignCount: 1 })).toEqual({ type: 'book' });
  const withTarlaMax = play(
    start,
    ...placesOf(start).flatMap((place) => [switchMembership(place), sit(place), meal(start, place, 'VMAX')]),
  );
  expect(fromList(withTarlaMax, { campaignCount: 0 })).toEqual({ type: 'book' });
});

test('nothing is booked whose meal or price is in settings or rates that are still missing', () => {
  const onTarlaMax = play(start, switchMembership(first), sit(first));
  const withoutSettings = { ...app, metaInfo: initialState.metaInfo };
  const answer = (addons: LoadedAddons) =>
    nextFromList({ addons, addonsFlow: newBooking, app: withoutSettings, query: {}, answers: {}, now });
  expect([answer(start), answer(onTarlaMax)]).toMatchObject([{ type: 'book' }, refusal('bundle_meals_missing')]);

  const travellers = readTravellers(start.currentBooking, newBooking, []).map((traveller) => ({
    ...traveller,
    dob: '1990-03-05',
    age: 34,
  }));
  const insured = play(start, setTravellersDobInsurance(travellers), optInsurance({ opt: true, id: 1 }));
  const priced = play(insured, setTravelInsuranceMeta(metaInfo.travelInsurance));
  expect([fromList(insured), fromList(priced)]).toMatchObject([refusal('travel_insurance_price'), { type: 'book' }]);
});

test('the terms of the zero cancellation are accepted with it, and not without it', () => {
  const accepted = toggleZeroCancellationTnC(true);
  const insured = play(start, ...tapTick(start, newBooking, 'zeroCancellation', first));
  expect(fromList(insured)).toMatchObject(refusal('zero_cancellation_tnc_not_checked'));
  expect(fromList(play(start, accepted))).toMatchObject(refusal('zero_cancellation_no_user_selected'));
  expect(fromList(play(insured, accepted))).toEqual({ type: 'book' });
});

test('a change of flights is confirmed before it is booked', () => {
  const changed = {
    ...sampleOf('RETURN'),
    journeys: sampleOf('RETURN').journeys.map((journey) => ({ ...journey, isConfirming: true })),
  };
  const addonsFlow: AddonsFlow = { flow: 'modificationFlow', checkinJourneys: [] };
  const addons = openAddons(changed, addonsFlow);
  expect(fromList(addons, {}, addonsFlow)).toEqual({ type: 'ask', question: 'modification' });
  expect(fromList(addons, { isModificationConfirmed: true }, addonsFlow)).toEqual({ type: 'book' });
});

/** Everybody checks in for the first flight of each journey. */
function startCheckin(pnr: string) {
  const booked = sampleOf(pnr);
  const { currentBooking } = openAddons(booked);
  const [place] = placesOf(openAddons(booked)) as [Place];
  const passengers = booked.travellers.map(({ passengerKey }) => passengerKey);
  const addonsFlow: AddonsFlow = {
    flow: 'webCheckInFlow',
    checkinJourneys: currentBooking.journeys.map(({ journeyKey, segments }) => ({
      journeyKey,
      segments: segments.slice(0, 1).map(({ segmentKey }) => ({ segmentKey, passengers })),
    })),
  };
  return { addons: openAddons(booked, addonsFlow), addonsFlow, place };
}

test('whoever checks in has a seat, or leaves it to the airline', () => {
  const { addons, addonsFlow, place } = startCheckin('OPENED');
  expect(fromList(addons, {}, addonsFlow)).toEqual({ type: 'ask', question: 'seat' });
  const partly = play(addons, sit(place));
  expect(fromList(partly, {}, addonsFlow)).toMatchObject(refusal('checkin_seat_selection'));
  const automatic = play(addons, ...switchAutoCheckIn(addons, addonsFlow, true));
  expect(fromList(automatic, { isSeatPromptAnswered: true }, addonsFlow)).toEqual({ type: 'book' });

  const cabin = play(automatic, setSeatMaps(automatic.seatMapAll));
  const free = Object.values(cabin.seatMap[0]?.rows ?? {})
    .flat()
    .find(({ availability }) => availability === 5);
  const { actions } = seatTap(cabin, addonsFlow, place, free?.designator ?? '', app, ['awaitSeatFare']);
  expect(isAutoCheckInChosen(play(cabin, ...actions), addonsFlow)).toBe(false);
});

test('whoever leaves the way there to the airline keeps the seats on the way back', () => {
  const { addons, addonsFlow } = startCheckin('RETURN');
  const seatedBack = play(
    addons,
    ...placesOf(addons)
      .slice(2)
      .map((place) => sit(place)),
  );
  const automatic = play(seatedBack, ...switchAutoCheckIn(seatedBack, addonsFlow, true));
  expect(automatic.selectedSeats).toEqual(seatedBack.selectedSeats);
  expect(fromList(automatic, { isSeatPromptAnswered: true }, addonsFlow)).toEqual({ type: 'book' });
});

test('with an infant the seat is not left to the airline', () => {
  const { addons, addonsFlow } = startCheckin('GULFAM');
  expect(fromList(addons, {}, addonsFlow)).toMatchObject({
    ...refusal('checkin_seat_selection'),
    remedy: { path: 'seatmap' },
  });
});
