/*
 * Walks through the flight status pages in a running test app: a test opens an address, then
 * speaks, presses or moves the clock, and looks at the address, the requests sent and the screen.
 * Where a test needs a special answer, it sets one with app.meet before opening the page, as the
 * results page sends its request on opening; a handler that returns undefined leaves the request
 * to the usual answer.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { refusal, startTestApp } from '#/testing/startTestApp';
import { onTrackStatus, type VoiceQuery } from '#/utils/slangUtils';
import { storageUtils } from '#/utils/storageUtils';
import FlightStatus from '..';

const address = () => {
  const { pathname, search } = navigation.location();
  return pathname + search;
};

/**
 * The app may be handed in as a promise, so that a test can prepare its answers first. The
 * requests are given as a function, to be counted when the test asks and not when the page opens.
 */
async function open(at = '/flight-status', app = startTestApp({ signedOn: true })) {
  const started = await app;
  const { go } = await openPages(started, { '/flight-status/*': <FlightStatus /> }, at);
  return { ...started, go, requests: () => started.sentTo('/fetchFlightStatus') };
}

/**
 * Waits inside act, so that the store and the address have settled before the test looks at them.
 */
const speak = (query: VoiceQuery) => act(async () => onTrackStatus(query));

describe('a spoken question', () => {
  const today = new Date();

  it('is answered by number', async () => {
    await open();
    await speak({ flight_number: 9001, status_date: today });
    expect(address()).toBe('/flight-status/results?flightNumber=9001&dateLabel=Today&source=&destination=');
    await screen.findByText('Rescheduled');
  });

  it('is answered by route, for the next day at the latest', async () => {
    const { requests } = await open();
    // Three days on lies beyond the last day on offer, so the address is expected to say
    // "Tomorrow".
    const inThreeDays = new Date(today.getTime() + 3 * 86_400_000);
    await speak({ src_airport: 'DEL', dest_airport: 'BOM', status_date: inThreeDays });
    expect(address()).toBe('/flight-status/results?dateLabel=Tomorrow&source=DEL&destination=BOM');
    expect(requests()).toMatchObject([{ origin: 'DEL', destination: 'BOM' }]);
  });

  it('changes nothing when it makes no sense, or when nobody is there to answer', async () => {
    const { go } = await open();
    // Called directly, because here the returned false is what counts: first for a route that ends
    // where it begins, then for a question without a date.
    expect(onTrackStatus({ src_airport: 'DEL', dest_airport: 'DEL', status_date: today })).toBe(false);
    expect(onTrackStatus({ flight_number: 9001 })).toBe(false);
    await speak({ src_airport: 'DEL', dest_airport: 'XXX', status_date: today });
    expect(address()).toBe('/flight-status');
    // Leaving the page ends its answers, so the same question that works on the form must leave
    // this address alone.
    await go('/');
    await speak({ flight_number: 9001, status_date: today });
    expect(address()).toBe('/');
  });
});

describe('a session that has expired', () => {
  const results = '/flight-status/results?flightNumber=9001';

  it('is renewed once, unseen', async () => {
    const app = await startTestApp({ signedOn: true });
    // Enough for one refusal: the first status request finds 1 and is refused, the second finds 0
    // and gets through. The path is tested first, so that other requests do not use it up.
    let refusals = 1;
    app.meet((path) => (path.endsWith('/fetchFlightStatus') && refusals-- > 0 ? refusal(440) : undefined));
    const { requests, state } = await open(results, Promise.resolve(app));
    await screen.findByText('Rescheduled');
    // The refused request and its repetition.
    expect(requests()).toHaveLength(2);
    // There is nothing to wait for when nothing should happen, so this gives a late message or
    // timer the time to appear.
    await new Promise((resolve) => setTimeout(resolve, 200));
    expect(state().app).toMatchObject({ errorList: [], sessionTimer: { isOn: false } });
  });

  it('ends the search when the new one is refused too; then it can be tried again', async () => {
    const app = await startTestApp({ signedOn: true });
    app.meet((path) => (path.endsWith('/fetchFlightStatus') ? refusal(440) : undefined));
    const { requests, state } = await open(results, Promise.resolve(app));
    await screen.findByText('Try again');
    // The repetition is refused as well, and no third request may follow by itself.
    expect(requests()).toHaveLength(2);
    await waitFor(() => expect(state().app).toMatchObject({ errorList: [], sessionTimer: { isOn: true } }));
    // Lifts the refusal, so that the press below gets the usual answer.
    app.meet(() => undefined);
    fireEvent.press(screen.getByText('Try again'));
    await screen.findByText('Rescheduled');
  });
});

it('calls the day of the last search by its present name', async () => {
  // The label says "Tomorrow" but the date is today's, as if the search had been stored yesterday.
  // The date has to win.
  storageUtils.storeFlightStatusInfo({ dateLabel: 'Tomorrow', flightDate: new Date() });
  await open();
  await act(async () => undefined);
  await waitFor(() => expect(screen.getByTestId('Today_testID')).toBeChecked());
});

it('shows the flights of the new day as "Today" where the page was left open overnight', async () => {
  // One minute before midnight on 5 March, as months count from zero. With advanceTimers the fake
  // timers run along with real time; the waiting below would otherwise stand still.
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 23, 59), advanceTimers: true });
  const { requests } = await open('/flight-status/results?flightNumber=9001');
  await screen.findByText('Tuesday, 5 March, 2024');
  // Sets the clock past a whole day without firing any timers, so the page has to notice the new
  // date by itself, within the three seconds allowed below.
  await act(async () => jest.setSystemTime(new Date(2024, 2, 7, 8)));
  await screen.findByText('Thursday, 7 March, 2024', {}, { timeout: 3000 });
  // The address has not changed, yet a second request goes out, for the day that "Today" now
  // means.
  expect(requests()).toMatchObject([
    { StartDateTime: '2024-03-05T00:00:00' },
    { StartDateTime: '2024-03-07T00:00:00' },
  ]);
  jest.useRealTimers();
});

describe('an incomplete answer', () => {
  const openWith = async (answer: unknown) => {
    const app = await startTestApp({ signedOn: true });
    app.meet((path) => (path.endsWith('/fetchFlightStatus') ? Response.json(answer) : undefined));
    return open('/flight-status/results?source=DEL&destination=BOM', Promise.resolve(app));
  };

  it('shows what it holds, and a dash for the rest', async () => {
    // The leg names no arrival station at all, and its terminal and departure time are null.
    await openWith({ allFlightsData: [{ legs: [{ DepStation: 'DEL', terminalInfo: null, STD: null }] }] });
    await screen.findByText('Departure from Delhi');
    expect(screen.getByText('Arrival at -')).toBeVisible();
  });

  it('without a list holds no flights', async () => {
    // An object without a list counts as an answer with no flights, not as a failure, so no error
    // is reported.
    const { state } = await openWith({});
    await screen.findByText('Sorry. There are no flights available.');
    expect(state().app.errorList).toEqual([]);
  });

  it.each([[null], [{ allFlightsData: [{ journeyKey: 'no legs' }] }]])(
    'that is %j can be asked for again',
    async (answer) => {
      // An answer of null, or a flight without legs, is treated as a failed request: one message,
      // and the offer to try again.
      const { state } = await openWith(answer);
      await screen.findByText('Try again');
      expect(state().app.errorList).toMatchObject([{ description: 'Something went wrong. Plese try again.' }]);
    },
  );
});
