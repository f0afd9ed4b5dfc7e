import {
  calculateAge,
  getPassengerLabel,
  getPassengersCountObject,
  getPassengerTitle,
  getTotalNumberOfTravellers,
  isValidForAddRemoveInfant,
} from '../passengers';
import { getPassengersInfoSegmentWise } from '../segmentPassengers';
import { bookingOf, chargeOf, feeOf, journeyOf, passengerOf, seatOf, segmentOf, ssrOf } from './bookings';

const infant = {
  name: { title: 'MISS', first: 'Mira', last: 'Rao' },
  dateOfBirth: '2023-08-01',
  gender: 2,
  nationality: 'IN',
  travelDocuments: [],
  fees: [],
};

test('travellers are counted by who they are', () => {
  const { passengers } = bookingOf({
    passengers: [
      passengerOf('anna', { infant }),
      passengerOf('ben'),
      passengerOf('cara', { passengerTypeCode: 'CHD' }),
      passengerOf('dev', { passengerTypeCode: 'SNCT' }),
    ],
  });
  expect(getPassengersCountObject({ passengers })).toEqual({
    totalPassengers: 4,
    noOfAdults: 2,
    noOfChildren: 1,
    noOfInfants: 1,
  });
  const pax = { adult: 1, child: 0, srCitizen: 0, infant: 1 };
  expect(getTotalNumberOfTravellers({ pax })).toBe('2 Travellers');
  expect(getTotalNumberOfTravellers({ pax: { ...pax, infant: 0 } })).toBe('1 Traveller');
});

test.each([
  ['MR', 'CHD', 'Mstr'],
  ['MR', 'SNCT', 'Mr.'],
  ['MS', 'ADT', 'Miss.'],
  ['MSTR', 'ADT', 'MSTR.'],
  ['', 'ADT', ''],
] as const)('a traveller titled "%s" of type %s is addressed as "%s"', (title, passengerTypeCode, text) => {
  expect(getPassengerTitle({ name: { title }, passengerTypeCode })).toBe(text);
});

test('a traveller without a name has neither title nor label', () => {
  expect(getPassengerTitle({ name: null })).toBeNull();
  expect(getPassengerLabel({ name: null })).toBeUndefined();
  expect(getPassengerLabel({ name: {}, type: 'SNCT', info: { gender: 2 } })).toBe('Sr.Citizen, Female');
});

test('an age is told in whole years', () => {
  expect(calculateAge(new Date(2021, 5, 2), new Date(2024, 5, 1))).toBe(2);
  expect(calculateAge(new Date(2021, 5, 1), new Date(2024, 5, 1))).toBe(3);
});

test.each([
  [false, '2024-03-10T05:00:00+05:30', true],
  [false, '2024-03-10T05:01:00+05:30', false],
  [true, '2024-03-10T03:00:00+05:30', true],
  [true, '2024-03-10T03:01:00+05:30', false],
])('infants of an international trip (%s) can change at %s: %s', (isInternational, time, isAllowed) => {
  const booking = bookingOf({
    journeys: [journeyOf([segmentOf('DEL', 'BOM', '2024-03-10T06:00:00', '2024-03-10T08:00:00')])],
  });
  expect(isValidForAddRemoveInfant(booking, isInternational, new Date(time))).toBe(isAllowed);
});

describe('the passengers of a segment', () => {
  const adjacentFee = feeOf('EXSF', { note: 'PSEUDO$TX1$12B, 12C$DELBOM' });
  const read = (codes: readonly string[], fees = [adjacentFee], isOnlySegment = true) => {
    const held = { anna: { ssrs: codes.map(ssrOf), seats: [seatOf('12A')], liftStatus: 1 } };
    const segment = segmentOf('DEL', 'BOM', '2024-03-10T06:00:00', '2024-03-10T08:00:00', { held });
    const booking = bookingOf({
      passengers: [passengerOf('anna', { fees, infant }), passengerOf('nameless', { name: null })],
      journeys: [journeyOf([segment])],
    });
    return getPassengersInfoSegmentWise(booking.passengers, booking.journeys[0]?.segments[0] ?? segment, isOnlySegment);
  };

  test('are told with their seats, infants and boarding passes; those without a name are left out', () => {
    expect(read(['AUTC'], [])).toEqual([
      {
        fullName: 'Mr. Arjun Rao',
        typeLabel: 'Adult, Male',
        seat: '12A',
        specialServices: '-',
        paxKey: 'anna',
        passengerTypeCode: 'ADT',
        liftStatus: 1,
        isBoardingPassGenerated: true,
        isAutoCheckin: true,
        adjacentSeats: [],
        infantFullName: 'Mira Rao (Infant, Female)',
        infantTitle: 'Miss',
      },
    ]);
  });

  test.each([
    [['BEER', 'MINV'], 'Alcohol, Meals'],
    [['VGML', 'NVML'], 'Meals'],
    [['XTB2', 'XTB1'], 'Additional Bags (2)'],
    [['VGML', 'CMO1', 'XTB1'], 'Meals, Carry More On-board, Additional Bags (1)'],
    [['BLND', 'BLNE'], 'Visually Impaired (Escorted)'],
    [['SNCT', 'WCHR', 'SNST'], 'Senior Citizen, Wheelchair till aircraft ladder'],
    [['EXS2'], 'Extra Seats 2'],
  ])('hold %s, which reads "%s"', (codes, text) => {
    expect(read(codes)[0]?.specialServices).toBe(text);
  });

  test('show their blocked seats on a direct journey alone', () => {
    expect(read(['EXS2'])[0]?.adjacentSeats).toEqual(['12B', '12C']);
    expect(read(['EXS2'], [adjacentFee], false)[0]).toMatchObject({ specialServices: '-', adjacentSeats: [] });
  });

  test('are told to be insured once for each paid insurance', () => {
    const paid = feeOf('INSR', { serviceCharges: [chargeOf(6, 199, 'INSR')] });
    const free = feeOf('INSR', { serviceCharges: [chargeOf(6, 199, 'INSR'), chargeOf(1, 199, 'INSR')] });
    expect(read([], [paid, free, paid])[0]?.specialServices).toBe('Travel Assistance, Travel Assistance');
  });
});
