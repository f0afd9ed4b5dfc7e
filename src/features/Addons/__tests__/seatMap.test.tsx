import { fireEvent, screen } from '@testing-library/react-native';
import { openPages } from '#/testing/openPages';
import { answer, refusal } from '#/testing/startTestApp';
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

test.each([
  ['is refused', () => refusal(500)],
  ['is empty', () => answer({ data: [] })],
])('a seat map that %s can be loaded again', async (_, fault) => {
  const app = await visitAddons({ from: 'DEL', to: 'BOM' });
  app.meet((path) => (path.endsWith('/seat/maps') ? fault() : undefined));
  await openPages(app, { '/seatmap': <SeatMap /> }, '/seatmap');
  const button = await screen.findByText('Load Again');
  app.meet(() => undefined);
  fireEvent.press(button);
  await screen.findByTestId('seat-15A');
});

test('a place without a seat shows none, though the map has a name for it', async () => {
  const app = await visitAddons({ from: 'DEL', to: 'BOM' });
  app.meet(async (path, carryOut) => {
    if (!path.endsWith('/seat/maps')) return undefined;
    const { data } = await (await carryOut()).json();
    const [{ rows, ...map }] = data;
    const [{ unitKey: _, ...gap }, ...seats] = rows[15];
    return answer({ data: [{ ...map, rows: { ...rows, 15: [gap, ...seats] } }] });
  });
  await openPages(app, { '/seatmap': <SeatMap /> }, '/seatmap');
  await screen.findByTestId('seat-15B');
  expect(screen.queryByTestId('seat-15A')).toBeNull();
});
