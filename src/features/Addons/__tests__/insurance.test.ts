/*
 * Checks who is offered travel insurance, what is known of the travellers' ages, which notices are
 * shown and how the price enters the amount to pay. Sample reservations are altered in one respect
 * at a time and opened as add-ons. The tests of rules call them directly on the opened booking,
 * while those of notices and prices first play the insurance actions, so that the rules read their
 * result from the state.
 */
import { now, sampleOf } from '#/utils/booking/__tests__/samples';
import { metaInfo } from '../../../../backend/data/metaInfo';
import type { Reservation } from '../../../../backend/domain/reservation';
import {
  optInsurance,
  setCurrencyConversionData,
  setTravelInsuranceMeta,
  setTravellersDobInsurance,
} from '../model/actions';
import { amountToPay } from '../model/chosenPrices';
import {
  coverageNotice,
  isInsurable,
  isInsuranceOffered,
  lostInsuranceNotice,
} from '../model/rules/insurance/insuranceOffer';
import {
  enterBirthday,
  isDOBDisable,
  readInsuredAgain,
  readTravellers,
} from '../model/rules/insurance/insuredTravellers';
import type { AddonsFlow } from '../model/types';
import { openAddons, play } from './openAddons';

const newBooking: AddonsFlow = { flow: 'bookingFlow', checkinJourneys: [] };

const unpaid = (recordLocator: string): Reservation => ({ ...sampleOf(recordLocator), recordLocator: null });

const withoutBirthdays = (reservation: Reservation): Reservation => ({
  ...reservation,
  travellers: reservation.travellers.map((traveller) => ({
    ...traveller,
    info: { ...traveller.info, dateOfBirth: null },
  })),
});

/**
 * Changes the nationality of the first traveller alone, so one foreigner is enough to decide the
 * case for the whole booking.
 */
const withNationality = (nationality: string): Reservation => {
  const reservation = unpaid('ABROAD');
  const [first, ...others] = reservation.travellers;
  if (!first) throw new Error('Nobody travels');
  return { ...reservation, travellers: [{ ...first, info: { ...first.info, nationality } }, ...others] };
};

// The text 'null' counts as a nationality that is not known and does not block the offer, whereas
// 'FR' does. The same insured booking is refused in the trip details but accepted in a
// modification, and an early modifiedDate makes its insurance count as unpaid.
test.each([
  ['a new booking', unpaid('FAMILY'), newBooking, true],
  ['a trip abroad', unpaid('ABROAD'), newBooking, true],
  ['somebody whose nationality is not known', withNationality('null'), newBooking, true],
  ['a foreigner', withNationality('FR'), newBooking, false],
  ['a cancelled flight', sampleOf('CANCEL'), newBooking, false],
  ['a flight that has left', sampleOf('FLOWN1'), newBooking, false],
  ['an insured booking', sampleOf('EXTRAS'), { ...newBooking, flow: 'tripDetailsFlow' } as const, false],
  [
    'a booking whose insurance is not paid yet',
    { ...sampleOf('EXTRAS'), modifiedDate: '2024-01-01T00:00:00Z' },
    { ...newBooking, flow: 'tripDetailsFlow' } as const,
    true,
  ],
  [
    'an insured booking that is changed',
    sampleOf('EXTRAS'),
    { ...newBooking, flow: 'modificationFlow' } as const,
    true,
  ],
])('insurance for %s', (_name, reservation, flow, isOffered) => {
  expect(isInsuranceOffered(openAddons(reservation, flow), flow, {}, now)).toBe(isOffered);
});

test('who moves an insured trip is told to insure it again only where that is offered', () => {
  const flow = { ...newBooking, flow: 'modificationFlow' } as const;
  const insured = sampleOf('EXTRAS');
  // Cancelled journeys serve as a reason why insurance can't be offered, while the reservation
  // they are added to remains an insured one.
  const cancelled = sampleOf('ONEWAY').journeys.map((journey) => ({ ...journey, isCancelled: true }));
  const noticeFor = (reservation: Reservation) =>
    lostInsuranceNotice(openAddons(reservation, flow), flow, {}, metaInfo.travelInsurance, now);
  expect(noticeFor(insured)).toContain('Choose it again');
  expect(noticeFor({ ...insured, journeys: [...insured.journeys, ...cancelled] })).toBe(
    "Your travel insurance doesn't cover the new flight.",
  );
  // A trip without insurance has none to lose, so there is no notice.
  expect(noticeFor(sampleOf('ONEWAY'))).toBeUndefined();
});

