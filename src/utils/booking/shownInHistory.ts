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
/** The visits that have done what the press before them asked for. */
const served = new WeakSet<object>();

/** Nothing for a page that asks what became of a payment: that may be another tab's. */
const handedOver = () =>
  navigation.location().search.includes('orderId=') ? undefined : opened.get(trail.earlierVisit() ?? {});

/** The earlier pages of a new booking find it again once it is booked. */
function withLocator({ key, shown }: Step, booked: ShownBooking): Step {
  const { recordLocator, lastName, email } = booked;
  const isNew = shown.recordLocator === null && isSameBooking(shown, booked);
  return { key, shown: isNew ? { ...shown, recordLocator, lastName, email } : shown };
}

const isSameTrip = (one: ShownBooking, other: ShownBooking) =>
  one.recordLocator ? one.recordLocator === other.recordLocator : isSameBooking(one, other);

function writeSteps(changed: readonly Step[]) {
  steps = changed;
  kept.write(JSON.stringify(steps));
}

/** Which booking each step of the browser's history has shown: a reload, Back and Forward find it again. */
export const shownInHistory = {
  /**
   * A page that was just opened shows what the press before it has opened. One that has taken the place of another page
   * shows the booking of that one.
   */
  find() {
    const known = readSteps();
    const shownAt = (key?: string) => known.find((step) => step.key === key)?.shown;
    const [key, ...replaced] = trail.keysOfPage();
    return shownAt(key) ?? handedOver() ?? replaced.map(shownAt).find(Boolean);
  },

  /** For the page that a press here leads to: on the way there, another tab may open a booking of its own. */
  handOver: (shown: ShownBooking) => void opened.set(trail.visit(), shown),

  /** Once for each press that has just led to a page: Back, a reload and an address alone ask for nothing. */
  takePress() {
    const visit = trail.visit();
    const isPressed = handedOver() !== undefined && !served.has(visit);
    served.add(visit);
    return isPressed;
  },

  keep(shown: ShownBooking) {
    const { key } = navigation.location();
    const known = readSteps();
    const own = known.find((step) => step.key === key);
    const expected = own?.shown ?? handedOver();
    // Until its own booking has come, a page may hold that of another one.
    if (expected && !isSameTrip(expected, shown)) return;
    const others = known.filter((step) => step !== own).map((step) => withLocator(step, shown));
    writeSteps([...others, { key, shown }].slice(-MEMORY));
  },

  forget() {
    opened = new WeakMap();
    writeSteps([]);
  },
};
