import type { View } from 'react-native';

/** As the `ref` of a view: moves the focus to its first tab stop when the view appears. What is in sight stays there. */
export const takeFocus = (view: View | null) => {
  const stop = view instanceof HTMLElement && view.querySelector<HTMLElement>('[tabindex="0"]');
  if (!stop) return;
  stop.focus({ preventScroll: true });
  stop.scrollIntoView({ block: 'nearest' });
};

const isShown = (element: Element) => element.getClientRects().length > 0;

/** Browsers notice only with the next drawing that what had the focus is hidden. */
const isFocusLost = ({ activeElement, body }: Document) =>
  !activeElement || activeElement === body || !isShown(activeElement);

/**
 * As the `ref` of what follows on a control that is gone, such as the title of the next page: whoever uses the keyboard
 * goes on there, and screen readers tell it.
 */
export const takeLostFocus = (view: View | Element | null) => {
  if (!(view instanceof HTMLElement) || !isFocusLost(document)) return;
  if (view.tabIndex < 0) view.tabIndex = -1; // without the attribute a title takes no focus
  view.focus({ preventScroll: true });
};

const findShown = (selector: string) => [...document.querySelectorAll(selector)].find(isShown);

/**
 * When a dialog has closed: where the page has changed behind it, what had the focus before is gone. The field that
 * wants it goes on, or else the page's title.
 */
export const leaveFocusToPage = () => {
  const find = () => takeLostFocus(findShown('[data-takes-focus]') ?? findShown('h1') ?? null);
  setTimeout(find); // after the dialog itself has tried to give the focus back
};

export const giveFocus = (view: View) => {
  if (view instanceof HTMLElement) view.focus({ preventScroll: true });
};