test('trips too far ahead are not insured', () => {
  const { currentBooking } = openAddons(unpaid('ONEWAY'));
  const { travelInsurance } = metaInfo;
  // Replaces just the domestic terms. The flight of ONEWAY lies more than 10 and at most 30 days
  // ahead, so the two limits give different answers.
  const limitedTo = (allowedDays: number) => ({ ...travelInsurance, domestic: { insurancePrice: 249, allowedDays } });
  expect(isInsurable(currentBooking, limitedTo(30), now)).toBe(true);
  expect(isInsurable(currentBooking, limitedTo(10), now)).toBe(false);
});

test('an entered birthday counts until the booking knows one, and can be changed', () => {
  const { currentBooking } = openAddons(withoutBirthdays(unpaid('FAMILY')));
  const unknown = readTravellers(currentBooking, newBooking, []);
  // Age 0 stands for an unknown birthday as well as for a child under one year. The date of 2023
  // survives because withoutBirthdays clears nothing but the travellers' own info.
  expect(unknown.map(({ dob, age }) => [dob?.slice(0, 10) ?? null, age])).toEqual([
    [null, 0],
    ['2023-05-20', 0],
    [null, 0],
    [null, 0],
  ]);

  // The third argument is the position in the list, so the first traveller gets the date.
  const entered = enterBirthday(currentBooking, unknown, 0, '1950-03-05');
  const [first] = readTravellers(currentBooking, newBooking, entered);
  expect(first).toMatchObject({ dob: '1950-03-05T00:00:00.000Z', age: 74 });
  // The date was entered here and is not part of the booking, so it must stay open to change.
  expect(first && isDOBDisable(currentBooking, newBooking, first)).toBe(false);
  const corrected = openAddons(unpaid('FAMILY')).currentBooking;
  // As long as the booking lacks the birthdays, the entered list is kept as it is. Once the
  // booking has them, the result equals that of a list in which nothing was entered, so 1950-03-05
  // is dropped.
  expect(readInsuredAgain(currentBooking, newBooking, entered)).toEqual(entered);
  expect(readInsuredAgain(corrected, newBooking, entered)).toEqual(readTravellers(corrected, newBooking, []));
});

test('birthdays of a trip abroad are locked where the booking has them', () => {
  for (const [reservation, isLocked] of [
    [unpaid('ABROAD'), true],
    [withoutBirthdays(unpaid('ABROAD')), false],
  ] as const) {
    const { currentBooking } = openAddons(reservation);
    const travellers = readTravellers(currentBooking, newBooking, []);
    // The two expected values stand for the two travellers of ABROAD, who must both be locked or
    // both be open.
    expect(travellers.map((traveller) => isDOBDisable(currentBooking, newBooking, traveller))).toEqual([
      isLocked,
      isLocked,
    ]);
  }
});

test('whoever takes the insurance hears of those whom it leaves out', () => {
  // The insurance terms are played into the state first, and each case below starts from this same
  // state.
  const addons = play(openAddons(unpaid('RETURN')), setTravelInsuranceMeta(metaInfo.travelInsurance));
  const { currentBooking } = addons;
  const travellers = readTravellers(currentBooking, newBooking, []);
  // The ages are overwritten directly, without a matching birthday, because the notice is to be
  // tested on the age alone.
  const withElder = travellers.map((traveller, index) => ({ ...traveller, age: index === 0 ? 74 : traveller.age }));
  const insuredWith = (list: typeof travellers) =>
    play(addons, setTravellersDobInsurance(list), optInsurance({ opt: true, id: 1 })).insurance;

  expect(coverageNotice(insuredWith(travellers))).toBeUndefined();
  // One traveller of 74 among others gives the notice about those left out; if everybody is 74,
  // another text appears, as nobody remains to be insured.
  expect(coverageNotice(insuredWith(withElder))).toContain('is not available for passengers below 3 months');
  const elders = travellers.map((traveller) => ({ ...traveller, age: 74 }));
  expect(coverageNotice(insuredWith(elders))).toContain('only for Indian Citizens');
});

test('insurance has no price in another currency until its rate is known', () => {
  const inDollars = { ...unpaid('ABROAD'), currencyCode: 'USD' };
  const start = play(openAddons(inDollars), setTravelInsuranceMeta(metaInfo.travelInsurance));
  const travellers = readTravellers(start.currentBooking, newBooking, []);
  const insured = play(start, setTravellersDobInsurance(travellers), optInsurance({ opt: true, id: 1 }));
  // Without an exchange rate the insurance adds nothing, so the amount is the same as before it
  // was taken.
  expect(amountToPay(insured)).toBe(amountToPay(start));
  const priced = play(insured, setCurrencyConversionData({ exchangeRate: 0.0125 }));
  // With the rate known, the difference is 11.2 dollars for each of two travellers, 22.4 in all.
  // It is compared loosely because these are floating-point sums.
  expect(amountToPay(priced) - amountToPay(start)).toBeCloseTo(2 * 11.2);
});
