/*
 * Drives wheelchair changes through a test app with the real reducers and sagas. openTrip opens a
 * booking and hands out helpers bound to its first passenger: choose fills in the form's state,
 * save starts the saga and waits for it, and booked and errors read the outcome.
 */
import { deleteErrorItem } from '#/features/App/model/actions';
import { fetchBookingByPNR } from '#/features/Trips/model/actions';
import { answer, refusal, startTestApp } from '#/testing/startTestApp';

import { getExistingSpecialAssistanceSsrs } from '../bookedWheelchairs';
import * as actions from '../state';
import { openTrips } from '../store';

async function openTrip() {
  const app = await startTestApp({ signedOn: true });
  openTrips(app.store);
  app.dispatch(fetchBookingByPNR({ pnr: 'RETURN', lastName: 'Sharma' }));
  // The predicate returns the booking itself once its journeys are there, and until hands that
  // value on.
  const { journeys, passengers } = await app.until(({ trips }) => trips.bookingByPNR.journeys && trips.bookingByPNR);
  const [priya = ''] = Object.keys(passengers);
  const [out = '', back = ''] = journeys.map(({ journeyKey }) => journeyKey);
  return {
    app,
    priya,
    out,
    back,
    // Without a kind only the journeys change, and no info is dispatched.
    choose: (journeyKeys: readonly string[], ssrType?: string, text = 'Senior Citizen') => {
      app.dispatch(actions.toggleSpecialAssistanceForPax(priya, journeyKeys));
      if (ssrType) app.dispatch(actions.updateSpecialAssistanceInfo(priya, { ssrType, text }));
    },
    // The saga raises isSaving before it asks the server for anything. When it stops at an
    // obstacle the flag stays down and the wait ends without a request.
    save: async () => {
      app.dispatch(actions.updateSpecialAssistanceSsrsForBooking());
      await app.until((state) => !actions.selectTripExtras(state).isSaving);
    },
    // Reads the booking rather than the choices in tripExtras, so a choice that was not saved does
    // not show up here.
    booked: () => {
      const { bookingByPNR } = app.state().trips;
      if (!bookingByPNR.journeys) throw new Error('No trip is open.');
      const existing = getExistingSpecialAssistanceSsrs(bookingByPNR);
      return [
        existing.existingSpecialAssistanceJourneys[priya],
        existing.existingSpecialAssistanceInfo[priya]?.ssrType,
      ];
    },
    errors: () => app.state().app.errorList.map(({ description }) => description),
  };
}

test('wheelchairs are ordered, exchanged for another kind, and given up on one journey', async () => {
  const { app, out, back, choose, save, booked, errors } = await openTrip();
  choose([out, back], 'WCHR');
  await save();
  expect(booked()).toEqual([[out, back], 'WCHR']);

  choose([out, back], 'WCHS');
  await save();
  expect(booked()).toEqual([[out, back], 'WCHS']);

  // The outward wheelchair is given up, and the one on the way back stays of the kind booked
  // before.
  choose([back]);
  await save();
  expect(booked()).toEqual([[back], 'WCHS']);

  // The choice now matches the booking, so the fourth save sends nothing and the commits stay at
  // three.
  await save();
  expect(app.sentTo('/commit/update')).toHaveLength(3);
  expect(errors()).toEqual([]);
});

test('without a passenger, a kind or a reason nothing is sent', async () => {
  const { app, out, choose, save, errors } = await openTrip();
  choose([out]);
  // An empty list is a choice of no journeys. With nothing booked either, the save has nothing to
  // do and says so.
  choose([]);
  await save();
  expect(errors()).toEqual(['Please select at least one passenger and journey for the wheelchair.']);
  // Clears the list, so that the next expectation sees only its own error.
  for (const item of app.state().app.errorList) app.dispatch(deleteErrorItem(item));

  // The kind is given but the reason is empty, which is enough to stop the save.
  choose([out], 'WCHR', '');
  await save();
  expect(errors()).toEqual([expect.stringContaining('till where you want the wheelchair')]);
  expect(app.sentTo('/ssrsForBooking')).toEqual([]);
});

test.each(['/ssrsForBooking', '/addSSRBulk', '/commit/update'])(
  'a refusal of %s books nothing and keeps the choice',
  async (end) => {
    const { app, priya, out, choose, save, booked, errors } = await openTrip();
    choose([out], 'WCHR');
    // Set up only after the trip is open. Paths that end otherwise get undefined, which leaves
    // them to the test app.
    app.meet((path) => (path.endsWith(end) ? refusal(400) : undefined));
    await save();
    expect(errors()).toEqual(['Some error occured. Please try again.']);
    expect(booked()).toEqual([[], undefined]);
    // The choice outlives the refusal, so the traveller can save again without filling in the form
    // anew.
    expect(actions.selectTripExtras(app.state()).specialAssistanceJourneys[priya]).toEqual([out]);
  },
);

test('a booked wheelchair whose answer was lost is no failure', async () => {
  const { app, out, choose, save, booked, errors } = await openTrip();
  choose([out], 'WCHR');
  // The commit is carried out and only its answer is replaced by a 500, so the booking holds the
  // wheelchair although the app is told of a failure.
  app.meet(async (path, carryOut) => {
    if (!path.endsWith('/commit/update')) return undefined;
    await carryOut();
    return answer({}, 500);
  });
  await save();
  expect(errors()).toEqual([]);
  expect(booked()).toEqual([[out], 'WCHR']);
});
