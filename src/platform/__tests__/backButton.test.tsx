/*
 * Checks which of two nested screens answers Android's back button while the inner one comes, goes
 * and changes. The presses go straight to the listener that `useBackButton` hands to
 * `BackHandler`. It does so only on Android and only once, so the spy has to be there before the
 * first render.
 */
import { act, render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { BackHandler } from 'react-native';
import { useBackButton } from '../backButton';

type Props = { goBack?: () => void; children?: ReactNode };

function Screen({ goBack, children }: Props) {
  useBackButton(goBack);
  return children;
}

it('asks the child first, and the container again once the child is gone', () => {
  const addEventListener = jest.spyOn(BackHandler, 'addEventListener');
  const pressed: string[] = [];
  const press = () => act(() => void addEventListener.mock.calls[0]?.[1]());
  const page = (calendar?: ReactNode) => <Screen goBack={() => pressed.push('exit alert')}>{calendar}</Screen>;

  // The child's effect registers first, but the container was drawn first and so has the lower
  // level: the child wins.
  const { rerender, unmount } = render(page(<Screen goBack={() => pressed.push('calendar')} />));
  press();
  // Still the same child, only without a handler: it keeps its level for when it gets one again.
  rerender(page(<Screen />));
  press();
  rerender(page(<Screen goBack={() => pressed.push('calendar again')} />));
  press();
  rerender(page());
  press();
  // Nothing is registered any more, so the fifth press adds no entry.
  unmount();
  press();

  expect(pressed).toEqual(['calendar', 'exit alert', 'calendar again', 'exit alert']);
});
