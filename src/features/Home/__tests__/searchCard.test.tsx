/*
 * Tests the home screen's search. One test goes through the phone form in the whole app, from the
 * station to the address that opens; the others mount a single screen on a test store, to check
 * when the last adult may be removed and that earlier fares are cleared.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ConfigureApp, startApp } from '#/features/App/ConfigureApp';
import { storeOnwardFlightKeys } from '#/features/SearchPage/model/actions';
import { searchReducer } from '#/features/SearchPage/model/reducer';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { connectBackend, startTestApp } from '#/testing/startTestApp';
import { dateUtils } from '#/utils/dateUtils';
import { trip } from '#/utils/trip';
import { SearchCard } from '../SearchCard';
import PassengerScreen from '../SearchCard/PassengerScreen';

jest.useFakeTimers();

/**
 * Counted from today, so the date lies ahead whenever the test runs.
 */
const inTenDays = dateUtils.addDays(new Date(), 10);

/**
 * Waits for the control first, since the screens appear asynchronously.
 */
const press = async (testID: string) => fireEvent.press(await screen.findByTestId(testID));

it('searches for flights on a phone', async () => {
  connectBackend();
  startApp();
  render(<ConfigureApp />);
  await screen.findByTestId('home-login', {}, { timeout: 5000 });

  await press('search-destination-btn');
  fireEvent.changeText(await screen.findByTestId('autocomplete-input'), 'mum');
  await press('station-BOM');
  // The first text with this id leads to the departure date, as the address below confirms.
  fireEvent.press((await screen.findAllByTestId('search-renderDatesText'))[0]);
  fireEvent.press(await screen.findByLabelText(dateUtils.format(inTenDays, 'dddd, D MMMM YYYY')));
  await press('search-renderPax');
  await press('home-travellers-adult-2');
  await press('home-travellers-action-btn');
  await press('search-submit-btn');

  // Lets pending promises settle, so the address is read after the navigation.
  await act(async () => undefined);
  // DEL was not picked above, so it comes from the initial search; the two adults are the ones
  // pressed.
  const { pathname, search } = navigation.location();
  expect(pathname + search).toBe(
    `/search?from=DEL&to=BOM&tripType=1&departure=${trip.getFormattedDate(inTenDays)}&adult=2&child=0&srCitizen=0&infant=0&currency=INR&redirectTo=/`,
  );
});

/**
 * Taps in the order given: 'child-1 adult-0' presses home-travellers-child-1, then
 * home-travellers-adult-0.
 */
const tapCounts = async (counts: string) => {
  for (const count of counts.split(' ')) await press(`home-travellers-${count}`);
};

// Each case starts with one adult. In the first, the child is added and then adult 0 is refused,
// so both stay; in the last, the senior citizen lets the adults go down to 0.
it.each([
  ['a child', 'child-1 adult-0', { adult: 1, child: 1 }, true],
  ['nobody', 'adult-0', { adult: 1 }, true],
  ['a senior citizen', 'srCitizen-1 adult-0', { adult: 0, srCitizen: 1 }, false],
])('lets an adult stay behind beside a senior citizen alone, not beside %s', async (_, taps, pax, isRefused) => {
  const app = await startTestApp();
  await openPages(app, { '/': <PassengerScreen /> }, '/');
  await tapCounts(taps);
  // The message is looked for before the button is pressed, the stored counts after it.
  expect(screen.queryAllByText('Minimum 1 traveller must be chosen')).toHaveLength(isRefused ? 1 : 0);
  await press('home-travellers-action-btn');
  expect(app.state().app.searchParams.pax).toMatchObject(pax);
});

it('begins a search without the fares that were chosen for the one before', async () => {
  const app = await startTestApp();
  // Without this reducer the keys dispatched next would not be stored, and there would be nothing
  // for the card to clear.
  app.store.inject('search', searchReducer);
  app.dispatch(storeOnwardFlightKeys({ journeyKey: 'DEL_BOM', fareAvailabilityKey: 'DEL_BOM_SAVER' }));
  await openPages(app, { '/': <SearchCard /> }, '/');
  expect(app.state().search.onwardFlightKeys).toEqual({});
});
