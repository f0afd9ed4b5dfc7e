import { thisPage } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { refusal, startTestApp } from '#/testing/startTestApp';
import { checkinLookup, lookUpBooking } from '../lookUpBooking';

it.each([404, 500])(
  'finds a trip by the name as it is booked, where the typed one is refused with %d',
  async (status) => {
    const app = await startTestApp({ signedOn: true });
    await openPages(app, {}, '/checkin');
    const isFirst = () => app.sentTo('/retrieveBookingByPNR').length === 1;
    app.meet((path) => (path.endsWith('/retrieveBookingByPNR') && isFirst() ? refusal(status) : undefined));
    const steps = { ...checkinLookup, found: () => ({ type: 'found' }), missed: () => ({ type: 'missed' }) };
    const lookUp = app.store.runSaga(() => lookUpBooking({ pnr: 'ONEWAY', lastName: "Shar'ma" }, steps));
    await expect(lookUp.toPromise()).resolves.toMatchObject({ recordLocator: 'ONEWAY' });
  },
);

it('calls no trip unknown whose own name has met a backend in trouble', async () => {
  const app = await startTestApp({ signedOn: true });
  await openPages(app, {}, '/checkin/boarding-pass');
  const isFirst = () => app.sentTo('/retrieveBookingByPNR').length === 1;
  app.meet((path) => (path.endsWith('/retrieveBookingByPNR') ? refusal(isFirst() ? 503 : 404) : undefined));
  const answers = { found: () => ({ type: 'found' }), missed: () => ({ type: 'missed' }), canTryAgain: true };
  const request = { pnr: 'ONEWAY', lastName: "D'Souza" };
  await app.store.runSaga(() => lookUpBooking(request, { ...checkinLookup, ...answers })).toPromise();
  expect(thisPage().location().pathname).toBe('/checkin/boarding-pass');
  expect(app.state().app.errorList).toMatchObject([{ status: 503 }]);
});
