import { act, render, screen } from '@testing-library/react-native';
import { useContext } from 'react';
import { Keyboard, type KeyboardEvent, Platform, StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { CustomModal } from '../CustomModal';
import { PhoneWindow } from '../PhoneWindow';
import { Text } from '../Text';

const Insets = () => <Text>{String(useContext(SafeAreaInsetsContext) !== null)}</Text>;

const onPhone = (os: 'ios' | 'android') => jest.replaceProperty(Platform, 'OS', os);

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it('shows one dialog at a time on an iPhone, and those that wait after it', () => {
  onPhone('ios');
  jest.useFakeTimers();
  const dialogs = (first: boolean) => (
    <>
      <CustomModal visible={first}>
        <Text>first</Text>
        <CustomModal visible>
          <Text>within the first</Text>
        </CustomModal>
      </CustomModal>
      <CustomModal visible>
        <Text>second</Text>
      </CustomModal>
    </>
  );
  const { rerender } = render(dialogs(true));
  expect(screen.getByText('first')).toBeVisible();
  expect(screen.getByText('within the first')).toBeVisible();
  expect(screen.queryByText('second')).toBeNull();

  rerender(dialogs(false));
  act(() => jest.runAllTimers());
  expect(screen.queryByText('first')).toBeNull();
  expect(screen.getByText('second')).toBeVisible();
});

it('tells the views inside where the bars are on iOS alone: Android keeps the whole app between them', () => {
  const window = (
    <PhoneWindow>
      <Insets />
    </PhoneWindow>
  );
  onPhone('ios');
  expect(render(window).getByText('true')).toBeVisible();
  onPhone('android');
  expect(render(window).getByText('false')).toBeVisible();
});

it('ends above the keyboard, and at the foot of the window once that has closed', async () => {
  const listeners = new Map<string, ((event: KeyboardEvent) => void)[]>();
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners.set(name, [...(listeners.get(name) ?? []), listener]);
    return { remove: () => undefined } as never;
  });
  const tell = (name: string, screenY: number) =>
    act(async () => {
      const event = { endCoordinates: { screenX: 0, screenY, width: 390, height: 844 - screenY } };
      for (const listener of listeners.get(name) ?? []) listener(event as KeyboardEvent);
    });
  render(
    <PhoneWindow>
      <Text>form</Text>
    </PhoneWindow>,
  );
  const window = screen.root;
  const foot = () => StyleSheet.flatten(window.props.style).paddingBottom;
  await act(async () =>
    window.props.onLayout({
      persist: () => undefined,
      nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 844 } },
    }),
  );
  await tell('keyboardDidShow', 500);
  expect(foot()).toBe(344);
  await tell('keyboardDidHide', 800);
  expect(foot()).toBe(0);
});
