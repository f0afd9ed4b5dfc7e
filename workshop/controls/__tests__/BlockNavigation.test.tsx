/*
 * Runs BlockNavigation inside a real router and checks where the traveller ends up after
 * cancelling or confirming. openCheckIn sets up the router and returns helpers to navigate, answer
 * the dialog and read the address.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { act } from 'react';
import { attachRouter, navigation } from '#/platform/navigation';
import { createRouter, RouterProvider } from '#/platform/router';
import { BlockNavigation } from '../BlockNavigation';

const heading = 'Hang on!';

/** Leaves a check-in that lets the traveller go to its own pages alone. */
function openCheckIn(blockedRedirectUrl?: string) {
  const shouldBlock = ({ pathname }: { readonly pathname: string }) => !pathname.startsWith('/checkin');
  const element = <BlockNavigation when shouldBlockNavigation={shouldBlock} blockedRedirectUrl={blockedRedirectUrl} />;
  // One catch-all route keeps the same component mounted across navigations, so its confirmed
  // state survives them.
  const router = createRouter([{ path: '*', element }]);
  attachRouter(router);
  render(<RouterProvider router={router} future={{ v7_startTransition: false }} />);
  const go = (path: string) => act(async () => navigation.push(path));
  // Advances the clock by the 100 ms that BlockNavigation waits after a confirmation; with less,
  // the address would still be the old one.
  const answer = async (label: string) => {
    fireEvent.press(screen.getByText(label));
    await act(() => jest.advanceTimersByTimeAsync(100));
  };
  const address = () => router.state.location.pathname + router.state.location.search;
  return { go, answer, address };
}

// The timers must be faked before a press on Confirm schedules the navigation.
beforeEach(() => {
  jest.useFakeTimers();
});

// The search is part of the expected address, which shows that it survives the delay. The last
// step to '/trips' passes without a question because the confirmation still holds.
test('leaving the check-in is asked about until it is confirmed once', async () => {
  const { go, answer, address } = openCheckIn();
  await go('/checkin/seats');
  expect(screen.queryByText(heading)).toBeNull();
  await go('/trips');
  await answer('Cancel');
  expect(address()).toBe('/checkin/seats');

  await go('/search?from=DEL');
  await answer('Confirm');
  expect(address()).toBe('/search?from=DEL');
  await go('/trips');
  expect(address()).toBe('/trips');
});

test('a fixed address takes the place of the target', async () => {
  const { go, answer, address } = openCheckIn('/');
  await go('/checkin');
  await go('/trips');
  await answer('Confirm');
  expect(address()).toBe('/');
});
