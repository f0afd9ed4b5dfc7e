/*
 * Checks the meal menu and what taps on it do: what each fare and flight is served, how many
 * portions fit, what is free, and how meals behave within TarlaMax and the Seat + Meal Combo. Each
 * test builds a reservation, opens it as add-ons and passes the resulting state from tap to tap. A
 * place names the passenger and the flight, with a leg for meals from the ordinary menu and
 * without one for meals of a bundle. Some tests book the same meals through the backend too, to
 * compare the totals or to start from a booking that already has them.
 */
import { mealSettings } from '#/testing/extraTaps';
import type { SsrOffer } from '#/types/addons';
import { now, read, sampleOf } from '#/utils/booking/__tests__/samples';
import { bookingInfoStatus } from '#/utils/booking/codeLists';
import { getFareBreakUp } from '#/utils/fareBreakUp';
import { mapValues } from '#/utils/mapValues';
import { addSsrs } from '../../../../backend/domain/addons';
import { journeysOn } from '../../../../backend/domain/journeys';
import { offerTable } from '../../../../backend/domain/offerTable';
import type { Reservation } from '../../../../backend/domain/reservation';
import { commit } from '../../../../backend/domain/selling';
import {
  addSSR,
  setBookingSSRs,
  setHotMealFlowStatus,
  setSeatMealComboFlowStatus,
  setTarlaMaxFlowDesktop,
  toggleTarlaMaxForAllPassengers,
} from '../model/actions';
import { chosenPrices } from '../model/chosenPrices';
import { checkSeatMealComboAddon } from '../model/rules/bundles/seatMealCombo';
import { switchMembership } from '../model/rules/bundles/tarlaMaxToggle';
import { heldMeals, type MealPlace } from '../model/rules/meals/heldMeals';
import { filterMenu, mealMenu } from '../model/rules/meals/mealMenu';
import { mealTabs } from '../model/rules/meals/mealTabs';
import { type MealStep, mealTap } from '../model/rules/meals/mealTap';
import { CATEGORIES } from '../model/rules/meals/servedMeals';
import { playSteps } from '../model/rules/playSteps';
import { endBundle } from '../model/rules/seats/seatBundle';
import type { AddonsFlow, LoadedAddons } from '../model/types';
import { openAddons, placesOf, play } from './openAddons';

const newBooking: AddonsFlow = { flow: 'bookingFlow', checkinJourneys: [] };

/** Two adults, still to pay, on the first flight of a day. */
function travelling(from = 'DEL', to = 'BOM', productClass = 'SP'): Reservation {
  const sample = sampleOf('RETURN');
  // One flight may still have several legs, as the one from DEL to IXA has; connections of two
  // flights are passed over.
  const plan = journeysOn(from, to, '2024-03-20').find(({ flights }) => flights.length === 1);
  const [booked] = sample.journeys;
  if (!plan || !booked) throw new Error(`No flight from ${from} to ${to}`);
  // The fare is borrowed from the sample and differs in its product class alone, which is what the
  // menus below depend on.
  const journeys = [{ ...plan, fare: { ...booked.fare, productClass } }];
  return { ...sample, recordLocator: null, payments: [], journeys };
}

/** The first passenger on a leg, or on the whole first flight. */
function placeIn(addons: LoadedAddons, leg?: number): MealPlace {
  const [place] = placesOf(addons);
  if (!place) throw new Error('Nobody is on board');
  const legs = addons.currentBooking.journeys[0]?.segments[0]?.legs;
  // A leg that the flight does not have gives an undefined legKey, which looks the same as a place
  // on the whole flight, and no error is thrown.
  return leg === undefined ? place : { ...place, legKey: legs?.[leg]?.legKey };
}

const menuOf = (addons: LoadedAddons, place = placeIn(addons, 0), flow = newBooking) =>
  mealMenu(addons, flow, place, mealSettings, now);
/**
 * A meal that stands in two sections comes out twice here.
 */
const entriesOf = (...menu: Parameters<typeof menuOf>) => menuOf(...menu).flatMap(({ meals }) => meals);

/** The meals by section; a locked one has a "!". */
const codesIn = (...menu: Parameters<typeof menuOf>) =>
  Object.fromEntries(
    menuOf(...menu).map(({ title, meals }) => [
      title,
      meals.map(({ offer, isLocked }) => offer.ssrCode + (isLocked ? '!' : '')).join(' '),
    ]),
  );

