/*
 * Starts the whole app with its requests answered by an in-process backend, then walks from the
 * splash screen through "Manage Bookings" to the "Fetch Booking" page.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { createBackend } from '../../../../backend';
import { ConfigureApp } from '../ConfigureApp';

test('on a phone the app opens with the home screen, and leads on from there', async () => {
  jest.useFakeTimers();
  const backend = createBackend();
  // `fetch` must be replaced before the render, because start-up sends its first requests then.
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((address, init) => backend.fetch(new Request(String(address), init)));
  render(<ConfigureApp />);
  expect(screen.getByTestId('splash-screen')).toBeOnTheScreen();
  await userEvent.press(await screen.findByText('Manage Bookings'));
  expect(await screen.findByText('Fetch Booking')).toBeOnTheScreen();
});
