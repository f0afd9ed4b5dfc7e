import { isShown } from './lostFocus';

/** What people can stand on with the keyboard or a screen reader. */
export const CONTROLS = 'a[href], button, input, select, textarea, iframe, [tabindex="0"]:not([role="none"])';

/** Finds a control again on a page that was drawn anew. */
export interface Mark {
  readonly name: string;
  /** Among those of the same name. */
  readonly index: number;
}

export const controlsIn = (part: ParentNode) => [...part.querySelectorAll<HTMLElement>(CONTROLS)];

const nameOf = (control: HTMLElement) =>
  control.id || control.dataset.testid || control.getAttribute('aria-label') || control.textContent || control.tagName;

export function marksOf(marked: readonly HTMLElement[]): readonly Mark[] {
  const all = controlsIn(document);
  const names = all.map(nameOf);
  return marked.map((control) => {
    const name = nameOf(control);
    return { name, index: names.slice(0, all.indexOf(control)).filter((other) => other === name).length };
  });
}

const namedLike = ({ name }: Mark) => controlsIn(document).filter((control) => nameOf(control) === name);

/** The marked control, followed by those of the same name that come after it. */
export const findMarked = (mark: Mark) => namedLike(mark).slice(mark.index);

/** How many controls of the same name show. */
export const countShown = (mark: Mark) => namedLike(mark).filter(isShown).length;