function tap(addons: LoadedAddons, place: MealPlace, ssrCode: string, step?: MealStep, flow = newBooking) {
  // The offer is looked up in the menu as it stands now, so a meal that is no longer listed makes
  // the test throw.
  const offer = entriesOf(addons, place, flow).find((meal) => meal.offer.ssrCode === ssrCode)?.offer;
  if (!offer) throw new Error(`No ${ssrCode} is offered`);
  const result = mealTap(addons, flow, place, offer, step);
  // Errors are taken out before playing. A shorter list than the one mealTap returned therefore
  // means that the tap was refused.
  const own = result.actions.flatMap((action) => (action.type === 'app/App/ADD_ERROR' ? [] : [action]));
  return { ...result, after: play(addons, ...own), isRefused: own.length < result.actions.length };
}

const labelIn = (addons: LoadedAddons, tab = 0) => mealTabs(addons, newBooking)[tab]?.data[0];

test.each([
  ['a saver fare', travelling(), { 'HOT MEALS': 'VGML NVML', BEVERAGES: 'BVG' }],
  ['a flex fare, with its free snacks', travelling('DEL', 'BOM', 'TF'), { SNACKS: 'UPM1 NOO1 COO1' }],
  ['a government fare, with its free meals', travelling('DEL', 'BOM', 'GE'), { 'HOT MEALS': 'VGM1 NVM1 VGML NVML' }],
  ['a short flight, with sandwiches', travelling('DEL', 'JAI'), { SANDWICH: 'VGSW NVSW' }],
  ['a short flight on a flex fare', travelling('DEL', 'JAI', 'TF'), { SANDWICH: 'VGS1 NVS1 VGSW NVSW' }],
])('offers what is served on %s', (_, reservation, sections) => {
  // Only the named sections are compared and others may exist, but within a section both the codes
  // and their order must match. On the short flex flight, for instance, the free VGS1 and NVS1
  // come before VGSW and NVSW.
  expect(codesIn(openAddons(reservation))).toMatchObject(sections);
});

test('a meal that the settings name several times stands once in each of its sections', () => {
  const { mealsmetaInfo } = mealSettings;
  // The settings end up with three entries for VGML: two alike under its own category and one
  // under snacks. The doubles must merge, leaving one meal in each of the two sections.
  const meals = mealsmetaInfo.mealsSetting.meals
    .filter(({ code }) => code === 'VGML')
    .flatMap((meal) => [meal, meal, { ...meal, category: CATEGORIES.snacks }]);
  const settings = { ...mealSettings, mealsmetaInfo: { ...mealsmetaInfo, mealsSetting: { meals } } };
  const addons = openAddons(travelling());
  const sections = mealMenu(addons, newBooking, placeIn(addons, 0), settings, now);
  expect(sections.map((section) => [section.title, section.meals.length])).toEqual([
    ['HOT MEALS', 1],
    ['SNACKS', 1],
  ]);
});

test('several portions of a meal count on their own leg, up to ten meals in all', () => {
  const start = openAddons(travelling('DEL', 'IXA'));
  const [first, second] = [placeIn(start, 0), placeIn(start, 1)];
  let addons = tap(start, first, 'BVG', 'more').after;
  addons = tap(addons, second, 'VGML', 'more').after;
  // Nine portions of VGML join the one drink on the first leg, which gives "9 Meals 1 Beverage",
  // while the meal on the second leg appears in its own tab.
  for (let portion = 0; portion < 9; portion++) addons = tap(addons, first, 'VGML', 'more').after;
  expect([labelIn(addons)?.label, labelIn(addons, 1)?.label]).toEqual(['9 Meals 1 Beverage', '1 Meal']);

  // This is the tenth meal of the first leg; neither the drink nor the meal on the other leg
  // counts towards the limit.
  addons = tap(addons, first, 'SAMT', 'more').after;
  const locks = entriesOf(addons, first).map(({ offer, isLocked, isFull }) => [offer.ssrCode, isLocked, isFull]);
  // SAMT is full but not locked, since its one portion can still be given back. UPMA is not held,
  // so nothing can be done with it, and BVG is free of the limit for meals.
  expect(locks).toEqual(
    expect.arrayContaining([
      ['SAMT', false, true],
      ['UPMA', true, true],
      ['BVG', false, false],
    ]),
  );
  expect(labelIn(tap(addons, first, 'SAMT', 'less').after)?.label).toBe('9 Meals 1 Beverage');
});

