import { createPath, type Location, NavigationType } from 'react-router';
import { keptTrail } from './keptTrail';

interface Step {
  readonly key: string;
  readonly address: string;
}

const stepOf = (location: Location): Step => ({ key: location.key, address: createPath(location) });

/** A booking's page has an address for each way to find the booking: by name or by e-mail address. */
function pageOf(address: string) {
  const [booking] = /[?&]pnr=[^&]*/.exec(address) ?? [];
  return booking ? `${address.split('?')[0]} ${booking.slice(1)}` : address;
}

/** The pages of the history, as far as they are known, and which of them shows. */
let steps: readonly Step[] = [];
let position = 0;
/** The key of the current page, and those of the pages that it has replaced. */
let keys: readonly string[] = [];

/** One stay on a page. Its address is the latest: a page may change its own query, or open a sheet over itself. */
interface Visit {
  location: Location;
}

let visit: Visit = { location: { pathname: '/', search: '', hash: '', state: null, key: '' } };
/** The one whose press has led to it: none where the app was opened there, or somebody went back or forward. */
let earlierVisit: Visit | undefined;

const isSamePage = (action: NavigationType, from: Location, to: Location) =>
  from.pathname === to.pathname && (action === NavigationType.Replace || from.search === to.search);

const isStep = (record: Partial<Step> | null) => typeof record?.key === 'string' && typeof record.address === 'string';

/** Anything else in the storage, perhaps from an earlier release, is ignored. */
function readSteps(): readonly Step[] {
  try {
    const stored = JSON.parse(keptTrail.read());
    return Array.isArray(stored) && stored.every(isStep) ? stored : [];
  } catch {
    return [];
  }
}

function turnTo(step: Step, known: readonly Step[]) {
  const place = known.findIndex(({ key, address }) => key === step.key && address === step.address);
  steps = place < 0 ? [step] : known;
  position = Math.max(place, 0);
}

/** What the router itself doesn't tell: which pages lie behind the current one. */
export const trail = {
  start(location: Location) {
    turnTo(stepOf(location), readSteps());
    keys = [location.key];
    visit = { location };
    earlierVisit = undefined;
  },

  follow(action: NavigationType, location: Location) {
    const step = stepOf(location);
    if (step.key === steps[position]?.key) return;
    if (isSamePage(action, visit.location, location)) visit.location = location;
    else {
      earlierVisit = action === NavigationType.Pop ? undefined : visit;
      visit = { location };
    }
    keys = action === NavigationType.Replace ? [step.key, ...keys] : [step.key];
    if (action === NavigationType.Pop) turnTo(step, steps);
    else if (action === NavigationType.Push) {
      position++;
      steps = [...steps.slice(0, position), step];
    } else steps = steps.map((known, place) => (place === position ? step : known));
    keptTrail.write(JSON.stringify(steps));
  },

  keysOfPage: () => keys,

  /** Another one as soon as the page is left, even if its traveller comes back to it. */
  visit: (): Readonly<Visit> => visit,

  earlierVisit: (): Readonly<Visit> | undefined => earlierVisit,

  /** Also true on a page that has replaced the first one. */
  isAtStart: () => position === 0,

  /** No page lies ahead. */
  isAtEnd: () => position === steps.length - 1,

  /** How many steps back the page lies that was last seen at the address; 0 where there is none. */
  stepsBackTo(address: string) {
    const page = pageOf(address);
    const place = steps.slice(0, position).findLastIndex((step) => pageOf(step.address) === page);
    return place < 0 ? 0 : position - place;
  },
};
