/*
 * Checks when a special fare can be picked, what its tooltip says, and which fares are offered at
 * all. One March 2024 window serves twice: as the travel dates in the first test and as the days
 * of display in the second.
 */
import { defaultMetaInfo } from '#/utils/appContexts';
import { offeredSpecialFares, type SpecialFareContext, toolTipInformation } from '../model/rules/specialFares';

/**
 * Noon local time keeps each date well inside its day.
 */
const day = (text: string) => new Date(`${text}T12:00`);
const window = { from: '2024-03-01', to: '2024-03-31' };
const metaInfo = { ...defaultMetaInfo, applicableTravelDatesSSCT: window };
const { msg } = defaultMetaInfo.displayWomenSpecialFareTillDate;

/**
 * An empty return date stays an empty string and makes the trip one-way; a given one makes it a
 * round trip.
 */
const context = (onWardDate: string, returnDate = ''): SpecialFareContext => ({
  searchParams: {
    onWardDate: day(onWardDate),
    returnDate: returnDate && day(returnDate),
    tripType: returnDate ? '2' : '1',
  },
  isInternational: false,
  isLoggedIn: false,
  metaInfo,
  featureConfig: {},
});

// The last day of a period still counts. For WMSFDISC a return after the end is enough to close
// the fare, while SSTZ stays open with an onward day before its window when the return falls on
// the window's first day.
it.each<[string, SpecialFareContext, string]>([
  ['WMSFDISC', context('2021-09-30'), 'open'],
  ['WMSFDISC', context('2021-10-01'), 'out of date'],
  ['WMSFDISC', context('2021-09-29', '2021-10-02'), 'out of date'],
  ['SSTZ', context('2024-03-31'), 'open'],
  ['SSTZ', context('2024-04-01'), 'out of date'],
  ['SSTZ', context('2024-02-25', '2024-03-01'), 'open'],
  ['STUDIS', { ...context('2024-03-01'), isInternational: true }, 'closed'],
  ['F', { ...context('2024-03-01'), isInternational: true }, 'open'],
  ['DDDFDISC', { ...context('2021-07-01'), isLoggedIn: true }, 'closed'],
])('%s is, by the trip and the member: %#', (id, given, state) => {
  const fare = { id, label: id, disabledForIntlBooking: id === 'STUDIS', tooltipContent: 'What it gives' };
  const { isDisabled, tooltipData } = toolTipInformation(fare, given);
  expect(isDisabled).toBe(state !== 'open');
  expect(tooltipData).toBe(state === 'out of date' && id === 'WMSFDISC' ? msg : 'What it gives');
});

// A text may be a function that is given the least number of passengers, and a fare without a text
// is still offered. The second call changes both the switch and the day, so it shows their joint
// effect.
it('offers what the backend lists, while it is on', () => {
  const specialCategories = ['F', 'SNTZ', 'SSTZ'].map((id) => ({ id, label: id }));
  const infoText = { F: (least: number) => `At least ${least}`, SSTZ: 'Over 80' };
  const offer = (switches: object, now: string) =>
    offeredSpecialFares({ ...metaInfo, specialCategories, displaySSCTDate: window }, switches, infoText, day(now));

  expect(offer({}, '2024-03-31').map(({ id, tooltipContent }) => [id, tooltipContent])).toEqual([
    ['F', 'At least 2'],
    ['SNTZ', undefined],
    ['SSTZ', 'Over 80'],
  ]);
  expect(offer({ disableSeniorCitizenSpecailCat: true }, '2024-04-01').map(({ id }) => id)).toEqual(['F']);
});
