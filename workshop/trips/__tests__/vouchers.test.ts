/*
 * Applies and removes a voucher on a held trip, and follows the balance due, the status in
 * tripExtras and the requests sent.
 */
import { fetchBookingByPNR } from '#/features/Trips/model/actions';
import { noNetwork, startTestApp } from '#/testing/startTestApp';
import * as actions from '../state';
import { openTrips } from '../store';

const CODE = 'TFMV100246';
/**
 * What the balance due falls by when CODE is applied.
 */
const WORTH = 400;

async function openHeldTrip() {
  const app = await startTestApp({ signedOn: true });
  openTrips(app.store);
  app.dispatch(fetchBookingByPNR({ pnr: 'ONHOLD', lastName: 'Sharma' }));
  await app.until(({ trips }) => trips.bookingByPNR.journeys);
  return {
    ...app,
    due: () => app.state().trips.bookingByPNR.breakdown?.balanceDue ?? 0,
    // Dispatches twice, like a double press. The saga drops the second action while the first is
    // running, then the status is read once isChangingVoucher is down again.
    press: async (action: ReturnType<typeof actions.applyVoucher | typeof actions.deleteVoucher>) => {
      app.dispatch(action);
      app.dispatch(action);
      await app.until((state) => !actions.selectTripExtras(state).isChangingVoucher);
      return actions.selectTripExtras(app.state()).voucherApplicationStatus;
    },
  };
}

test('a voucher pays towards a trip once, and is free again when it is taken off', async () => {
  const { due, press, sentTo } = await openHeldTrip();
  const before = due();
  expect(await press(actions.applyVoucher({ referenceCode: CODE }))).toMatchObject({ type: 'success' });
  expect(before - due()).toBe(WORTH);
  // Two presses, yet a single request.
  expect(sentTo(`/voucher/${CODE}`)).toHaveLength(1);

  // A removal that succeeds leaves an empty status, not a success message.
  expect(await press(actions.deleteVoucher(CODE))).toEqual({ text: '', type: '' });
  expect(due()).toBe(before);
  // Would be refused if the removal had left the voucher used up.
  expect(await press(actions.applyVoucher({ referenceCode: CODE }))).toMatchObject({ type: 'success' });
});

test('a refusal says why, and a lost answer is no failure', async () => {
  const { due, meet, press } = await openHeldTrip();
  const before = due();
  expect(await press(actions.applyVoucher({ referenceCode: 'NONE' }))).toEqual({
    text: 'This voucher number is not valid',
    type: 'error',
  });
  // The request is carried out before the network fails, so the voucher is applied but its answer
  // never arrives. The saga has to find that out from the booking.
  meet((path, carryOut) => (path.endsWith(CODE) ? carryOut().then(noNetwork) : undefined));
  expect(await press(actions.applyVoucher({ referenceCode: CODE }))).toMatchObject({ type: 'success' });
  expect(before - due()).toBe(WORTH);
});
