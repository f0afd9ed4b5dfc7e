import type { Place } from '#/types/addons';
import { now, sampleOf } from '#/utils/booking/__tests__/samples';
import { mapValues } from '#/utils/mapValues';
import { segmentKeyOf } from '../../../../backend/domain/flightRecords';
import { sellSsrs } from '../../../../backend/domain/selling';
import { withoutAssistedSeat } from '../model/rules/specialAssistance';
import {
  chooseCategory,
  chooseContactCountry,
  chooseReason,
  chooseType,
  contactCountryOf,
  enterContactNumber,
  enterRemarks,
  wheelChairOf,
  wheelChairTabs,
  wheelChairTypes,
} from '../model/rules/wheelchairChoice';
import { ssrChanges } from '../model/sync/ssrs';
import type { AddonsFlow, LoadedAddons } from '../model/types';
import { openAddons, placesOf, play } from './openAddons';

const addonsFlow: AddonsFlow = { flow: 'tripDetailsFlow', checkinJourneys: [] };
const newBooking: AddonsFlow = { flow: 'bookingFlow', checkinJourneys: [] };
const reason = { id: '1', name: 'Medical Reason' };
const emirates = { name: 'United Arab Emirates', code: 'AE', dial_code: '+971', flag: '🇦🇪' };

function open(recordLocator: string) {
  const addons = openAddons(sampleOf(recordLocator), addonsFlow);
  const [first, second] = placesOf(addons);
  if (!first || !second) throw new Error('Two passengers are needed');
  return { addons, first, second };
}

const codesFor = (addons: LoadedAddons, place: Place) => wheelChairTypes(addons, place).map(({ ssrCode }) => ssrCode);

const take = (addons: LoadedAddons, place: Place, code: string) =>
  play(
    addons,
    ...chooseType(
      addons,
      place,
      wheelChairTypes(addons, place).find(({ ssrCode }) => ssrCode === code),
    ),
  );

test('another kind of wheelchair drops reason and remarks, none gives it up', () => {
  const { addons, first } = open('CHANGE');
  const taken = take(addons, first, 'WCHR');
  const explained = play(taken, ...chooseReason(taken, first, reason));
  const remarked = play(explained, ...enterRemarks(explained, first, 'knee; hip'));
  expect(wheelChairOf(remarked, first)).toMatchObject({ ssrCode: 'WCHR', reason, comments: 'knee; hip' });
  expect(wheelChairTabs(remarked, addonsFlow)[0]?.data[0]?.label).toBe('Wheelchair till aircraft ladder');

  const changed = take(remarked, first, 'WCHS');
  expect(wheelChairOf(changed, first)).toMatchObject({ ssrCode: 'WCHS' });
  expect(wheelChairOf(changed, first)).not.toHaveProperty('reason');
  expect(wheelChairOf(changed, first)).not.toHaveProperty('comments');
  expect(wheelChairOf(play(changed, ...chooseType(changed, first, undefined)), first)).toBeUndefined();
});

test('a booked wheelchair is sent again only with another reason', () => {
  const reservation = sampleOf('CHANGE');
  const segmentKeys = reservation.journeys.flatMap(({ flights }) => flights).map(segmentKeyOf);
  const wheelChair = { passengerKey: 'passenger1', ssrCode: 'WCHR', note: 'Senior Citizen;', segmentKeys, amount: 0 };
  const addons = openAddons(sellSsrs(reservation, [wheelChair], now), addonsFlow);
  const [place] = placesOf(addons) as [Place];
  expect(ssrChanges(addons)).toEqual([]);
  const changed = play(addons, ...chooseReason(addons, place, reason));
  expect(ssrChanges(play(changed, ...enterRemarks(changed, place, 'knee')))).toMatchObject([
    { removed: [{ note: 'Senior Citizen;' }], added: [{ reason, comments: 'knee' }] },
  ]);
});

test('a seat is asked for with a booked wheelchair until it is given up', () => {
  const reservation = { ...sampleOf('CHANGE'), recordLocator: null };
  const segmentKeys = reservation.journeys.flatMap(({ flights }) => flights).map(segmentKeyOf);
  const wheelChair = { passengerKey: 'passenger1', ssrCode: 'WCHR', note: 'Senior Citizen;', segmentKeys, amount: 0 };
  const addons = openAddons(sellSsrs(reservation, [wheelChair], now));
  const [place] = placesOf(addons) as [Place];
  expect(withoutAssistedSeat(addons, newBooking)).toHaveLength(2);
  expect(withoutAssistedSeat(play(addons, ...chooseType(addons, place, undefined)), newBooking)).toEqual([]);
});

test('a reason in the passenger’s own words comes with a number to call, of any country', () => {
  const { addons, first } = open('RETURN');
  const taken = take(addons, first, 'WCHR');
  const explained = play(taken, ...chooseReason(taken, first, reason));
  const detailed = play(explained, ...chooseCategory(explained, first, 'FREETEXT'));
  expect(contactCountryOf(detailed, first)).toMatchObject({ code: 'IN' });

  const numbered = play(detailed, ...enterContactNumber(detailed, first, '501234567'));
  const abroad = play(numbered, ...chooseContactCountry(numbered, first, emirates));
  expect(wheelChairOf(abroad, first)).toMatchObject({
    ssrCode: 'WCHR',
    reason,
    category: 'FREETEXT',
    number: '501234567',
    selectedCountryDetails: emirates,
  });
});

test('once as many have asked for one as are left, the others can’t, while booked ones don’t count', () => {
  const { addons, first, second } = open('RETURN');
  const withOneLeft = (state: LoadedAddons): LoadedAddons => {
    const wheelChair = mapValues(state.availableSSRs.wheelChair ?? {}, (offers) => ({
      ...offers,
      ssrs: offers.ssrs.map((offer, index) => (index === 0 ? { ...offer, available: 1 } : offer)),
    }));
    return { ...state, availableSSRs: { ...state.availableSSRs, wheelChair } };
  };
  const taken = take(withOneLeft(addons), first, 'WCHS');
  expect([codesFor(taken, first).length, codesFor(taken, second)]).toEqual([4, []]);
  expect(codesFor({ ...taken, storedSSRs: taken.selectedSSRs }, second)).toHaveLength(4);
});

test('the only wheelchair for passengers without an escort stays with its holder', () => {
  const { addons, first, second } = open('RETURN');
  const taken = take(addons, first, 'WCHU');
  expect(codesFor(taken, first)).toContain('WCHU');
  expect(codesFor(taken, second)).not.toContain('WCHU');
  expect(codesFor(take(taken, first, 'WCHR'), second)).toContain('WCHU');

  const wheelChair = mapValues(taken.availableSSRs.wheelChair ?? {}, (offers) => ({
    ...offers,
    ssrs: offers.ssrs.map((offer) => ({ ...offer, available: 0 })),
  }));
  const soldOut = { ...taken, availableSSRs: { ...taken.availableSSRs, wheelChair } };
  expect(codesFor(soldOut, first)).toContain('WCHU');
});
