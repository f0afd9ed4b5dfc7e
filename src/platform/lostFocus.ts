export const isShown = (element: Element) => element.getClientRects().length > 0;

/** Browsers notice only with the next drawing that what had the focus is hidden. */
export const isFocusLost = ({ activeElement, body }: Document) =>
  !activeElement || activeElement === body || !isShown(activeElement);

export const findShown = (selector: string) => [...document.querySelectorAll<HTMLElement>(selector)].find(isShown);

export function focusOn(element: HTMLElement) {
  if (element.tabIndex < 0) element.tabIndex = -1; // without the attribute a title takes no focus
  element.focus({ preventScroll: true });
}
