import type { KeyboardEvent } from 'react';
import type { View } from 'react-native';

const focusable = 'a, button, input, [tabindex]';

function stepOf(key: string, columns: number) {
  if (key === 'ArrowDown') return columns;
  if (key === 'ArrowUp') return -columns;
  if (columns > 1 && key === 'ArrowRight') return 1;
  if (columns > 1 && key === 'ArrowLeft') return -1;
  return 0;
}

/** Lets the arrow keys walk through the controls of a view, which stand in so many columns. */
export const arrowKeys = (columns = 1) => ({
  dataSet: { arrowKeys: columns },
  /** Text inputs keep their keys from rising to the view, so it takes them on their way down. */
  onKeyDownCapture: (event: KeyboardEvent<HTMLElement>) => {
    const step = stepOf(event.key, columns);
    const isInnermost = document.activeElement?.closest('[data-arrow-keys]') === event.currentTarget;
    if (step === 0 || !isInnermost) return;

    event.preventDefault();
    const controls = [...event.currentTarget.querySelectorAll<HTMLElement>(focusable)];
    let index = controls.findIndex((control) => control.matches(':focus'));
    do index += step;
    while (controls[index]?.matches(':disabled'));
    controls[index]?.focus();
  },
});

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
