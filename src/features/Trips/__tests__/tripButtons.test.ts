import type { Booking } from '#/types/booking';
import { bookingOf, fareOf, journeyOf, paymentOf, segmentOf, ssrOf } from '../../../utils/booking/__tests__/bookings';
import { now, read, sampleOf } from '../../../utils/booking/__tests__/samples';
import { isSoldElsewhere } from '../model/rules/changeGate';
import { tripButtons } from '../model/rules/tripButtons';

const sample = (recordLocator: string) => read(sampleOf(recordLocator));

const goa = segmentOf('DEL', 'GOI', '2024-03-10T10:00:00', '2024-03-10T12:40:00', { isCheckinable: false });
const home = segmentOf('GOI', 'DEL', '2024-03-14T10:00:00', '2024-03-14T12:40:00', { isCheckinable: true });
const flown = { ...goa, designator: { ...goa.designator, departure: '2024-02-20T10:00:00' } };
const cancelled = (segment: typeof goa) => ({
  ...segment,
  legs: segment.legs.map((leg) => ({ ...leg, legInfo: { ...leg.legInfo, status: 2 } })),
});

const trip = (changes: Parameters<typeof bookingOf>[0] = {}, segments = [goa]) => {
  const { info, ...booking } = bookingOf({
    payments: [paymentOf('JP', 5000)],
    journeys: segments.map((segment) => journeyOf([segment])),
    ...changes,
  });
  return { ...booking, info: { ...info, status: 2, paidStatus: 1, ...changes.info } };
};

const all = ['modify', 'cancel', 'infants', 'nameCorrection'];

test.each<[string, Booking, readonly string[]]>([
  ['a trip to come', trip(), all],
  ['a past trip', sample('FLOWN1'), ['help']],
  ['a trip whose way back is to come', trip({}, [flown, home]), ['checkin', 'modify', 'cancel']],
  ['a trip whose way back was cancelled after the way out', trip({}, [flown, cancelled(home)]), ['help']],
  ['a trip whose first flight is cancelled', trip({}, [cancelled(goa), home]), ['modify', 'cancel', 'nameCorrection']],
  ['a cancelled trip', sample('CANCEL'), ['help']],
  ['a trip without flights', sample('NOTHNG'), ['help']],
  ['a held fare', sample('ONHOLD'), ['help']],
  ['a trip with an amount due', trip({ breakdown: { balanceDue: 500 } }), ['infants', 'nameCorrection']],
  ['a trip abroad', sample('ABROAD'), ['modify', 'cancel', 'nameCorrection']],
  [
    'a group',
    trip({}, [{ ...goa, fares: [fareOf('TS', 3000, { classOfService: 'G' })] }]),
    ['modify', 'cancel', 'infants'],
  ],
  [
    'a student',
    trip({}, [
      segmentOf('DEL', 'GOI', '2024-03-10T10:00:00', '2024-03-10T12:40:00', {
        isCheckinable: false,
        held: { anna: { ssrs: [ssrOf('STUD')] } },
      }),
    ]),
    ['modify', 'cancel', 'nameCorrection'],
  ],
])('%s offers its changes', (_, booking, buttons) => expect(tripButtons(booking, {}, now)).toEqual(buttons));

test('whoever did not book with the airline itself needs a code to change flights', () => {
  expect(['RETURN', 'AGENCY'].map((pnr) => isSoldElsewhere(sample(pnr)))).toEqual([false, true]);
  expect(isSoldElsewhere(trip({ payments: [] }))).toBe(true);
});