test('a meal can be taken back until it is paid', () => {
  const reservation = travelling();
  const start = openAddons(reservation);
  const place = placeIn(start, 0);
  // The key is particular to a passenger, so it is read from the availability of the one who eats.
  const ssrKey = entriesOf(start, place).find(({ offer }) => offer.ssrCode === 'VGML')?.offer.passengersAvailability[
    place.passengerKey
  ]?.ssrKey;
  const ordered = addSsrs(reservation, [{ ssrKey: ssrKey ?? '' }], now);
  // The meal is in the booking but not paid, and taking it back must leave no meal in the label.
  expect(labelIn(tap(openAddons(ordered), place, 'VGML', 'less').after)?.label).toBe('Select Meal');

  const trip: AddonsFlow = { flow: 'tripDetailsFlow', checkinJourneys: [] };
  const paid = openAddons(commit(ordered, 'ABC123', now), trip);
  // A refused tap must leave the state exactly as it was, which comparing with paid shows.
  expect(tap(paid, place, 'VGML', 'less', trip)).toMatchObject({ isRefused: true, after: paid });
  // With one paid and one unpaid portion, "less" takes the unpaid one and ends at the paid state
  // again; a further "less" would be refused as above.
  const another = tap(paid, place, 'VGML', 'more', trip).after;
  expect(tap(another, place, 'VGML', 'less', trip)).toMatchObject({ isRefused: false, after: paid });
});

test('whoever has the last portion of a meal can give it up', () => {
  const start = openAddons(travelling());
  const place = placeIn(start, 0);
  const { after } = tap(start, place, 'VGML', 'more');
  // Every meal on every leg is set to none available after the passenger has taken one, so that
  // portion is the last.
  const meals = mapValues(after.availableSSRs.meals ?? {}, (flight) => ({
    ...flight,
    legs: mapValues(flight.legs ?? {}, (leg) => ({
      ...leg,
      ssrs: leg.ssrs.map((offer) => ({ ...offer, available: 0 })),
    })),
  }));
  const soldOut = { ...after, availableSSRs: { ...after.availableSSRs, meals } };
  // The match also fixes the length of the list: meals that are sold out and not held vanish, and
  // the held one stays so that it can be given up.
  expect(entriesOf(soldOut, place)).toMatchObject([{ count: 1, isLocked: false, isFull: true }]);
  // Nothing is left on the menu, as giving up the portion does not raise the availability in the
  // offers.
  expect(entriesOf(tap(soldOut, place, 'VGML', 'less').after, place)).toEqual([]);
});

test('one free eatable comes with a flex fare', () => {
  const start = openAddons(travelling('DEL', 'JAI', 'TF'));
  const place = placeIn(start, 0);
  const { after } = tap(start, place, 'VGS1', 'more');
  // Once VGS1 is taken, the other free eatables lock, in the snacks too, while those to be paid
  // for stay open. VGS1 itself has no "!" because it can be returned, which the next check does to
  // unlock the rest.
  expect(codesIn(after)).toMatchObject({ SANDWICH: 'VGS1 NVS1! VGSW NVSW', SNACKS: expect.stringMatching(/^UPM1! /) });
  expect(codesIn(tap(after, place, 'VGS1', 'less').after)).toEqual(codesIn(start));
});

test('the free eatable of a flex fare that is held can be chosen until it is paid', () => {
  const trip: AddonsFlow = { flow: 'tripDetailsFlow', checkinJourneys: [] };
  const snacksOf = (status: number) => {
    // The booking is the same in both cases apart from its status, so the locks can come from that
    // alone.
    const addons = openAddons(commit(travelling('DEL', 'BOM', 'TF'), 'ABC123', now, status), trip);
    return codesIn(addons, placeIn(addons, 0), trip).SNACKS;
  };
  const { Hold, Confirmed } = bookingInfoStatus;
  expect([snacksOf(Hold), snacksOf(Confirmed)]).toEqual(['UPM1 NOO1 COO1', 'UPM1! NOO1! COO1!']);
});

test('the free snack of a flex fare is back once TarlaMax is given up', () => {
  const start = openAddons(travelling('DEL', 'BOM', 'TF'));
  // Both places belong to the same passenger: the snack is held on the leg, whereas TarlaMax and
  // its meal apply to the whole flight.
  const [onLeg, onFlight] = [placeIn(start, 0), placeIn(start)];
  const chosen = tap(start, onLeg, 'UPM1', 'more').after;
  const joined = play(chosen, switchMembership(onFlight), setTarlaMaxFlowDesktop(true));
  const served = tap(joined, onFlight, 'VMAX').after;
  // The steps that end the bundle are turned into actions and played, and then the meals of the
  // leg are read.
  const mealsAfter = (addons: LoadedAddons) =>
    heldMeals(play(addons, ...playSteps(addons, endBundle(addons, onFlight))), onLeg);
  expect(heldMeals(served, onLeg)).toEqual([]);
  // The snack must come back whether TarlaMax was left before its meal was chosen or after.
  expect([mealsAfter(joined), mealsAfter(served)]).toEqual([heldMeals(chosen, onLeg), heldMeals(chosen, onLeg)]);
});

