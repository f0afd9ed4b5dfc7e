import { now, read, sampleOf } from '#/utils/booking/__tests__/samples';
import { metaInfo } from '../../../../backend/data/metaInfo';
import { segmentKeyOf } from '../../../../backend/domain/flightRecords';
import { offerTable } from '../../../../backend/domain/offerTable';
import { sellSsrs } from '../../../../backend/domain/selling';
import { assistanceChanges, bookedAssistance, isOffered } from '../model/rules/assistance';

const options = metaInfo.specialAssistanceOptions ?? [];
/** Two passengers to Goa and back, of whom the first has a wheelchair. */
const reservation = sellSsrs(
  sampleOf('RETURN'),
  sampleOf('RETURN').journeys.map(({ flights }) => ({
    passengerKey: 'passenger1',
    ssrCode: 'WCHR',
    note: 'Medical Reason;',
    segmentKeys: flights.map(segmentKeyOf),
    amount: 0,
  })),
  now,
);
const booking = read(reservation);
const offers = offerTable(reservation, 'INR', now);
const [wayOut = ''] = Object.keys(offers.wheelChair ?? {});

test('a wheelchair with another remark takes the place of the booked one where it is on offer', () => {
  const booked = bookedAssistance(booking, 'passenger1', options);
  const remarked = booked.map((selection) => ({ ...selection, comment: 'Left knee' }));
  const countsWith = (onSale: typeof offers, selections: typeof booked) => {
    const { deleted, added } = assistanceChanges(booking, onSale, options, 'passenger1', selections);
    return [deleted.length, added.length];
  };
  const onWayBackAlone = { ...offers, wheelChair: { ...offers.wheelChair, [wayOut]: { ssrs: [] } } };
  expect(countsWith(offers, remarked)).toEqual([2, 2]);
  expect(countsWith(onWayBackAlone, remarked)).toEqual([1, 1]);
  expect(countsWith(onWayBackAlone, [])).toEqual([2, 0]);
});

test('help that the app doesn’t know is not offered, though wheelchairs are', () => {
  const isShown = (ssrCode: string) => isOffered(offers, { label: 'Help', ssrCode });
  expect(['WCHR', 'DEAF', 'PETC'].map(isShown)).toEqual([true, true, false]);
});
