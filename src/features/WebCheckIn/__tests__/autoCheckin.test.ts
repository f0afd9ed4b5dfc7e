import { refusal, startTestApp } from '#/testing/startTestApp';
import { autoCheckinForBooking, fetchBookingByPNRDetails } from '../model/actions';
import { webCheckinReducer } from '../model/reducer';
import { journeyRows } from '../model/rules/journeyRows';
import { WebCheckInSaga } from '../saga';

it('leaves one passenger to the airline, and keeps the booking when that is refused', async () => {
  const app = await startTestApp({ saga: WebCheckInSaga });
  app.store.inject('checkin', webCheckinReducer);
  const rowsAfter = async (action: Parameters<typeof app.dispatch>[0]) => {
    app.dispatch(action);
    const booking = await app.until(({ checkin }) => (checkin?.loading ? undefined : checkin?.currentBooking));
    if (!booking.journeys) throw new Error('The booking is gone');
    return journeyRows(booking, {})[0]?.passengers.map(({ isAutoCheckin }) => isAutoCheckin);
  };

  expect(await rowsAfter(fetchBookingByPNRDetails({ pnr: 'OPENED', lastName: 'Sharma' }))).toEqual([false, false]);
  expect(await rowsAfter(autoCheckinForBooking({ passengerKey: 'passenger2' }))).toEqual([false, true]);
  app.meet(() => refusal(400));
  expect(await rowsAfter(autoCheckinForBooking({ passengerKey: 'passenger1' }))).toEqual([false, true]);
});
