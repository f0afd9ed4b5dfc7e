/*
 * Checks how formatSearchResults turns an availability answer into the prices and seats of the
 * list, and how the reducer sorts that list. The answers come from the backend's own findFlights;
 * helpers then copy them with other prices, aircraft, seats or travellers before they are
 * formatted. No store or request is involved.
 */
import type { AvailabilityResult } from '#/types/availability';
import { defaultMetaInfo } from '#/utils/config/defaultMetaInfo';
import { findFlights } from '../../../../backend/domain/availability';
import { changeSort, setFlights } from '../model/actions';
import { searchReducer } from '../model/reducer';
import { formatSearchResults } from '../model/rules/formatSearchResults';
import type { FlightResults } from '../model/types';

const pax = { adult: 1, child: 0, infant: 0, srCitizen: 0 };

/**
 * The moment of the search is fixed, so the answer does not depend on the day on which the tests
 * run.
 */
const findAnswer = (specialCategory?: string, destinationStationCode = 'BOM') =>
  findFlights(
    {
      originStationCode: 'DEL',
      destinationStationCode,
      onWardDate: '2024-03-20',
      currency: 'INR',
      pax,
      specialCategory,
    },
    new Date('2024-03-05T06:00:00Z'),
  );

const format = (answer: AvailabilityResult) => formatSearchResults(answer, defaultMetaInfo);

describe('the fares of a journey', () => {
  /** Gives every fare of the product class another price. */
  const withPrice = (answer: AvailabilityResult, productClass: string, fareAmount: number): AvailabilityResult => ({
    ...answer,
    faresAvailable: Object.fromEntries(
      Object.entries(answer.faresAvailable).map(([key, fare]) => [
        key,
        fare.productClass === productClass
          ? { ...fare, passengerFares: fare.passengerFares.map((passenger) => ({ ...passenger, fareAmount })) }
          : fare,
      ]),
    ),
  });

  /** Puts every journey on another aircraft, with so many seats left for a special fare. */
  const withLegs = (answer: AvailabilityResult, equipmentType: string, available: number, ssrNestCode = 'SNST') => ({
    ...answer,
    trips: answer.trips.map(
      (trip) =>
        trip && {
          ...trip,
          journeysAvailable: trip.journeysAvailable.map((journey) => ({
            ...journey,
            segments: journey.segments.map((segment) => ({
              ...segment,
              legs: segment.legs.map((leg) => ({
                ...leg,
                legInfo: { ...leg.legInfo, equipmentType, equipmentTypeSuffix: null },
                ssrs: [{ ssrNestCode, available }],
              })),
            })),
          })),
        },
    ),
  });

  // Changes the travellers only after the flights were found. The base has one adult, so children
  // on their own need adult: 0 as well.
  const withPax = (answer: AvailabilityResult, travellers: Partial<typeof pax>): AvailabilityResult => ({
    ...answer,
    searchParams: { ...answer.searchParams, pax: { ...pax, ...travellers } },
  });

  // Sets the saver fares to 4500 and the flexible ones to the given price. At 4200 the saver fare
  // is dearer and counts as sold out; at 4500 the two are equal and it stays.
  const flex = (answer: AvailabilityResult, price: number) => withPrice(withPrice(answer, 'RS', 4500), 'TF', price);

  // The number in each row is the place of the offer in priceArray. Seats are compared with the
  // travellers: one seat for two is too few, two are enough. Seats matter only for fares that have
  // seats of their own, so students and government employees pass with zero. In the last row the
  // category is set after the search, so the answer holds no discounted fares.
  it.each<[string, AvailabilityResult, number, object]>([
    ['a saver fare that costs more than the flexible one', flex(findAnswer(), 4200), 0, { price: 'Sold Out' }],
    ['a saver fare of the same price', flex(findAnswer(), 4500), 0, { price: 4500 }],
    [
      'TarlaMax with an infant on a small aircraft',
      withLegs(withPax(findAnswer(), { infant: 1 }), 'DH8', 9),
      2,
      { price: 'Sold Out' },
    ],
    ['TarlaMax without one', withLegs(findAnswer(), 'DH8', 9), 2, { price: expect.any(Number) }],
    [
      'a seat for one of two senior citizens',
      withLegs(withPax(findAnswer('SNTZ'), { adult: 2 }), '738', 1),
      0,
      {
        price: expect.any(Number),
        specialCatInventoryAvailable: false,
        toolTipText: 'Inventory is not available for Senior Citizen fare',
      },
    ],
    [
      'a flexible fare without a seat for each child that travels alone',
      withLegs(withPax(findAnswer('UNMR'), { adult: 0, child: 2 }), '738', 1, 'UNMR'),
      1,
      { specialCatInventoryAvailable: false },
    ],
    [
      "a student's fare without seats for senior citizens",
      withLegs(findAnswer('STUDIS'), '738', 0),
      0,
      { specialCatInventoryAvailable: true },
    ],
    [
      "a government employee's fare without seats of its own",
      withLegs(findAnswer('GE'), '738', 0, 'GEOT'),
      4,
      { specialCatInventoryAvailable: true },
    ],
    [
      'seats for all of them',
      withLegs(withPax(findAnswer('SNTZ'), { adult: 2 }), '738', 2),
      0,
      { specialCatInventoryAvailable: true },
    ],
    [
      'a super senior fare without its discount',
      { ...findAnswer(), searchParams: { ...findAnswer().searchParams, specialCategory: 'SSTZ' } },
      0,
      { price: 'Sold Out', specialCatInventoryAvailable: false },
    ],
  ])('%s', (_, answer, index, expected) => {
    // Looks at the first journey only. If it or the offer is missing, the value is undefined and
    // does not match, so an empty answer cannot pass.
    expect(format(answer).trips[0]?.journeysAvailable[0]?.priceArray[index]).toMatchObject(expected);
  });

  it('are without sale fares in a search for a special one', () => {
    const answer = findAnswer();
    const [journey] = answer.trips[0]?.journeysAvailable ?? [];
    // The class of service decides, not the key: P2 is dropped and V stays.
    const fares = { sale: { classOfService: 'P2' }, usual: { classOfService: 'V' } };
    const onSale = {
      ...answer,
      searchParams: { ...answer.searchParams, specialCategory: 'STUDIS' },
      trips: [{ origin: 'DEL', destination: 'BOM', journeysAvailable: journey ? [{ ...journey, fares }] : [] }],
    };
    expect(Object.keys(format(onSale).trips[0]?.journeysAvailable[0]?.fares ?? {})).toEqual(['usual']);
  });
});

