/*
 * Builds a booking of one segment in which only one of two passengers holds a wheelchair, and
 * compares the whole result.
 */
import { bookingOf, journeyOf, passengerOf, segmentOf, ssrOf } from '#/utils/booking/__tests__/bookings';
import { getExistingSpecialAssistanceSsrs } from '../bookedWheelchairs';

test('a booked wheelchair is told with its reason', () => {
  const held = { ben: { ssrs: [{ ...ssrOf('WCHR'), note: 'Senior Citizen' }] } };
  const journey = journeyOf([segmentOf('DEL', 'BOM', '2024-03-10T06:00:00', '2024-03-10T08:00:00', { held })]);
  const { journeyKey } = journey;
  const booking = bookingOf({ passengers: [passengerOf('anna'), passengerOf('ben')], journeys: [journey] });
  // Anna gets an empty list of journeys but no info entry. Ben's reason is a listed one, so its id
  // is 2 and not the 4 for other words.
  expect(getExistingSpecialAssistanceSsrs(booking)).toEqual({
    existingSpecialAssistanceJourneys: { anna: [], ben: [journeyKey] },
    existingSpecialAssistanceInfo: { ben: { ssrType: 'WCHR', text: 'Senior Citizen', noteId: 2 } },
  });
});