test('TarlaMax brings one meal, which another one replaces; then it is the next passenger’s turn', () => {
  const addons = openAddons(travelling());
  const place = placeIn(addons);
  // The keys are renamed to what the toggle's payload calls them; the passenger goes in as pk.
  const { journeyKey: currentJourneyKey, segmentKey: currentSegmentKey, passengerKey: pk } = place;
  const start = play(
    addons,
    toggleTarlaMaxForAllPassengers({ currentJourneyKey, currentSegmentKey, pk }),
    setTarlaMaxFlowDesktop(true),
  );
  // Two adults travel, but only the one who joined TarlaMax gets an entry.
  expect(mealTabs(start, newBooking).map(({ data }) => data.map(({ key }) => key))).toEqual([[pk]]);
  // The comparison is exact, so the ordinary sections and drinks must be gone while the bundle's
  // meal is chosen.
  expect(codesIn(start, place)).toEqual({ 'HOT MEALS': 'VMAX NMAX' });

  const chosen = tap(start, place, 'VMAX');
  expect(chosen.moveAfter).toBe(1000);
  // A second tap on the chosen meal does not give it up, unlike one with "less" on the ordinary
  // menu.
  expect(tap(chosen.after, place, 'VMAX')).toMatchObject({ after: chosen.after });
  const { after } = tap(chosen.after, place, 'NMAX');
  // VMAX falls to 0 as NMAX rises to 1: the bundle has room for one meal.
  expect(entriesOf(after, place).map(({ count }) => count)).toEqual([0, 1]);
});

test('offers that come late don’t bring back what was given up before', () => {
  const reservation = travelling();
  const place = placeIn(openAddons(reservation), 0);
  // The offers come straight from the backend, so the same table can supply the meal's key now and
  // be played late below.
  const ssrs = offerTable(reservation, 'INR', now);
  const offer = ssrs.meals?.[place.segmentKey]?.ssrs.find(({ ssrCode }) => ssrCode === 'VGML');
  const { ssrKey = '' } = offer?.passengersAvailability[place.passengerKey] ?? {};
  const booked = openAddons(addSsrs(reservation, [{ ssrKey }], now));
  expect(heldMeals(booked, place)).toHaveLength(1);
  const without = tap(booked, place, 'VGML', 'less').after;
  // The late offers still belong to the booking with the meal, yet the removal made before they
  // came must stand.
  expect(heldMeals(play(without, setBookingSSRs({ ssrs, metaInfo: {} })), place)).toEqual([]);
});

