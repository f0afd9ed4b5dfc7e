import { assignSeat, readAllSeatMaps } from '#/api/addons';
import { readCurrentBooking } from '#/api/bookings';
import type { Booking } from '#/types/booking';
import { segmentsOf } from '#/utils/booking/segments';
import { storageUtils } from '#/utils/storageUtils';
import { isAt, openPayment, pay, typeCard } from './openPayment';

/** Chooses a seat that costs something, on the way through check-in. */
async function buySeat(booking: Booking) {
  const { journeys, primaryPassengerKey } = booking;
  const { data: maps } = await readAllSeatMaps();
  const free = Object.values(maps[0]?.rows ?? {})
    .flat()
    .find(({ availability, unitKey }) => availability === 5 && unitKey);
  await assignSeat({ passengerKey: primaryPassengerKey, unitKey: free?.unitKey ?? '' });

  const segments = segmentsOf(booking).map(({ segmentKey }) => ({
    segmentKey,
    passengers: [primaryPassengerKey],
  }));
  await storageUtils.setCheckinParams({
    isCheckinFlow: true,
    location: '',
    checkinJourneyKey: journeys[0]?.journeyKey ?? '',
    checkinSegmentKey: segments[0]?.segmentKey ?? '',
    checkinPassengerKeys: primaryPassengerKey,
    checkinJourneys: JSON.stringify([{ journeyKey: journeys[0]?.journeyKey, segments }]),
  });
}

it('checks in whoever pays on the way to their boarding pass', async () => {
  await openPayment('OPENED', buySeat);
  typeCard();
  pay();
  await isAt('/checkin/boarding-pass');
  const { data } = await readCurrentBooking();
  expect(data).toMatchObject({ flags: { isCheckedin: true }, breakdown: { balanceDue: 0 } });
});
