/*
 * Plays a phone's back button against the whole app, by catching the handler that the app
 * registers with BackHandler.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Alert, BackHandler } from 'react-native';
import { ConfigureApp, startApp } from '#/features/App/ConfigureApp';
import { navigation } from '#/platform/navigation';
import { connectBackend } from '#/testing/startTestApp';

beforeEach(() => jest.useFakeTimers());

it('answers the back button of a phone: a sub-screen closes first, then the app asks before it ends', async () => {
  connectBackend();
  const asking = jest.spyOn(Alert, 'alert');
  // Does nothing until the app registers; after that it is the handler registered last.
  let pressBack: () => unknown = () => undefined;
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
    pressBack = handler;
    return { remove: () => undefined };
  });

  // The spies have to be in place by now, or the registration would be missed.
  startApp();
  render(<ConfigureApp />);
  await screen.findByTestId('home-login', {}, { timeout: 5000 });
  act(() => navigation.push('/#contactUs'));
  await screen.findByText('Contact Us');

  // This press closes the contact page without a question; the next one, on home, must raise it.
  await act(async () => pressBack());
  await screen.findByTestId('home-login');
  expect(asking).not.toHaveBeenCalled();
  await act(async () => pressBack());
  expect(asking).toHaveBeenCalledWith('Confirm exit', 'Do you want to quit the app?', expect.anything());
});
