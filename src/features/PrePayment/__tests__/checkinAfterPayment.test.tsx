import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { type OpenBooking, readOpenBooking } from '#/api/openBooking';
import { refusal } from '#/testing/startTestApp';
import { segmentsOf } from '#/utils/booking/segments';
import { tripChanged } from '#/utils/errorItem';
import { storageUtils } from '#/utils/storageUtils';
import { buySeat, isAt, openPayment, pay, SDK, typeCard } from './openPayment';

/** Chooses a seat on the way through check-in. */
async function buySeatAtCheckin(booking: OpenBooking) {
  await buySeat(booking);
  const { journeys, primaryPassengerKey } = booking;
  const journeyKey = journeys[0]?.journeyKey ?? '';
  const segments = segmentsOf(booking).map(({ segmentKey }) => ({ segmentKey, passengers: [primaryPassengerKey] }));
  await storageUtils.setCheckinParams({
    isCheckinFlow: true,
    location: '',
    checkinJourneyKey: journeyKey,
    checkinSegmentKey: segments[0]?.segmentKey ?? '',
    checkinPassengerKeys: primaryPassengerKey,
    checkinJourneys: JSON.stringify([{ journeyKey, segments }]),
  });
}

it('checks in whoever pays on the way to their boarding pass, with a promo code too', async () => {
  const { sentTo } = await openPayment('OPENED', buySeatAtCheckin);
  fireEvent.changeText(screen.getByTestId('promocode'), 'MYTRIP300');
  fireEvent.press(screen.getByTestId('promocode-apply'));
  await screen.findByText('Yay! Promocode applied!');
  expect(sentTo('/applyPromocode')).toMatchObject([{ isCheckin: true, isModify: false }]);

  typeCard();
  pay();
  await isAt('/checkin/boarding-pass');
  expect(sentTo('/updateBookingContactDetailsAndSsrs')).toEqual([]);
  const data = await readOpenBooking();
  expect(data).toMatchObject({ flags: { isCheckedin: true }, breakdown: { balanceDue: 0 } });
});

it('says that the trip was changed on another device, and takes no money for it', async () => {
  const { meet, sentTo, state } = await openPayment('OPENED', buySeatAtCheckin);
  meet((path) => (path.endsWith('/createHoldBooking') ? refusal(409, 'nsk-server:BookingWasModified') : undefined));
  typeCard();
  pay();
  await waitFor(() => expect(state().app.errorList).toContainEqual(tripChanged));
  expect(sentTo(SDK)).toEqual([]);
});
