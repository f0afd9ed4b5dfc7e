import type { Leg } from '#/types/booking';
import { setDeviceZone } from '#/utils/__tests__/deviceZone';
import { isMoved, reportLegs } from '../legStatus';
import { bookingOf, journeyOf, segmentOf } from './bookings';

/** To Dubai and on: the clocks there are an hour and a half behind those in Delhi. */
const out = segmentOf('DEL', 'DXB', '2024-03-05T10:00:00', '2024-03-05T12:30:00');
const on = segmentOf('DXB', 'BOM', '2024-03-05T14:00:00', '2024-03-05T18:30:00');

const day = (time: string) => `2024-03-05T${time}:00`;
const booked = (fields: Partial<Leg>, segment = out) => ({
  ...segment,
  legs: segment.legs.map((leg) => ({ ...leg, ...fields })),
});
const observed = (tripOperationTimes: object, carrierCode = 'ZV') =>
  booked({ legDetails: { operationDetails: { identifier: { carrierCode }, tripOperationTimes } } });

const report = (segments: Parameters<typeof journeyOf>[0], now = '08:00', changeHistories = {}) => {
  const journey = journeyOf(segments);
  const booking = bookingOf({
    journeys: [journey],
    changeHistories,
    stationCodeTimeZoneOffsets: { DEL: 330, DXB: 240, BOM: 330 },
    stationsFullName: { DEL: 'Delhi', DXB: 'Dubai', BOM: 'Mumbai' },
  });
  return reportLegs(booking, journey, new Date(`${day(now)}+05:30`));
};

describe.each(['Asia/Kolkata', 'America/New_York'])('on a device in %s', (zone) => {
  setDeviceZone(zone);

  // The hour is Delhi's; the flight is due in Dubai at 14:00 of Delhi.
  test.each([
    ['before its time', '08:00', out, 'On Time', 'On Time'],
    ['after its time, unobserved', '15:00', out, 'On Time', 'On Time'],
    ['expected later', '08:00', observed({ departureTimes: { estimated: day('10:40') } }), 'Rescheduled', 'On Time'],
    ['in the air', '11:00', observed({ offBlockTime: day('10:05') }), 'Departed', 'On Time'],
    [
      'landed early',
      '13:50',
      observed({ offBlockTime: day('10:00'), onBlockTimes: { actual: day('12:15') } }),
      'Departed',
      'Rescheduled',
    ],
    [
      'landed',
      '14:10',
      observed({ offBlockTime: day('10:00'), onBlockTimes: { actual: day('12:15') } }),
      'Departed',
      'Arrived',
    ],
    ['cancelled', '08:00', booked({ operationsInfo: { operationalstatus: 'Cancelled' } }), 'Cancelled', 'Cancelled'],
    ['of a partner', '08:00', observed({}, 'EK'), '', ''],
    ['moved by the airline', '08:00', { ...out, changeReasonCode: 2 }, 'Rescheduled', 'Rescheduled'],
  ])('a flight that is %s', (_, now, segment, departure, arrival) => {
    expect(report([segment], now)).toMatchObject([{ departure: { status: departure }, arrival: { status: arrival } }]);
  });
});

it('shows when a flight leaves now, and when it was to leave when it was booked', () => {
  const history = { DEL: { oldSTD: day('07:00'), oldSTA: day('09:30') } };
  const moved = { status: 'Rescheduled', time: day('10:00'), scheduled: day('07:00') };
  expect(report([out], '06:00', history)).toMatchObject([{ departure: moved }]);
  expect(report([{ ...out, changeReasonCode: 1 }], '06:00', history)).toMatchObject([{ departure: moved }]);
});

it('calls a flight moved that leaves at another minute', () => {
  const isMovedTo = (estimated: string) =>
    report([observed({ departureTimes: { estimated } })]).map(({ departure }) => isMoved(departure));
  expect([isMovedTo('2024-03-05T10:00:30'), isMovedTo(day('10:01'))]).toEqual([[false], [true]]);
});

it('leaves the way back alone when the way out from the same station was moved', () => {
  const back = segmentOf('DEL', 'BOM', '2024-03-09T10:00:00', '2024-03-09T12:00:00');
  const history = { DEL: { oldSTD: day('07:00'), oldSTA: day('09:30') } };
  expect(report([out, back], '06:00', history)).toMatchObject([
    { departure: { scheduled: day('07:00') } },
    { departure: { status: 'On Time', scheduled: '2024-03-09T10:00:00' } },
  ]);
});

test.each([
  ['14:00', '1h 30m connection at Dubai', false],
  ['12:50', '20m connection at Dubai', false],
  ['12:49', 'Misconnecting flight. Please contact customer care.', true],
])('a change to a flight at %s', (leaves, text, isMissed) => {
  const next = booked({ operationsInfo: { departureTimes: { estimated: day(leaves) } } }, on);
  expect(report([out, next])[1]?.layover).toEqual({ text, isMissed });
});

it('tells of a stop on the way', () => {
  const [legOut, legOn] = [...out.legs, ...on.legs];
  const through = legOut && legOn ? { ...out, legs: [legOut, legOn] } : out;
  expect(report([through])[1]?.layover).toEqual({ text: '1h 30m stop at Dubai', isMissed: false });
});
