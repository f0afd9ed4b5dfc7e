import type { View } from 'react-native';
import { focusOn, isFocusLost } from './lostFocus';

/** Only a keyboard on the screen has to go once something was entered. */
export const blursOnEnter: boolean | undefined = matchMedia('(pointer: coarse)').matches;

/** As the `ref` of a view: moves the focus to its first tab stop when the view appears. What is in sight stays there. */
export const takeFocus = (view: View | null) => {
  const stop = view instanceof HTMLElement && view.querySelector<HTMLElement>('[tabindex="0"]');
  if (!stop) return;
  stop.focus({ preventScroll: true });
  stop.scrollIntoView({ block: 'nearest' });
};

/**
 * As the `ref` of what follows on a control that is gone, such as the title of the next page: whoever uses the keyboard
 * goes on there, and screen readers tell it. What appears below a loader waits until that has closed.
 */
export const takeLostFocus = (view: View | Element | null) => {
  if (!(view instanceof HTMLElement)) return;
  if (isFocusLost(document)) focusOn(view);
  else view.dataset.takesFocus = '1';
};
