import { CONTROLS, controlsIn, countShown, findMarked, type Mark, marksOf } from './controlMarks';
import { findShown, focusOn, isFocusLost, isShown } from './lostFocus';

const ENTRIES = 'input, select, textarea';

const PRESSING_KEYS = ['Enter', 'Escape', ' '];

/** Dialogs and notices lie over the page: whoever leaves one goes back to what is below. */
const LAYERS = '[aria-modal="true"], [role="alert"]';

/** How long the page may take to draw what follows a press. */
const SETTLING_TIME = 50;
/** How long a page may take to show again what was left there. */
const RETURN_TIME = 1_500;

interface Place {
  readonly control: HTMLElement;
  readonly layer: Element | null;
  /** The other controls of the layer, in the order in which one of them takes over. */
  readonly others: readonly HTMLElement[];
  /** Where the layer was opened. */
  readonly below?: Place;
  /** Once it was pressed. */
  readonly mark?: Mark;
}

/** Where somebody stands on the current page; undefined until something on it had the focus or was pressed. */
let place: Place | undefined;
/** What was pressed on this page and gave way to what it opened, with the number of those like it that were left. */
let openers: readonly { readonly mark: Mark; readonly left: number }[] = [];
/** What waited for the focus at the last press or change of focus: only what is newer takes it. */
let known: ReadonlySet<Element> = new Set();
let wasPointed = false;

let page = { number: 0, path: '' };
/** Another page has come, and nothing on it has the focus yet. */
let isNewPage = false;
/** What was pressed last on each page of the history, and the controls next to it. */
const marks: (readonly Mark[] | undefined)[] = [];
/** What a page that was come back to still has to show. */
let awaited: { readonly marks: readonly Mark[]; readonly end: number } | undefined;

/** What would open by itself for whoever points at the page: the keyboard on a touched screen, a list under a mouse. */
const opensUnasked = (control: HTMLElement) =>
  control.matches(matchMedia('(pointer: coarse)').matches ? ENTRIES : '[role="combobox"]') && wasPointed;

const canTakeOver = (control: HTMLElement) =>
  control.isConnected && isShown(control) && !control.matches(':disabled') && !opensUnasked(control);

const findAgain = (mark: Mark) => findMarked(mark).find(canTakeOver);

/** A dialog with nothing to press, such as a loader, leaves the focus to the frame around it. */
const layerOf = (control: HTMLElement) => control.closest(LAYERS) ?? control.querySelector('[aria-modal="true"]');

function placeOf(control: HTMLElement, last?: Place): Place {
  const layer = layerOf(control);
  const all = controlsIn(layer ?? document).filter((other) => other.closest(LAYERS) === layer);
  const position = all.indexOf(control);
  const others = [...all.slice(position + 1), ...all.slice(0, Math.max(position, 0)).reverse()];
  const below = last?.layer === layer ? last?.below : last;
  return { control, layer, others, below: layer ? below : undefined };
}

/** Beside a control that is only switched off: further away, the focus would close the panel around both. */
function findBeside({ control, others }: Place) {
  const near = others.filter(canTakeOver);
  for (let group = control.parentElement; group; group = group.parentElement) {
    const found = near.find((other) => group?.contains(other));
    if (found) return found;
  }
  return near[0];
}

const nearestTo = (place?: Place): HTMLElement | undefined =>
  place && (canTakeOver(place.control) ? place.control : (findBeside(place) ?? nearestTo(place.below)));

function giveFocusTo(control?: HTMLElement) {
  if (!control) return;
  focusOn(control);
  control.scrollIntoView({ block: 'nearest', inline: 'nearest' });
}

/** The latest opener that shows again, because what it had opened is closed. */
function findOpener() {
  const latest = openers.findLastIndex(({ mark, left }) => countShown(mark) > left);
  const opener = openers[latest];
  if (opener) openers = openers.slice(0, latest);
  return opener && findAgain(opener.mark);
}

const allThatTakeFocus = () => [...document.querySelectorAll<HTMLElement>('[data-takes-focus]')];

