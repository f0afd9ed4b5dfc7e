import type { View } from 'react-native';

/** As the `ref` of a view: moves the focus to its first tab stop when the view appears. */
export const takeFocus = (view: View | null) => {
  if (view instanceof HTMLElement) view.querySelector<HTMLElement>('[tabindex="0"]')?.focus();
};

/**
 * As the `ref` of what follows on a control that is gone, such as the title of the next page: whoever uses the keyboard
 * goes on there, and screen readers tell it.
 */
export const takeLostFocus = (view: View | null) => {
  if (!(view instanceof HTMLElement) || document.activeElement !== document.body) return;
  if (view.tabIndex < 0) view.tabIndex = -1; // without the attribute a title takes no focus
  view.focus({ preventScroll: true });
};

export const giveFocus = (view: View) => {
  if (view instanceof HTMLElement) view.focus({ preventScroll: true });
};
