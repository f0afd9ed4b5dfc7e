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

/** What is to be navigated once the browser stands on the page below the dialog again; undefined while it does. */
let held: (() => void)[] | undefined;

/** In between, the browser stands on the page before, and would write the new address over that one's. */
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
