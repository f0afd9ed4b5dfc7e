import type { Location, NavigationType, To } from 'react-router';
import { hasForward } from './hasForward';
import { onceInPlace } from './openDialogs';
import { trail } from './trail';

/** What the app needs of the router outside of components: workers and rules navigate through it. */
export interface Router {
  readonly state: { readonly location: Location };
  subscribe(
    listen: (state: { readonly historyAction: NavigationType; readonly location: Location }) => void,
  ): () => void;
  navigate(to: To | number, options?: { replace?: boolean; state?: unknown }): Promise<void>;
}

let attached: Router | undefined;

const router = () => {
  if (!attached) throw new Error('The router is attached by the entry point before anything navigates.');
  return attached;
};

export const attachRouter = (created: Router) => {
  attached = created;
  trail.start(created.state.location);
  created.subscribe(({ historyAction, location }) => trail.follow(historyAction, location));
};

const navigate = (...[to, options]: Parameters<Router['navigate']>) =>
  onceInPlace(() => void router().navigate(to, options));

/** So the router names the page that the app was opened with. */
export const FIRST_PAGE = 'default';

export const isFirstPage = ({ key }: Location) => key.startsWith(FIRST_PAGE);

export const navigation = {
  push: (to: To, state?: unknown) => navigate(to, { state }),
  replace: (to: To, state?: unknown) => navigate(to, { replace: true, state }),
  /** Behind the first page lies the home screen, not the site that led here. */
  goBack: () => {
    if (trail.isAtStart()) navigation.replace('/');
    else navigate(-1);
  },
  /** To the page that leads here: never once more onto the history, or the arrows of two pages lead to each other. */
  backTo: (address: string, state?: unknown) => {
    const steps = trail.stepsBackTo(address);
    if (steps) navigate(-steps);
    else navigation.replace(address, state);
  },
  /** The same, and drops the pages that lie ahead then: the browser's Forward would show them. */
  backForGood: (address: string) => {
    const stop = router().subscribe(() => {
      stop();
      if (hasForward && !trail.isAtEnd()) queueMicrotask(() => navigation.push(address));
    });
    navigation.backTo(address);
  },
  location: () => router().state.location,
};

/**
 * The page that shows now, for whatever waits for an answer: it takes the page first, and leads on from it at the end.
 * A traveller who has left it meanwhile stays where they are.
 */
export function thisPage() {
  const visit = trail.visit();
  const shows = () => trail.visit() === visit;
  const unlessLeft =
    <Where extends unknown[]>(go: (...where: Where) => void) =>
    (...where: Where) => {
      if (shows()) go(...where);
    };
  return {
    shows,
    location: () => visit.location,
    push: unlessLeft(navigation.push),
    replace: unlessLeft(navigation.replace),
    goBack: unlessLeft(navigation.goBack),
    backTo: unlessLeft(navigation.backTo),
  };
}

export type ShownPage = ReturnType<typeof thisPage>;
