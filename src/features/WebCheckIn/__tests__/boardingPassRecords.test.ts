import { passDocument, passesFor } from '../../../../backend/domain/boardingPasses';
import { toBooking } from '../../../../backend/domain/bookingRecord';
import { sampleReservations } from '../../../../backend/domain/sampleReservations';
import { addMinutes } from '../../../../backend/domain/time';
import { passRecords } from '../model/rules/passRecords';

const now = new Date('2024-03-05T06:00:00Z');

/** The passes of a family, or of others, who are wholly checked in. */
function family(pnr = 'FAMOPN', hasNamesake = false) {
  const reservation = structuredClone(sampleReservations(now).find(({ recordLocator }) => recordLocator === pnr));
  if (!reservation) throw new Error('The family is gone');
  const [{ name, infant } = {}] = reservation.travellers;
  if (hasNamesake && name && infant) Object.assign(infant, { name });
  const planned = toBooking(reservation, now);
  const booking = {
    ...planned,
    journeys: planned.journeys.map((journey) => ({
      ...journey,
      segments: journey.segments.map((segment) => ({
        ...segment,
        passengerSegment: Object.fromEntries(
          Object.entries(segment.passengerSegment).map(([key, held]) => [key, { ...held, liftStatus: 1 }]),
        ),
      })),
    })),
  };
  const journeyKey = booking.journeys[0]?.journeyKey ?? '';
  const passengerKeys = Object.keys(booking.passengers);
  const boardingPasses = passesFor(booking, { journeyKey, passengerKeys }, [], now.toISOString());
  return { booking, journeyKey, boardingPasses };
}

test.each([false, true])('an infant has a pass without a seat, also with its adult’s name: %s', (hasNamesake) => {
  const { booking, journeyKey, boardingPasses } = family('FAMOPN', hasNamesake);
  const records = passRecords(booking, { [journeyKey]: { recordLocator: 'FAMOPN', boardingPasses } });
  expect(records.map(({ route, isInfantBP, seat }) => [route, isInfantBP, seat])).toEqual(
    ['JAI-BOM', 'BOM-COK'].flatMap((route) => [
      [route, false, '--'],
      [route, true, 'NA'],
      [route, false, '--'],
      [route, false, '--'],
    ]),
  );
  expect(new Set(records.map(({ id }) => id)).size).toBe(records.length);
  expect(records[1]?.fullName).toBe(hasNamesake ? 'Miss Priya Sharma' : 'Master Veer Sharma');
  const { code } = passDocument(booking, 'passenger1', 'JAI-BOM-Infant', now.toISOString());
  expect(code).toBe(records[1]?.qrCodeData);
});

test('a late flight with a stop lands late at its end', () => {
  const { booking, journeyKey, boardingPasses } = family('VIAHYD');
  const [record] = passRecords(booking, { [journeyKey]: { recordLocator: 'VIAHYD', boardingPasses } });
  const { arrival = '' } = booking.journeys[0]?.designator ?? {};
  expect(record).toMatchObject({
    flightType: 'Via Hyderabad',
    arrival: { code: 'TIR', time: addMinutes(arrival, 115) },
  });
});

test('services that were sold and miss on the pass are told too, each with its count, but for free ones', () => {
  const { booking, journeyKey, boardingPasses } = family();
  const held = booking.journeys[0]?.segments[0]?.passengerSegment.passenger1;
  const service = { ssrKey: '', ssrNumber: 1, note: null, market: { origin: '', destination: '' }, count: 1 };
  const [paid, free] = [
    { ...service, ssrCode: 'CMO3' },
    { ...service, ssrCode: 'WCHR', feeCode: null },
  ];
  if (held) Object.assign(held, { ssrs: [paid, free] });
  const [pass] = boardingPasses;
  const [segment] = pass?.segments ?? [];
  const [leg] = segment?.legs ?? [];
  if (!pass || !segment || !leg) throw new Error('No pass');
  const ssrs = ['WEBC', 'VGML', 'VGML', 'BEER'].map((ssrCode) => ({ ssrCode }));
  const fed = { ...pass, segments: [{ ...segment, legs: [{ ...leg, ssrs }] }] };
  const [record] = passRecords(booking, { [journeyKey]: { recordLocator: 'FAMOPN', boardingPasses: [fed] } });
  expect(record?.specialServices).toBe('VGML(2), 2BEER, CMO3, INFT');
});

test('passes for a journey that the booking no longer has are left out', () => {
  const { booking, boardingPasses } = family();
  expect(passRecords(booking, { gone: { recordLocator: 'FAMOPN', boardingPasses } })).toEqual([]);
});
