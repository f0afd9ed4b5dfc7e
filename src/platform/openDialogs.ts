/** What closes each open dialog in a browser, the newest one last. */
export const openDialogs: (() => void)[] = [];

/** The router numbers the pages of the history. */
const placeInHistory = (): number => window.history.state?.idx ?? 0;
let page = { hash: '', place: 0 };

export const rememberPage = ({ hash }: { hash: string }) => {
  // Behind the first page lies another site. With a second place in the history, going back stays within the app.
  if (placeInHistory() === 0) window.history.pushState({ ...window.history.state, idx: 1 }, '');
  page = { hash, place: placeInHistory() };
};

/** Navigations that wait until the browser is back on the page below the dialog; undefined while it is there. */
let held: (() => void)[] | undefined;

/** Until then the browser is on the page before, and would overwrite that page's address. */
export const onceInPlace = (navigate: () => void) => {
  if (held) held.push(navigate);
  else navigate();
};

function arrive() {
  const navigations = held ?? [];
  held = undefined;
  for (const navigate of navigations) navigate();
}

/**
 * Going back closes the newest dialog and leaves the page below in place. The browser has left that page already:
 * it returns there first, unseen by the router, and then the dialog closes.
 */
export function closeBeforeLeaving(event: PopStateEvent) {
  const close = openDialogs.at(-1);
  // A dialog with an address of its own closes when the router leaves that.
  if (!held && (!close || page.hash)) return;
  event.stopImmediatePropagation();
  const distance = page.place - placeInHistory();
  if (distance !== 0) {
    held ??= [];
    window.history.go(distance);
    return;
  }
  close?.();
  arrive();
}
