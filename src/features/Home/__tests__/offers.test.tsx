/*
 * Checks when the home screen fetches its offers and where they end up. The first test runs the
 * whole app and counts the requests; the second dispatches the fetch itself and watches the state.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ConfigureApp, startApp } from '#/features/App/ConfigureApp';
import { navigation } from '#/platform/navigation';
import { connectBackend, refusal, startTestApp } from '#/testing/startTestApp';
import { clientApi } from '#/utils/clientApi';
import { fetchBanners } from '../model/actions';

jest.useFakeTimers();

it('asks for the offers once at each visit, and keeps the old ones when there is no answer', async () => {
  const { meet, sentTo } = connectBackend();
  startApp();
  render(<ConfigureApp />);
  await screen.findByLabelText('Offer 1', {}, { timeout: 5000 });
  expect(sentTo('/homeBanners')).toHaveLength(1);

  // Only the banner path is refused; for other paths the function returns undefined.
  meet((path) => (path.endsWith('/homeBanners') ? refusal(500) : undefined));
  fireEvent.press(screen.getByTestId('search-destination-btn'));
  await screen.findByTestId('autocomplete-input');
  act(() => navigation.goBack());
  await waitFor(() => expect(sentTo('/homeBanners')).toHaveLength(2));
  // Gives the refused request a second of fake time to work through, so that the old offer is not
  // found merely because the answer is still pending.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByLabelText('Offer 1')).toBeVisible();
});

it.each([
  ['desktop', 'bannersDesktop'],
  ['web', 'banners'],
] as const)('keeps the offers for each layout, %s', async (os, key) => {
  // Set before the app starts, because the list that gets filled depends on it.
  clientApi.setHeaders({ os });
  const { dispatch, until } = await startTestApp({ signedOn: true });
  dispatch(fetchBanners());
  await until(({ home }) => home[key].length);
});
