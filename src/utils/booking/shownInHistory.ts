import { keptText } from '#/platform/keptText';
import { navigation } from '#/platform/navigation';
import { trail } from '#/platform/trail';
import type { ShownBooking } from '#/types/storage';
import { isSameBooking } from './saleOf';

interface Step {
  readonly key: string;
  readonly shown: ShownBooking;
}

/** How many pages are remembered. */
const MEMORY = 50;

const kept = keptText('shownBookings');
/** For phones, and for a browser that keeps nothing. */
let steps: readonly Step[] = [];

function readSteps() {
  try {
    const stored: readonly Partial<Step | null>[] = JSON.parse(kept.read());
    steps = stored.filter((step): step is Step => Boolean(step?.key && step.shown));
  } catch {
    // What this page knows itself will do.
  }
  return steps;
}

/** What was opened last during each visit of a page. */
let opened = new WeakMap<object, ShownBooking>();

/** The earlier pages of a new booking find it again once it is booked. */
function withLocator({ key, shown }: Step, booked: ShownBooking): Step {
  const { recordLocator, lastName, email } = booked;
  const isNew = shown.recordLocator === null && isSameBooking(shown, booked);
  return { key, shown: isNew ? { ...shown, recordLocator, lastName, email } : shown };
}

function writeSteps(changed: readonly Step[]) {
  steps = changed;
  kept.write(JSON.stringify(steps));
}

/** Which booking each step of the browser's history has shown: a reload, Back and Forward find it again. */
export const shownInHistory = {
  /**
   * A page that has taken the place of another one shows the booking of that one. One that was just opened shows what
   * the press before it has opened, unless it asks what became of a payment: that may be another tab's.
   */
  find() {
    const known = readSteps();
    const keys = trail.keysOfPage();
    const [own] = keys.flatMap((key) => known.find((step) => step.key === key) ?? []);
    if (own || navigation.location().search.includes('orderId=')) return own?.shown;
    return opened.get(trail.earlierVisit() ?? {});
  },

  /** For the page that a press here leads to: on the way there, another tab may open a booking of its own. */
  handOver: (shown: ShownBooking) => void opened.set(trail.visit(), shown),

  keep(shown: ShownBooking) {
    const { key } = navigation.location();
    const others = readSteps().filter((step) => step.key !== key);
    writeSteps([...others.map((step) => withLocator(step, shown)), { key, shown }].slice(-MEMORY));
  },

  forget() {
    opened = new WeakMap();
    writeSteps([]);
  },
};
