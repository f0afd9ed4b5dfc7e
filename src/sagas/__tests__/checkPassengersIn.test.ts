import { retrieveBooking } from '#/api/openBooking';
import { selectionOf } from '#/features/WebCheckIn/model/rules/picks';
import { noNetwork, refusal, startTestApp } from '#/testing/startTestApp';
import type { CheckinRequest } from '#/types/checkin';
import { checkPassengersIn } from '../checkPassengersIn';

/** Checks one traveller in on both journeys. */
async function checkIn(meet: Parameters<Awaited<ReturnType<typeof startTestApp>>['meet']>[0]) {
  const app = await startTestApp({ signedOn: true });
  const lookup = { pnr: 'FAMOPN', lastName: 'Sharma' };
  const booking = await retrieveBooking(lookup);
  const selections = selectionOf(
    booking,
    Object.fromEntries(booking.journeys.map(({ journeyKey }) => [journeyKey, ['passenger2']])),
  );
  app.meet(meet);
  const next = await app.store.runSaga(() => checkPassengersIn(booking, selections)).toPromise();
  app.meet(() => undefined);
  const data = await retrieveBooking(lookup);
  const asked = app.sentTo('/checkinForBooking').map((body) => (body as CheckinRequest).journeyKey);
  return {
    next,
    journeyKeys: booking.journeys.map(({ journeyKey }) => journeyKey),
    asked,
    errors: app.state().app.errorList,
    liftStatus: data.journeys.map(({ segments }) => segments[0]?.passengerSegment.passenger2?.liftStatus),
  };
}

const first = (trouble: (carryOut: () => Promise<Response>) => Response | Promise<Response>) => {
  let count = 0;
  return (path: string, carryOut: () => Promise<Response>) =>
    path.endsWith('/checkinForBooking') && count++ === 0 ? trouble(carryOut) : undefined;
};

it('says nothing of a check-in whose answer got lost on its way', async () => {
  const { asked, errors, journeyKeys, liftStatus } = await checkIn(first((carryOut) => carryOut().then(noNetwork)));
  expect(asked).toEqual(journeyKeys);
  expect(liftStatus).toEqual([1, 1]);
  expect(errors).toEqual([]);
});

it('checks in for the way back although the way there was refused, and names that one', async () => {
  const { asked, errors, journeyKeys, liftStatus, next } = await checkIn(
    first(() => refusal(400, 'CheckinNotAllowed')),
  );
  expect(asked).toEqual(journeyKeys);
  expect(liftStatus).toEqual([0, 1]);
  expect(errors).toMatchObject([{ title: 'JAI - COK', description: expect.stringContaining('Unable to checkin') }]);
  expect(next.url).toContain('/checkin/boarding-pass');
});

it('names the member who asks for a place that is free only if a seat is left, also abroad', async () => {
  const app = await startTestApp({ signedOn: true });
  const booking = await retrieveBooking({ pnr: 'GULFGO', lastName: 'Sharma' });
  const journeyKey = booking.journeys[0]?.journeyKey ?? '';
  const selections = selectionOf(booking, { [journeyKey]: [booking.primaryPassengerKey] });
  const credentials = { domain: 'WWW', existingUserDetails: { key: 'member' } };
  for (const details of [{ credentials }, {}]) {
    await app.store.runSaga(() => checkPassengersIn(booking, selections, details)).toPromise();
  }
  const [standby, other] = app.sentTo('/checkinForBooking');
  expect(standby).toMatchObject({ credentials, passengers: [{ processApps: false }] });
  expect(other).toMatchObject({ passengers: [{ processApps: true }] });
  expect(other).not.toHaveProperty('credentials');
});

it('leads back to the trip when it was changed meanwhile', async () => {
  const { errors } = await checkIn(first(() => refusal(400, 'nsk:BookingWasModified')));
  expect(errors).toMatchObject([{ action: 'RETRY' }]);
});
