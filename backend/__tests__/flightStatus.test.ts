import type { Booking } from '#/types/booking';
import type { FlightStatusAnswer, FlightStatusRequest } from '#/types/flightStatus';
import { createBackend } from '..';
import { visit } from './visit';

async function lookUp(time: string, search: Partial<FlightStatusRequest>) {
  const { request } = await visit(createBackend({ now: () => new Date(time) }));
  const day = { StartDateTime: '2024-03-05T00:00:00', EndDateTime: '2024-03-05T23:59:00', clientTimeZone: 330 };
  const answer = await request<FlightStatusAnswer>('POST', '/api/v2/status/fetchFlightStatus', { ...day, ...search });
  return answer.allFlightsData;
}

it('has the flights of a day leave and land while the day goes on', async () => {
  const legs = (await lookUp('2024-03-05T08:00:00Z', { origin: 'DEL', destination: 'BOM' })).flatMap(
    (flight) => flight.legs,
  );
  const states = new Set(legs.map(({ ATD, ATA }) => [ATD && 'left', ATA && 'landed'].filter(Boolean).join(' and ')));
  expect(states).toEqual(new Set(['', 'left', 'left and landed']));
  for (const { ATD = '', ATA = '' } of legs)
    expect([ATD, ATA].every((time) => time <= '2024-03-05T13:30:00')).toBe(true);
});

it.each([
  ['9001', [{ ETD: 45 }]],
  ['9002', [{ ATD: 0, ETA: -15, ATA: -15 }]],
  ['9004', [{ ATD: 0 }, {}]],
])('keeps flight %s at the same point of its way at any hour', async (flightNumber, expected) => {
  for (const time of ['2024-03-04T18:35:00Z', '2024-03-05T06:00:00Z', '2024-03-05T18:25:00Z']) {
    const [flight] = await lookUp(time, { flightNumber, origin: '', destination: '' });
    const minutes = (to = '', from = '') => (Date.parse(`${to}Z`) - Date.parse(`${from}Z`)) / 60_000;
    const changes = flight?.legs.map(({ STD, ETD, ATD, STA, ETA, ATA }) => ({
      ETD: minutes(ETD, STD),
      ATD: ATD && minutes(ATD, STD),
      ETA: minutes(ETA, STA),
      ATA: ATA && minutes(ATA, STA),
    }));
    expect(changes).toEqual(expected.map((change) => expect.objectContaining(change)));
  }
});

it.each([
  ['VIAHYD', '2024-03-06', 115],
  ['TAKOFF', '2024-03-05', 0],
])('tells of the flight of %s what the trip tells', async (recordLocator, date, late) => {
  const { request } = await visit(createBackend({ now: () => new Date('2024-03-05T08:00:00Z') }));
  const open = `/api/v1/booking/retrieveBookingByPNR?recordLocator=${recordLocator}&lastName=Sharma`;
  const { journeys } = (await request<{ data: Booking }>('GET', open)).data;
  const flightNumber = journeys[0]?.segments[0]?.identifier.identifier ?? '';
  const [flight] = await lookUp('2024-03-05T08:00:00Z', { flightNumber, StartDateTime: `${date}T00:00:00` });
  const { STD = '', ETD = '' } = flight?.legs[0] ?? {};
  expect(STD).toBe(journeys[0]?.designator.departure);
  expect((Date.parse(ETD) - Date.parse(STD)) / 60_000).toBe(late);
});
