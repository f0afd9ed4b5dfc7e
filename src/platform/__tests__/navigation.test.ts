/*
 * Checks where `navigation` leads back to, and when a page may still lead on. Most tests attach a
 * new router, walk through some pages and compare the address they end at. One route matches every
 * path and draws nothing, since only addresses matter here.
 */
import { createPath } from 'react-router';
import { keptTrail } from '../keptTrail';
import { attachRouter, navigation, thisPage } from '../navigation';
import { createRouter } from '../router';

/**
 * Leaves out the query; tests that depend on it compare the search or the whole path.
 */
const here = () => navigation.location().pathname;

it('leads back through the pages of a booking, whatever was opened on the way', () => {
  attachRouter(createRouter([{ path: '*', element: null }]));
  for (const page of ['/search', '/booking', '/booking/addons', '/booking/addons/meals', '/booking/addons/seatmap']) {
    navigation.push(page);
  }
  // Takes the place of the seat map, so the way back to the add-ons passes over this page and the
  // meals.
  navigation.replace('/booking/prepayment');
  const arrows = [
    () => navigation.backTo('/booking/addons'),
    () => navigation.backTo('/booking'),
    navigation.goBack,
    () => navigation.backTo('/'),
  ];
  // Each arrow starts from where the one before it led, so their order matters. `goBack` is called
  // here without its object and must not rely on `this`.
  const pages = arrows.map((goBack) => {
    goBack();
    return here();
  });
  expect(pages).toEqual(['/booking/addons', '/booking', '/search', '/']);
});

it('shows a page in the place of the one that was opened without it', () => {
  attachRouter(createRouter([{ path: '*', element: null }]));
  navigation.push('/booking/addons');
  // The booking was never opened, so it replaces the add-ons; the step back after it then reaches
  // the start and not the add-ons.
  navigation.backTo('/booking');
  expect(here()).toBe('/booking');
  navigation.goBack();
  expect(here()).toBe('/');
});

it('knows the page of a booking by any way to find it', () => {
  attachRouter(createRouter([{ path: '*', element: null }]));
  const details = '/checkin/trip-details?pnr=OPENED&last=Sharma';
  for (const page of [details, '/checkin/addons']) navigation.push(page);
  // The same `pnr` with an email in place of the last name finds the page already opened, and its
  // first address stays. Another `pnr` counts as another page and shows the address asked for.
  navigation.backTo('/checkin/trip-details?pnr=OPENED&email=priya%40example.com');
  expect(createPath(navigation.location())).toBe(details);
  navigation.backTo('/checkin/trip-details?pnr=RETURN&last=Sharma');
  expect(navigation.location().search).toBe('?pnr=RETURN&last=Sharma');
});

it('knows the way back also after a step back, a note in the history and a step forward', async () => {
  const router = createRouter([{ path: '*', element: null }]);
  attachRouter(router);
  for (const page of ['/search', '/booking']) navigation.push(page);
  navigation.goBack();
  navigation.replace('/search', { onwardFare: 'chosen' });
  // Steps forward through the router itself, past `navigation`, which has to notice the move on
  // its own.
  await router.navigate(1);
  expect(here()).toBe('/booking');
  // Must step back to the entry that is there. Had it put a second `/search` in place of the
  // booking, the next step back would end at `/search` instead of the start.
  navigation.backTo('/search');
  navigation.goBack();
  expect(here()).toBe('/');
});

it('leads home from the page that the first one has led on to', () => {
  attachRouter(createRouter([{ path: '*', element: null }]));
  // Replaces the very first entry, so there is none before it to return to; `goBack` has to show
  // the start page all the same.
  navigation.replace('/booking');
  navigation.goBack();
  expect(here()).toBe('/');
});

// Each of these parses as JSON but is no usable trail. The mocked value is set before the router
// is attached, so that the first read gets it.
it.each(['{}', 'null', '[null]', '["/search"]', '[{"key":"default"}]'])('starts anew where %s was stored', (stored) => {
  jest.spyOn(keptTrail, 'read').mockReturnValueOnce(stored);
  attachRouter(createRouter([{ path: '*', element: null }]));
  navigation.push('/booking');
  navigation.backTo('/search');
  expect(here()).toBe('/search');
});

// The last column tells whether the page still shows. Coming back to the same address by a new
// push doesn't count, while a new query in its place or a hash above it does.
it.each([
  ['a step back', navigation.goBack, false],
  ['a step forward', () => navigation.push('/booking/addons'), false],
  ['a step back and forward again', () => [navigation.goBack(), navigation.push('/booking?of=ONEWAY')], false],
  ['another booking', () => navigation.push('/booking?of=RETURN'), false],
  ['another page in its place', () => navigation.replace('/booking/confirmation'), false],
  ['another query in its place', () => navigation.replace('/booking'), true],
  ['a sheet above it', () => navigation.push('/booking?of=ONEWAY#price'), true],
])('leads on from a page only while it shows: after %s', (_, leave, leadsOn) => {
  attachRouter(createRouter([{ path: '*', element: null }]));
  navigation.push('/booking?of=ONEWAY');
  // Has to be taken before `leave` runs, as it stands for the page that shows at this moment.
  const page = thisPage();
  leave();
  expect(page.shows()).toBe(leadsOn);
  // Where the page no longer shows, its `push` must do nothing, so the address has to stay as it
  // is here.
  const left = createPath(navigation.location());
  page.push('/elsewhere');
  expect(createPath(navigation.location())).toBe(leadsOn ? '/elsewhere' : left);
});
