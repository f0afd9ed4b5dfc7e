/*
 * Accepts change codes for two trips, then syncs the add-ons of one of them and checks which
 * comment is sent with its booking.
 */
import { acceptCode } from '#/features/Trips/model/actions';
import { tripsReducer } from '#/features/Trips/model/reducer';
import { syncAddonsWithBooking } from '../model/actions';
import { visitAddons } from './visitAddons';

test('a change of flights is booked with a note of where its code went', async () => {
  const { store, dispatch, until, sentTo } = await visitAddons({ checkin: 'OPENED' });
  // The reducer has to be in the store before the codes are accepted, as it would not see actions
  // dispatched earlier.
  store.inject('trips', tripsReducer);
  const comment = 'Change performed. OTP sent to : 919876543210';
  dispatch(acceptCode({ recordLocator: 'OPENED', purpose: 'CHANGEBOOKING', comment }));
  // This later code belongs to another trip, so taking simply the latest comment would fail the
  // test.
  dispatch(acceptCode({ recordLocator: 'RETURN', purpose: 'CHANGEBOOKING', comment: 'That of another trip' }));
  dispatch(syncAddonsWithBooking({ flow: 'modificationFlow', checkinJourneys: [], ssrAmountToPay: 0 }));
  await until(({ addons: { loading } }) => !loading.booking);
  expect(sentTo('/addConfirmComment')).toEqual([{ verifyOtpCanModComment: comment }]);
});
