import { act, screen } from '@testing-library/react-native';
import { navigation } from '#/platform/navigation';
import { openPages } from '#/testing/openPages';
import { startTestApp } from '#/testing/startTestApp';
import SpinWheel from '..';

jest.mock('react-native-webview', () => ({ WebView: jest.requireActual('react-native').View }));

it.each([
  ['mmb', 'mmb'],
  ['booking', 'booking'],
  [undefined, 'booking'],
  ['../../profile', 'booking'],
])('opens the game of the flow %s', async (flow, opened) => {
  await openPages(await startTestApp(), { '/game': <SpinWheel /> }, '/');
  await act(async () => navigation.push('/game', flow && { flow }));
  expect(screen.getByLabelText('Spin Wheel').props.source.uri).toMatch(
    new RegExp(`/games/spinTheWheel/${opened}\\?from=webview$`),
  );
});
