import { keptText } from '#/platform/keptText';
import { navigation } from '#/platform/navigation';
import type { Booking } from '#/types/booking';
import type { ShownBooking } from '#/types/storage';
import { isSoldFor } from './saleOf';
import { shownBooking } from './shownBooking';

interface Step {
  readonly key: string;
  readonly shown: ShownBooking;
}

/** So many pages remember theirs. */
const MEMORY = 50;

const kept = keptText('shownBookings');
let steps: readonly Step[] = [];

function readSteps() {
  try {
    const stored = JSON.parse(kept.read());
    if (Array.isArray(stored)) steps = stored;
  } catch {
    // What this page knows itself will do.
  }
  return steps;
}

/** The earlier pages of a new booking find it again once it is booked. */
function withLocator(step: Step, booking: Booking): Step {
  if (step.shown.recordLocator || !booking.recordLocator || !isSoldFor(step.shown, booking)) return step;
  const { recordLocator, lastName } = shownBooking(booking);
  return { ...step, shown: { ...step.shown, recordLocator, lastName } };
}

/** Which booking each step of the browser's history has shown: a reload, Back and Forward find it again. */
export const shownInHistory = {
  find: () => readSteps().find(({ key }) => key === navigation.location().key)?.shown,

  keep(booking: Booking) {
    const { key } = navigation.location();
    const others = readSteps().filter((step) => step.key !== key);
    steps = [...others.map((step) => withLocator(step, booking)), { key, shown: shownBooking(booking) }].slice(-MEMORY);
    try {
      kept.write(JSON.stringify(steps));
    } catch {
      // After a reload the page shows whatever is open.
    }
  },
};
