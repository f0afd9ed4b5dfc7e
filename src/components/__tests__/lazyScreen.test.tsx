import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Suspense } from 'react';
import { View } from 'react-native';
import { lazyPart, preloadWhenIdle } from '#/components/lazyScreen';
import { Text } from '#/components/Text';

const seatMap = { default: ({ row }: { row: number }) => <Text>{`Row ${row}`}</Text> };

it('says in its own place that a screen can not be loaded, and tries again when asked and when it is opened once more', async () => {
  const load = jest.fn().mockRejectedValue(new TypeError('Failed to fetch'));
  const SeatMap = lazyPart<{ row: number }>(load);
  const page = (isOpen: boolean) => (
    <View>
      <Text>Asha Rao</Text>
      <Suspense>{isOpen && <SeatMap row={12} />}</Suspense>
    </View>
  );
  const { rerender } = render(page(true));
  fireEvent.press(await screen.findByText('Try Again'));
  await waitFor(() => expect(load).toHaveBeenCalledTimes(2));
  expect(await screen.findByText('Try Again')).toBeVisible();
  expect(screen.getByText('Asha Rao')).toBeVisible();

  rerender(page(false));
  load.mockResolvedValue(seatMap);
  rerender(page(true));
  expect(await screen.findByText('Row 12')).toBeVisible();
});

it('loads ahead one after the other, and no more once one could not be loaded', async () => {
  const loads = [jest.fn(), jest.fn(), jest.fn()] as const;
  const [meals, seats, bags] = loads;
  let arrive = (_: typeof seatMap) => {};
  meals.mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  seats.mockRejectedValue(new TypeError('Failed to fetch'));
  preloadWhenIdle(loads.map((load) => lazyPart(load)));
  await waitFor(() => expect(meals).toHaveBeenCalled());
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(seats).not.toHaveBeenCalled();

  arrive(seatMap);
  await waitFor(() => expect(seats).toHaveBeenCalled());
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(bags).not.toHaveBeenCalled();
});

it('loads nothing more ahead for a page that was left', async () => {
  let arrive = (_: typeof seatMap) => {};
  const meals = jest.fn(() => new Promise<typeof seatMap>((resolve) => (arrive = resolve)));
  const seats = jest.fn();
  const stop = preloadWhenIdle([lazyPart(meals), lazyPart(seats)]);
  await waitFor(() => expect(meals).toHaveBeenCalled());
  stop();
  arrive(seatMap);
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(seats).not.toHaveBeenCalled();
});
