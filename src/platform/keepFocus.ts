import { findShown, focusOn, isFocusLost, isShown } from './lostFocus';

const controls = 'a[href], button, input, select, textarea, iframe, [tabindex="0"]:not([role="none"])';
const entries = 'input, select, textarea';

const PRESSING_KEYS = ['Enter', 'Escape', ' '];

/** Dialogs and notices lie over the page: whoever leaves one goes back to what is below. */
const layers = '[aria-modal="true"], [role="alert"]';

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

/** Finds a control again on a page that was drawn anew. */
interface Mark {
  readonly name: string;
  /** Among those of the same name. */
  readonly index: number;
}

const controlsIn = (part: ParentNode) => [...part.querySelectorAll<HTMLElement>(controls)];

const nameOf = (control: HTMLElement) =>
  control.id || control.dataset.testid || control.getAttribute('aria-label') || control.textContent || control.tagName;

const namedLike = (name: string) => controlsIn(document).filter((control) => nameOf(control) === name);

function marksOf(marked: readonly HTMLElement[]): readonly Mark[] {
  const all = controlsIn(document);
  const names = all.map(nameOf);
  return marked.map((control) => {
    const name = nameOf(control);
    return { name, index: names.slice(0, all.indexOf(control)).filter((other) => other === name).length };
  });
}

let wasPointed = false;

/** What would open by itself for whoever points at the page: the keyboard on a touched screen, a list under a mouse. */
const opensUnasked = (control: HTMLElement) =>
  control.matches(matchMedia('(pointer: coarse)').matches ? entries : '[role="combobox"]') && wasPointed;

const canTakeOver = (control: HTMLElement) =>
  control.isConnected && isShown(control) && !control.matches(':disabled') && !opensUnasked(control);

const findMarked = ({ name, index }: Mark) => namedLike(name).slice(index).find(canTakeOver);

function placeOf(control: HTMLElement, last?: Place): Place {
  const layer = control.closest(layers);
  const all = controlsIn(layer ?? document).filter((other) => other.closest(layers) === layer);
  const position = all.indexOf(control);
  const others = [...all.slice(position + 1), ...all.slice(0, Math.max(position, 0)).reverse()];
  const below = last?.layer === layer ? last?.below : last;
  return { control, layer, others, below: layer ? below : undefined };
}

const nearestTo = (place?: Place): HTMLElement | undefined =>
  place && ([place.control, ...place.others].find(canTakeOver) ?? nearestTo(place.below));

function giveFocusTo(control?: HTMLElement) {
  if (!control) return;
  focusOn(control);
  control.scrollIntoView({ block: 'nearest', inline: 'nearest' });
}

/** Where the traveller is, on which page, and what was pressed last on each page before it. */
let place: Place | undefined;
let page = { number: 0, path: '' };
const marks: (readonly Mark[] | undefined)[] = [];
/** What a page that was come back to still has to show. */
let awaited: { readonly marks: readonly Mark[]; readonly end: number } | undefined;
/** Another page has come, and nothing on it has the focus yet. */
let isNewPage = false;

/** What was pressed on this page and gave way to what it opened, with the number of those like it that were left. */
let openers: readonly (Mark & { readonly left: number })[] = [];

/** The latest opener that shows again, because what it had opened is closed. */
function findOpener() {
  const place = openers.findLastIndex(({ name, left }) => namedLike(name).filter(isShown).length > left);
  const opener = openers[place];
  if (opener) openers = openers.slice(0, place);
  return opener && findMarked(opener);
}

/** Elements that were there at the last press or change of focus: only newer ones take the focus. */
let known: ReadonlySet<Element> = new Set();

const allThatTakeFocus = () => [...document.querySelectorAll<HTMLElement>('[data-takes-focus]')];

/** What has come since the last press or step, and waited for the focus below a loader: a field before a title. */
function findArrived() {
  const arrived = allThatTakeFocus().filter((element) => !known.has(element) && canTakeOver(element));
  return arrived.find((element) => element.matches(entries)) ?? arrived[0];
}

const currentPage = () => ({
  number: (window.history.state?.idx ?? 0) as number, // the router counts the pages of the history
  path: window.location.pathname + window.location.hash,
});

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
  const found = (pressed && findMarked(pressed)) ?? (isLate ? others.map(findMarked).find(Boolean) : undefined);
  if (!found && !isLate) return;
  awaited = undefined;
  giveFocusTo(found);
}

function check() {
  followPage();
  if (awaited) returnTo(awaited);
  const isLost = isFocusLost(document);
  if (!isLost && document.activeElement?.matches(controls)) return;
  const opener = findOpener();
  if (opener) giveFocusTo(opener);
  if (opener || !isLost) return;
  if (place ? canTakeOver(place.control) : !isNewPage) return; // it was left on purpose
  giveFocusTo(findArrived() ?? nearestTo(place) ?? findShown('h1'));
}

function follow({ target }: Event) {
  followPage();
  if (!(target instanceof HTMLElement)) return;
  isNewPage = false;
  if (place?.mark && !isShown(place.control)) {
    openers = [...openers, { ...place.mark, left: namedLike(place.mark.name).filter(isShown).length }];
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
  const control = event.target instanceof Element && event.target.closest<HTMLElement>(controls);
  if (!control) return;
  const pressed = placeOf(control, place);
  const pageMarks = marksOf([control, ...pressed.others.slice(0, 3)]);
  place = { ...pressed, mark: pageMarks[0] };
  if (!place.layer) marks[currentPage().number] = pageMarks;
}

/**
 * Whoever uses the keyboard or a screen reader stands where they were when they come back to a page or close something;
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