describe('the list of a trip', () => {
  const results = format(findAnswer(undefined, 'COK'));
  // The reducer builds its initial state from undefined and then takes in the results. Nothing is
  // mutated later, so the test can sort from this state.
  const shown = searchReducer(undefined, setFlights(results));
  // Reduces the list to the few values on which the order depends.
  const read = ({ trips }: { trips?: FlightResults['trips'] }) =>
    (trips?.[0]?.journeysAvailable ?? []).map(({ flightType, designator, priceArray }) => ({
      flightType,
      departure: designator.departure,
      price: priceArray[0]?.price,
    }));

  it('keeps direct flights in front, whatever the order', () => {
    const sorted = searchReducer(
      shown,
      changeSort({ currentSortingOption: 'Departure Time', currentSortingType: 'desc', tripIndex: 0 }),
    );
    const journeys = read(sorted.flightsList);
    const types = journeys.map(({ flightType }) => flightType);
    // The list must hold more than one type of flight, or the check of their order would be empty.
    expect(new Set(types).size).toBeGreaterThan(1);
    // Sorting works in place, so a copy is sorted; otherwise the list would be compared with
    // itself.
    expect(types).toEqual([...types].sort());
    // Within the direct flights the order asked for must hold, so their departures run from late
    // to early.
    const direct = journeys.filter(({ flightType }) => flightType === 1).map(({ departure }) => departure);
    expect(direct).toEqual([...direct].sort().reverse());
  });
});
