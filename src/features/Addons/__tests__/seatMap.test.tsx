import { fireEvent, screen } from '@testing-library/react-native';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { answer, refusal } from '#/testing/startTestApp';
import { fetchSeatMaps } from '../model/actions';
import SeatMap from '../SeatMap';
import { visitAddons } from './visitAddons';

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-03-05T06:00:00Z'), advanceTimers: true }));
afterEach(() => jest.useRealTimers());

test('a phone draws the cabin, and a tap takes a seat for the first passenger', async () => {
  const app = await visitAddons({ from: 'DEL', to: 'BOM' });
  await openPages(app, { '/seatmap': <SeatMap /> }, '/seatmap');

  await screen.findByTestId('seat-15A');
  const seat = screen
    .getAllByTestId(/^seat-[3-9]B$/)
    .find(({ props }) => !props.accessibilityState?.disabled && !props['aria-disabled']);
  if (!seat) throw new Error('No seat is free');
  fireEvent.press(seat);
  const designator = seat.props.testID.slice('seat-'.length);
  expect(await screen.findByText('Middle Seat')).toBeOnTheScreen();
  expect(screen.getAllByText(designator)).toHaveLength(3);
});

/** Opens the seat map, which gets this answer. */
async function openWith(seatMaps: () => Response) {
  const app = await visitAddons({ from: 'DEL', to: 'BOM' });
  app.meet((path) => (path.endsWith('/seat/maps') ? seatMaps() : undefined));
  const journeyKey = app.addons().currentBooking.journeys[0]?.journeyKey ?? '';
  navigation.push('/booking/addons/seatmap');
  app.dispatch(fetchSeatMaps({ journeyKey, redirectUrl: '/booking/addons' }));
  return app;
}

test('an empty seat map leads back to the list, and says so', async () => {
  const app = await openWith(() => answer({ data: [] }));
  await app.until(({ addons }) => !addons.loading.seatmap);
  expect(app.path()).toBe('/booking/addons');
  expect(app.state().app.errorList).toMatchObject([{ id: 'seat_map_not_fetched' }]);
});

test('a seat map that fails late doesn’t call back whoever has gone on to another screen', async () => {
  const app = await openWith(() => refusal(500));
  navigation.push('/booking/addons/meals');
  await app.until(({ addons }) => !addons.loading.seatmap);
  expect(app.path()).toBe('/booking/addons/meals');
  expect(app.state().app.errorList).toEqual([]);
});