/** What has come since the last press or step, and waited for the focus below a loader: a field before a title. */
function findArrived() {
  const arrived = allThatTakeFocus().filter((element) => !known.has(element) && canTakeOver(element));
  return arrived.find((element) => element.matches(ENTRIES)) ?? arrived[0];
}

const currentPage = () => ({
  number: (window.history.state?.idx ?? 0) as number, // the router counts the pages of the history
  path: window.location.pathname + window.location.hash,
});

/** A step to another page begins anew there, or awaits what was left on it. */
function followPage() {
  const last = page;
  page = currentPage();
  if (page.path === last.path) {
    if (page.number !== last.number) marks[page.number] = marks[last.number]; // a dialog has its own place in the history
    return;
  }
  const left = page.number < last.number ? marks[page.number] : undefined;
  awaited = left && { marks: left, end: Date.now() + RETURN_TIME };
  if (awaited) setTimeout(check, RETURN_TIME);
  else marks[page.number] = undefined;
  place = undefined;
  openers = [];
  isNewPage = true;
}

/** Once nothing lies over the page any more. */
function returnTo({ marks: [pressed, ...others], end }: NonNullable<typeof awaited>) {
  if (findShown('[aria-modal="true"]')) return;
  const isLate = Date.now() >= end;
  const found = (pressed && findAgain(pressed)) ?? (isLate ? others.map(findAgain).find(Boolean) : undefined);
  if (!found && !isLate) return;
  awaited = undefined;
  giveFocusTo(found);
}

/** Finds a new place for whoever has lost theirs. */
function check() {
  followPage();
  if (awaited) returnTo(awaited);
  const isLost = isFocusLost(document);
  if (!isLost && document.activeElement?.matches(CONTROLS)) return;
  const opener = findOpener();
  const wasLeftOnPurpose = place ? canTakeOver(place.control) : !isNewPage;
  if (opener) giveFocusTo(opener);
  else if (isLost && !wasLeftOnPurpose) giveFocusTo(findArrived() ?? nearestTo(place) ?? findShown('h1'));
}

function follow({ target }: Event) {
  followPage();
  if (!(target instanceof HTMLElement)) return;
  isNewPage = false;
  if (place?.mark && !isShown(place.control)) {
    openers = [...openers, { mark: place.mark, left: countShown(place.mark) }];
  }
  place = placeOf(target, place);
  if (!place.layer) known = new Set(allThatTakeFocus());
}

/** Notes the place once more before a press, as the page may have changed since it got the focus. */
function notePress(event: Event) {
  awaited = undefined;
  wasPointed = event instanceof MouseEvent && event.detail > 0; // screen readers press without a pointer
  if (event instanceof KeyboardEvent && !PRESSING_KEYS.includes(event.key)) return;
  known = new Set(allThatTakeFocus());
  const control = event.target instanceof Element && event.target.closest<HTMLElement>(CONTROLS);
  if (!control) return;
  const pressed = placeOf(control, place);
  const pageMarks = marksOf([control, ...pressed.others.slice(0, 3)]);
  place = { ...pressed, mark: pageMarks[0] };
  if (!place.layer) marks[currentPage().number] = pageMarks;
}

/**
 * The focus is back where it was when somebody comes back to a page or closes something;
 * where that is gone, on the next thing. What takes the focus by itself when it appears goes first.
 */
export function keepFocus() {
  page = currentPage();
  let isSettling = false;
  const checkSoon = () => {
    followPage();
    if (awaited) returnTo(awaited); // before the next key is pressed
    if (!isSettling) setTimeout(settle, SETTLING_TIME);
    isSettling = true;
  };
  const settle = () => {
    isSettling = false;
    check();
  };
  const attributeFilter = ['class', 'disabled', 'hidden', 'style'];
  new MutationObserver(checkSoon).observe(document, { subtree: true, childList: true, attributeFilter });
  document.addEventListener('focusin', follow);
  window.addEventListener('click', notePress, true);
  window.addEventListener('keydown', notePress, true);
}