describe('the meal of a Seat + Meal Combo', () => {
  const reservation = travelling();
  const start = openAddons(reservation);
  const place = placeIn(start);
  const { journeyKey: currentJourneyKey, segmentKey: currentSegmentKey, passengerKey: currentUserCode } = place;
  // Offers are taken from the table of the whole flight and not from the menu, so the combo itself
  // can be found as well.
  const offerOf = (table: 'seatMealCombo' | 'meals', code: string) => {
    const offer = start.availableSSRs[table]?.[place.segmentKey]?.ssrs.find(({ ssrCode }) => ssrCode === code);
    if (!offer) throw new Error(`No ${code}`);
    return offer;
  };
  const ssrDetails = offerOf('seatMealCombo', 'STML');
  const slot = { currentJourneyKey, currentSegmentKey, currentUserCode, ssrType: 'seatMealCombo' } as const;
  // Adding the combo and opening its meal step are separate actions; with the step open, a tap
  // without "more" or "less" chooses the combo's meal.
  const combo = play(start, addSSR({ ...slot, ssrDetails }), setSeatMealComboFlowStatus(true));
  // Books the offers on the unpaid reservation through the backend, always for the first
  // passenger.
  const book = (...offers: readonly SsrOffer[]) =>
    addSsrs(
      reservation,
      offers.map(({ passengersAvailability }) => ({ ssrKey: passengersAvailability[currentUserCode]?.ssrKey ?? '' })),
      now,
    );

  test('is paid once, also with a further one from the menu', () => {
    const dinner = tap(combo, place, 'VGML').after;
    // The hot meal step is opened first, so that SAMT is ordered as a further portion on the leg
    // and does not replace the combo's VGML.
    const snack = tap(play(dinner, setHotMealFlowStatus(true)), placeIn(start, 0), 'SAMT', 'more').after;
    const booked = read(book(ssrDetails, offerOf('meals', 'VGML'), offerOf('meals', 'SAMT')));
    // The total worked out from the chosen prices must equal what the backend charges for the
    // combo, VGML and SAMT together. Charging VGML on top of the combo would make the two differ.
    expect(getFareBreakUp(snack.currentBooking, chosenPrices(snack)).totalAmount).toBe(booked.breakdown.totalAmount);
  });

  test('is the one that was chosen before, unless that is paid', () => {
    const dinner = play(tap(start, placeIn(start, 0), 'VGML', 'more').after, addSSR({ ...slot, ssrDetails }));
    const choosing = play(dinner, setSeatMealComboFlowStatus(true));
    // VGML was ordered before the combo step opened and is already counted as the combo's meal.
    expect(entriesOf(choosing, place).map(({ count }) => count)).toEqual([1, 0]);
    const changed = play(tap(choosing, place, 'NVML').after, setHotMealFlowStatus(true));
    // Replacing it by NVML must not leave the earlier VGML behind as a meal to be paid for
    // separately.
    expect(heldMeals(changed, placeIn(start, 0))).toEqual([]);

    const trip: AddonsFlow = { flow: 'tripDetailsFlow', checkinJourneys: [] };
    const paid = play(
      openAddons(commit(book(offerOf('meals', 'VGML')), 'ABC123', now), trip),
      addSSR({ ...slot, ssrDetails }),
    );
    // A paid meal is not taken over by the combo, so the check still reports one place that lacks
    // its meal.
    expect(checkSeatMealComboAddon(paid, trip).withoutMeal).toHaveLength(1);
  });

  test('leaves one like it to be taken off once the combo is gone', () => {
    const trip: AddonsFlow = { flow: 'tripDetailsFlow', checkinJourneys: [] };
    const open = (...offers: readonly SsrOffer[]) => openAddons(commit(book(...offers), 'ABC123', now), trip);
    const dinner = open(offerOf('meals', 'VGML'));
    // Only the committed part is kept from this booking, which has the combo and the meal.
    const { committed } = open(ssrDetails, offerOf('meals', 'VGML'));
    const takeOff = (addons: LoadedAddons) => tap(addons, placeIn(start, 0), 'VGML', 'less', trip).isRefused;
    // With the dinner's own committed state VGML counts as paid and is refused. With the committed
    // state of the combo it can go, although the current booking is the same in both cases.
    expect([takeOff(dinner), takeOff({ ...dinner, committed })]).toEqual([true, false]);
  });

  test('is replaced by another one also after a visit to the payment page', () => {
    // The combo and its meal come from the booking here, not from taps, as they do after a return
    // from payment.
    const booked = play(openAddons(book(ssrDetails, offerOf('meals', 'VGML'))), setSeatMealComboFlowStatus(true));
    const countsOf = (addons: LoadedAddons) =>
      entriesOf(addons, place).map(({ offer, count }) => [offer.ssrCode, count]);
    expect(countsOf(booked)).toEqual([
      ['VGML', 1],
      ['NVML', 0],
    ]);
    // The tap must replace the booked meal, not add to it, so the counts swap.
    expect(countsOf(tap(booked, place, 'NVML').after)).toEqual([
      ['VGML', 0],
      ['NVML', 1],
    ]);
  });
});

test('grown-ups have one drink on an international flight', () => {
  const start = openAddons(travelling('DEL', 'BKK'));
  const place = placeIn(start, 0);
  // Whisky is chosen after beer and replaces it, so one drink is left.
  const { after } = tap(tap(start, place, 'BEER', 'more').after, place, 'MINW', 'more');
  // A drink does not count as a meal: the label still asks for one, while the amount of 900 is
  // already included.
  expect(labelIn(after)).toMatchObject({ label: 'Select Meal', barLabelItem: { barLabel: '1 Whisky' }, amount: 900 });
  // The same fare on a domestic flight has no bar at all.
  expect(codesIn(openAddons(travelling()))).not.toHaveProperty('BAR');
});

test('the categories count what the vegetarian switch leaves, also while one of them is chosen', () => {
  const menu = menuOf(openAddons(travelling()));
  const { categories, sections } = filterMenu(menu, { isVeg: true, categoryId: 2 });
  // The count of all meals stays at 14 although category 2 is chosen, so the choice does not
  // narrow the counts. HOT MEALS falls to 1 because the switch leaves VGML and drops NVML.
  expect(categories.slice(0, 2)).toEqual([
    { title: 'ALL MEALS', categoryId: 0, count: 14 },
    { title: 'HOT MEALS', categoryId: 2, count: 1 },
  ]);
  // The sections, unlike the counts, follow both the switch and the chosen category.
  expect(sections.map(({ title }) => title)).toEqual(['HOT MEALS']);
});
