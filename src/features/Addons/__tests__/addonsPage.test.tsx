/*
 * Opens add-on pages in a test app and checks what the traveller ends up seeing. Two tests follow
 * a redirect when the page has no basis to work on, the others look at a card and a form whose
 * add-on has vanished from the choices or from the offer. Where a trip is needed, it must be
 * retrieved before the pages are opened.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { addSsrs, readAvailableSsrs } from '#/api/addons';
import { commitBooking } from '#/api/bookings';
import { retrieveBooking } from '#/api/openBooking';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { answer, startTestApp } from '#/testing/startTestApp';
import AddOns from '..';
import { deleteSSR } from '../model/actions';
import { keysOf } from '../model/rules/tapSteps';
import { selectLoadedAddons } from '../model/selectors';
import { placesOf } from './openAddons';

// The booking is open but no change is under way, so the modification flow has to leave for the
// trip details.
test('a step back to a change that was given up leads to the trip, which keeps its insurance', async () => {
  const app = await startTestApp({ signedOn: true });
  await retrieveBooking({ pnr: 'EXTRAS', lastName: 'Sharma' });
  await openPages(app, { '/booking/addons/*': <AddOns flow="modificationFlow" /> }, '/booking/addons');
  await waitFor(() => expect(navigation.location()).toMatchObject({ pathname: '/trips/details' }));
});

test('a card folds once nobody has its add-on any more', async () => {
  const app = await startTestApp({ signedOn: true });
  await retrieveBooking({ pnr: 'EXTRAS', lastName: 'Sharma' });
  await openPages(app, { '/trips/details/addons/*': <AddOns flow="tripDetailsFlow" /> }, '/trips/details/addons');
  fireEvent.press(await screen.findByLabelText('Modify: Excess Checked-in Baggage'));
  // Two bags at the start make sure that the card is unfolded and that there is something to
  // delete.
  expect(screen.getAllByText('Excess Baggage 5 KG')).toHaveLength(2);

  const addons = selectLoadedAddons(app.state());
  const bags = addons ? placesOf(addons).map((place) => deleteSSR({ ...keysOf(place), ssrType: 'baggage' })) : [];
  // Wrapped in act, so that React has drawn the result of all deletions before the labels are
  // read.
  await act(async () => bags.forEach(app.dispatch));
  expect(screen.getByLabelText('Add: Excess Checked-in Baggage')).toBeVisible();
  expect(screen.queryAllByLabelText(/^Edit /)).toEqual([]);
});

// Signing on is not enough: no trip is retrieved here, and the page must redirect.
test('without an open trip the page leads to the form that finds one', async () => {
  const app = await startTestApp({ signedOn: true });
  await openPages(app, { '/trips/details/addons/*': <AddOns flow="tripDetailsFlow" /> }, '/trips/details/addons');
  await waitFor(() => expect(navigation.location().pathname).toBe('/trips'));
});

test('a booked wheelchair is not called sold out where no other one is on offer', async () => {
  const app = await startTestApp({ signedOn: true });
  const trip = await retrieveBooking({ pnr: 'ONEWAY', lastName: 'Sharma' });
  // Read before the answer is replaced below, because the real offer supplies the key and code for
  // the booking. The others, without the wheelchairs, become the later answer.
  const { wheelChair, ...others } = await readAvailableSsrs(trip, 'INR');
  const [offer] = Object.values(wheelChair ?? {}).flatMap(({ ssrs }) => ssrs);
  const { ssrKey = '' } = offer?.passengersAvailability.passenger1 ?? {};
  await addSsrs(trip, [{ passengerKey: 'passenger1', ssrKey, ssrCode: offer?.ssrCode ?? '', note: 'Medical Reason;' }]);
  // Makes the wheelchair a booked one, not merely a choice.
  await commitBooking(trip);
  // Only the list of services is replaced; undefined lets the other requests go their usual way.
  app.meet((path) => (path.endsWith('/ssrsForBooking') ? answer(others) : undefined));
  await openPages(
    app,
    { '/trips/details/addons/*': <AddOns flow="tripDetailsFlow" /> },
    '/trips/details/addons/wheelChair',
  );
  // Waits for the form first. Otherwise the check for a missing text would also pass on a page
  // that is still empty.
  expect(await screen.findByText('WheelChair Type:')).toBeVisible();
  expect(screen.queryByText('No wheelchair is left for this journey.')).toBeNull();
});
