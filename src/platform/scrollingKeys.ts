const SCROLLING_KEYS = ['PageDown', 'PageUp', 'Home', 'End', 'ArrowDown', 'ArrowUp', ' '];

/** Text fields and open lists have a use for every key. */
const keepsItsKeys = 'input, textarea, select, [contenteditable], [aria-expanded="true"]';

const canScroll = (element: Element) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);

function scrollingAreaAround(element: Element | null) {
  let area = element;
  while (area && !canScroll(area)) area = area.parentElement;
  return area;
}

function isForPage(event: KeyboardEvent, target: Element) {
  if (event.defaultPrevented || !SCROLLING_KEYS.includes(event.key) || target.matches(keepsItsKeys)) return false;
  return event.key !== ' ' || !target.matches('button');
}

/**
 * The document never scrolls, only areas of it do, and browsers scroll the one that has the focus. Outside of them a
 * scrolling key first moves the focus to the area in the middle of the window, which then scrolls with the same press.
 */
export function letKeysScroll() {
  window.addEventListener('keydown', (event) => {
    const { target } = event;
    if (!(target instanceof Element) || !isForPage(event, target) || scrollingAreaAround(target)) return;
    const area = scrollingAreaAround(document.elementFromPoint(window.innerWidth / 2, window.innerHeight / 2));
    if (!(area instanceof HTMLElement)) return;
    area.tabIndex = -1; // without the attribute it takes no focus
    area.style.outline = 'none';
    area.focus({ preventScroll: true });
  });
}
